import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckCircleIcon } from '@/ui/icons/CheckCircleIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface DomainConfirmStepProps {
  readonly domain: string;
  readonly isBusy: boolean;
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

export function DomainConfirmStep({ domain, isBusy, onConfirm, onCancel }: DomainConfirmStepProps) {
  const { colors } = useTheme();
  return (
    <View style={domainStepStyles.content}>
      <View style={[styles.pill, { backgroundColor: colors.panel1 }]}>
        <Text center size={18} weight={600}>
          {domain}
        </Text>
      </View>
      <DomainStepTexts text={t('eliteDomainDesc')} title={t('connectDomain')} />
      <SimpleButton disabled={isBusy} loading={isBusy} onPress={onConfirm} style="primary" textWeight={600}>
        {t('yesConnectDomain')}
      </SimpleButton>
      <SimpleButton disabled={isBusy} onPress={onCancel} style="outline">
        {t('noNeverMind')}
      </SimpleButton>
    </View>
  );
}

export function DomainSubmittedStep({ onClose }: { readonly onClose: () => void }) {
  const { colors } = useTheme();
  return (
    <View style={domainStepStyles.content}>
      <View style={styles.mark}>
        <CheckCircleIcon bg={colors.successText2} color="#fff" size={56} />
      </View>
      <DomainStepTexts text={t('domainActivationSuccessDesc')} title={t('activatingDomain')} />
      <SimpleButton onPress={onClose} style="outline">
        {t('close')}
      </SimpleButton>
    </View>
  );
}

export function DomainStepTexts({ title, text }: { readonly title: string; readonly text?: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.texts}>
      <Text accessibilityRole="header" center size={22} weight={700}>
        {title}
      </Text>
      {text ? (
        <Text center color={colors.semiMuted} lineHeight={1.4} size={15}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

export const domainStepStyles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    gap: 12,
    paddingVertical: 30,
    paddingHorizontal: 20,
  },
});

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 24, borderRadius: 30 },
  mark: { alignItems: 'center' },
  texts: { gap: 10, marginBottom: 12 },
});
