import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NotableCompletionModalProps {
  readonly slug: string;
  readonly onClose: () => void;
}

/** Everything is done; the rest is up to us. */
export function NotableCompletionModal({ slug, onClose }: NotableCompletionModalProps) {
  const { colors } = useTheme();
  const router = useRouter();
  const { bottom } = useAppInsets();
  return (
    <ContentModal accessibilityLabel={t('checklistComplete')} closeOnNav onClose={onClose}>
      <View style={[styles.content, { paddingBottom: bottom + 30 }]}>
        <Text accessibilityRole="header" center size={24} weight={600}>
          {t('checklistComplete')}
        </Text>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
          {t('yourProfileIsNowEligibleFor')}
        </Text>
        <View style={styles.button}>
          <SimpleButton
            onPress={() => router.navigate(getProfileRoute(slug, { isOwn: true }))}
            style="primary"
          >
            {t('gotIt')}
          </SimpleButton>
        </View>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: {
    alignSelf: 'center',
    gap: 10,
    width: 360,
    maxWidth: '100%',
    paddingTop: 30,
    paddingHorizontal: 15,
  },
  button: { paddingTop: 30 },
});
