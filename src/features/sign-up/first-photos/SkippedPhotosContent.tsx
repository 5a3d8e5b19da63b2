import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { HeadshotSilhouette } from '@/features/people/headshot/HeadshotSilhouette';
import { LimitedMemberBadge } from '@/member/limited/LimitedMemberBadge';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SkippedPhotosContentProps {
  readonly profile: Profile;
  readonly isBusiness: boolean;
}

/** Says what a profile without photos can't do. */
export function SkippedPhotosContent({ profile, isBusiness }: SkippedPhotosContentProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <StartStepHeading
        subtitle={t(isBusiness ? 'businessNeedsPhotos' : 'fullMemberNeedsPhotos')}
        title={t('justSoYouKnow')}
      />
      <View style={[styles.card, { borderColor: colors.darkDivider }]}>
        <View style={styles.portrait}>
          {profile.headshotUuid || profile.logoUuid ? (
            <CircleHeadshot hideRing profile={profile} size={88} />
          ) : (
            <HeadshotSilhouette accountType={profile.organizationAccountType ?? 'creative'} size={88} />
          )}
          <View style={styles.badge}>
            <LimitedMemberBadge showHelp={false} />
          </View>
        </View>
        <Text center color={colors.fg} numberOfLines={2} size={18} weight={600}>
          {profile.fullName.trim()}
        </Text>
        <Text center color={colors.semiMuted} size={14}>
          {profile.defaultSpecialtyName}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 40 },
  card: { alignItems: 'center', gap: 6, padding: 30, borderWidth: 1, borderRadius: 10 },
  portrait: { alignItems: 'center' },
  badge: { marginTop: -12, marginBottom: 8 },
});
