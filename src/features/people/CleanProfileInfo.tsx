import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CircleHeadshot } from './headshot/CircleHeadshot';

/** Who somebody is, in one line. */
export function CleanProfileInfo({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <CircleHeadshot hideRing profile={profile} size={38} />
      <Text color={colors.fg} numberOfLines={1} size={16} style={styles.name} weight={500}>
        {getCleanName(profile.fullName)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
});
