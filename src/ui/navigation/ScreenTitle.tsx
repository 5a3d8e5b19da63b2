import { StyleSheet, useWindowDimensions } from 'react-native';

import { Text } from '@/ui/theme/Text';

/** So much of a window's width a letter of the title may take: the longest one stands whole beside its icons. */
const WIDTH_SHARE = 1 / 14.5;

/** Names a main screen, with the header's icons beside it. */
export function ScreenTitle({ children }: { readonly children: string }) {
  const { width } = useWindowDimensions();
  return (
    <Text
      accessibilityRole="header"
      maxFontSizeMultiplier={1.15}
      numberOfLines={1}
      size={Math.min(24, Math.floor(width * WIDTH_SHARE))}
      style={styles.title}
      weight={600}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
