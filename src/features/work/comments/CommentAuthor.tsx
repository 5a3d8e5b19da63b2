import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getShortSubscriptionPlanName } from '@/domain/profile/profileLevels';
import { getCleanName } from '@/domain/profile/profileNames';
import { getShortSpecialty } from '@/domain/specialties/specialties';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The author's level in one word; null for members without a paid one. */
export function getCommentAuthorLevel({
  profileLevel,
  profileType,
}: Pick<Profile, 'profileLevel' | 'profileType'>): string | null {
  const name = getShortSubscriptionPlanName(profileLevel, profileType);
  return name === 'Basic' ? null : name.toUpperCase();
}

interface CommentAuthorProps {
  readonly profile: Profile;
  readonly isOp: boolean;
  readonly isContributor: boolean;
}

/** Who wrote a comment, and what they have to do with the work. */
export function CommentAuthor({ profile, isOp, isContributor }: CommentAuthorProps) {
  const { colors } = useTheme();
  const specialty = getShortSpecialty(profile.defaultSpecialtyName);
  return (
    // A second way to the profile: a screen reader takes the one at the headshot, and reads the comment in one go.
    <ProfileLink
      accessibilityRole="none"
      accessible={false}
      slug={profile.slug}
      style={styles.row}
      tabIndex={-1}
    >
      <Text color={colors.fg} size={12} weight={600}>
        {getCleanName(profile.fullName)}
      </Text>
      {profile.notable ? <NotableIcon color={colors.fg} size={12} /> : null}
      {isOp ? (
        <Text color={colors.contributorCommentColor} size={12} weight={600}>
          {t('op')}
        </Text>
      ) : null}
      <Text color={isContributor ? colors.contributorCommentColor : colors.semiMuted} size={12} weight={500}>
        {[getCommentAuthorLevel(profile), specialty].filter(Boolean).join(' ')}
      </Text>
    </ProfileLink>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
