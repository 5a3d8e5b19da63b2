import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { Headshot } from '@/features/people/headshot/Headshot';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LEADERS } from './missionContent';

/** The people behind the service, each with the way to their page. */
export function LeadershipTeam() {
  const { colors } = useTheme();
  const width = isMobileWidth(useWindowDimensions().width) ? 150 : 200;
  return (
    <View style={styles.row}>
      {LEADERS.map(({ title, ...profile }) => (
        <ProfileLink key={profile.slug} slug={profile.slug} style={[styles.person, { width }]}>
          <View style={styles.picture}>
            <Headshot profile={profile} size={80} />
          </View>
          <Text center color={colors.offFg} lineHeight={1.3} size={14}>
            {profile.fullName}
          </Text>
          <Text center color={colors.mutedText} lineHeight={1.3} size={13}>
            {title}
          </Text>
        </ProfileLink>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 30 },
  person: { alignItems: 'center' },
  picture: { overflow: 'hidden', marginBottom: 10, borderRadius: 40 },
});
