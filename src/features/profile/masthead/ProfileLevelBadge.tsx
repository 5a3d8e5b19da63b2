import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getShortSubscriptionPlanName } from '@/domain/profile/profileLevels';
import { Gradient } from '@/platform/Gradient';
import { FoundingMemberIcon } from '@/ui/icons/FoundingMemberIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileLevelBadgeProps extends Pick<Profile, 'profileLevel' | 'profileType'> {
  readonly orgAccountType?: Profile['organizationAccountType'];
  readonly isFoundingMember: boolean;
}

/** A profile's level, framed in its colours. */
export function ProfileLevelBadge(props: ProfileLevelBadgeProps) {
  const { profileLevel, profileType, orgAccountType, isFoundingMember } = props;
  const { colors } = useTheme();
  const [start, end] =
    profileLevel === 'elite'
      ? ([colors.eliteRingGradEnd, colors.eliteRingGradStart] as const)
      : ([colors.proBadgeGradStart, colors.proBadgeGradEnd] as const);
  const accountType = (profileType === 'organization' && orgAccountType) || 'creative';

  return (
    <Gradient colors={[start, end]} end={{ x: 1, y: 0 }} start={{ x: 0, y: 0 }} style={styles.border}>
      <View style={[styles.field, { backgroundColor: colors.bg }]}>
        {isFoundingMember ? <FoundingMemberIcon endColor={start} size={16} startColor={end} /> : null}
        <Text size={11} weight={600}>
          {getShortSubscriptionPlanName(profileLevel, accountType)}
        </Text>
      </View>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  border: { minHeight: 18, padding: 1, borderRadius: 4 },
  field: {
    minHeight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 5,
    borderRadius: 3,
  },
});
