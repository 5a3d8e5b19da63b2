import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ClockGradient } from './ClockGradient';

interface ProfileReviewInfoModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** Tells a new member that the first photos sent the profile to the reviewers. */
export function ProfileReviewInfoModal({ onClose }: ProfileReviewInfoModalProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();

  return (
    <ContentModal accessibilityLabel={t('profileSubmittedForReview')} handleScroll={false} onClose={onClose}>
      {(dismiss) => (
        <ContentModalScrollView contentContainerStyle={[styles.content, { paddingVertical: bottom + 30 }]}>
          <ClockGradient size={36} />
          <Text accessibilityRole="header" center size={20} weight={600}>
            {t('profileSubmittedForReview')}
          </Text>
          <View style={styles.description}>
            <Text center color={colors.semiMuted} lineHeight={1.3} size={16}>
              {t('profileReviewDescription')}
            </Text>
          </View>
          <View style={styles.end}>
            <SimpleButton onPress={dismiss} style="primary">
              {t('continue')}
            </SimpleButton>
            <View style={styles.timeline}>
              <Text center color={colors.semiMuted} lineHeight={1.3}>
                {t('profileReviewTimelinePro')}
              </Text>
            </View>
          </View>
        </ContentModalScrollView>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  description: { maxWidth: 400, paddingTop: 10 },
  end: { width: '100%', maxWidth: 400, marginTop: 'auto', paddingTop: 40, gap: 15 },
  timeline: { maxWidth: 300, alignSelf: 'center' },
});
