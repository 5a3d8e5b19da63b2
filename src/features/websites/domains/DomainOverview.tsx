import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { CheckCircleIcon } from '@/ui/icons/CheckCircleIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { DomainStep } from './AddDomainWidget';

interface DomainOverviewProps {
  readonly domainName: string | null;
  readonly isActive: boolean;
  readonly isViewerAdmin: boolean;
  readonly onOpenStep: (step: DomainStep) => void;
  readonly onClose: () => void;
}

/** The domain that there is, or the ways to one. */
export function DomainOverview(props: DomainOverviewProps) {
  const { domainName, isActive, isViewerAdmin, onOpenStep, onClose } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const edit = () => onOpenStep('editing');

  return (
    <View style={[styles.content, { paddingBottom: bottom + 20 }]}>
      {domainName ? (
        <>
          <View style={[styles.card, { backgroundColor: colors.panel1 }]}>
            <Text center size={20} weight={700}>
              {domainName}
            </Text>
            <DomainStatus isActive={isActive} />
          </View>
          <UnderlineButton icon={EditIcon} onPress={edit}>
            {t(isViewerAdmin ? 'editDomain' : 'requestDomainChange')}
          </UnderlineButton>
        </>
      ) : (
        <>
          <Text accessibilityRole="header" center size={22} style={styles.title} weight={700}>
            {t('getDomainTitle')}
          </Text>
          <SimpleButton onPress={() => onOpenStep('adding')} style="primary" textWeight={600}>
            {t('getNewDomain')}
          </SimpleButton>
          <SimpleButton onPress={() => onOpenStep('external')} style="outline">
            {t('useMyDomain')}
          </SimpleButton>
          <UnderlineButton onPress={isViewerAdmin ? edit : onClose}>
            {t(isViewerAdmin ? 'editDomain' : 'close')}
          </UnderlineButton>
        </>
      )}
    </View>
  );
}

function DomainStatus({ isActive }: { readonly isActive: boolean }) {
  const { colors } = useTheme();
  const color = isActive ? colors.successText2 : colors.mutedText;
  return (
    <View style={styles.status}>
      {isActive ? (
        <CheckCircleIcon bg={color} color="#fff" size={18} />
      ) : (
        <ClockIcon color={color} size={18} />
      )}
      <Text color={color} weight={500}>
        {t(isActive ? 'activated' : 'activationInProgress')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 20,
  },
  title: { marginBottom: 12 },
  card: { alignItems: 'center', gap: 10, padding: 24, borderRadius: 12 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
