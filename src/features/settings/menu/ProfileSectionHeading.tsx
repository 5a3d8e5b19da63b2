import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { NotableName } from '@/features/people/cards/NotableName';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileSectionHeadingProps {
  readonly profile: Profile;
  readonly showHeadshot?: boolean;
}

/** Whose rows follow. */
export function ProfileSectionHeading({ profile, showHeadshot = true }: ProfileSectionHeadingProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {showHeadshot ? <CircleHeadshot profile={profile} size={48} /> : null}
      <View style={styles.texts}>
        <Text numberOfLines={2} size={16} weight={600}>
          <NotableName name={profile.fullName.trim()} notable={profile.notable} size={16} />
        </Text>
        <Text color={colors.mutedText} numberOfLines={2} size={14} weight={500}>
          {profile.defaultSpecialtyName}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
});
