import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LeadershipTeam } from './LeadershipTeam';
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

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 20, paddingTop: 80, paddingHorizontal: 20 },
  text: { maxWidth: 440, marginBottom: 20 },
});
