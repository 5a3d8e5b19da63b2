import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlueDot } from '@/ui/controls/BlueDot';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface BulletItemProps {
  /** In place of a dot. */
  readonly emoji?: string;
  readonly children: ReactNode;
}

export function BulletItem({ emoji, children }: BulletItemProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.row, { gap: emoji ? 15 : 10 }]}>
      {emoji ? (
        <Text aria-hidden lineHeight={30} size={20}>
          {emoji}
        </Text>
      ) : (
        <View style={styles.dot}>
          <BlueDot color={colors.fg} size={6} />
        </View>
      )}
      <View style={[styles.text, emoji ? styles.besideEmoji : null]}>
        <Text color={colors.slightlyMuted} lineHeight={1.4} size={16}>
          {children}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 20 },
  dot: { marginTop: 7 },
  text: { flex: 1 },
  besideEmoji: { marginTop: 4 },
});
