import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

interface ChatCardProps {
  /** Of the frame. */
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A framed note of the app among the messages of a chat. */
export function ChatCard({ style, children }: ChatCardProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.place}>
      <View style={[styles.card, { borderColor: colors.divider, backgroundColor: colors.bg }, style]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 450, alignSelf: 'center', paddingBottom: 20 },
  card: { padding: 20, borderWidth: 1, borderRadius: 10 },
});
