import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { JobHeadshot } from '@/features/people/headshot/JobHeadshot';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface StatusNoteBubbleProps {
  readonly note: string;
  readonly writer: Profile;
}

/** What the other side said to its last step. */
export function StatusNoteBubble({ note, writer }: StatusNoteBubbleProps) {
  const { colors, isMobile } = useTheme();
  return (
    <View style={styles.row}>
      <JobHeadshot profile={writer} size={30} />
      <View style={[styles.bubble, { backgroundColor: colors.panel2 }, isMobile && styles.narrow]}>
        <Text lineHeight={1.3} size={14}>
          {note}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', alignSelf: 'center', maxWidth: '100%', gap: 8 },
  bubble: {
    flexShrink: 1,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 18,
    borderBottomLeftRadius: 0,
  },
  narrow: { maxWidth: 280 },
});
