import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { Headshot } from '@/features/people/headshot/Headshot';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LEADERS } from './missionContent';
import { MissionHeading } from './MissionHeading';

export function ThankYouSection() {
  const { colors } = useTheme();
  return (
    <View style={styles.section}>
      <MissionHeading>Thank You</MissionHeading>
      <Text center color={colors.semiMuted} lineHeight={1.5} size={16} style={styles.text}>
        None of this would be here without the people who post, credit, answer and come back. We are grateful
        for every one of you.
      </Text>
      <LeadershipTeam />
    </View>
  );
}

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
  section: { alignItems: 'center', gap: 20, paddingTop: 80, paddingHorizontal: 20 },
  text: { maxWidth: 440, marginBottom: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 30 },
  person: { alignItems: 'center' },
  picture: { overflow: 'hidden', marginBottom: 10, borderRadius: 40 },
});
