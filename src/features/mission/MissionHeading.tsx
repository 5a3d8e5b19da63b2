import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface MissionHeadingProps {
  readonly children: string;
  /** Of the letters, on a wide window and on others. */
  readonly sizes?: readonly [wide: number, other: number];
}

export function MissionHeading({ children, sizes = [56, 32] }: MissionHeadingProps) {
  const isWide = isDesktopWidth(useWindowDimensions().width);
  const { colors } = useTheme();
  return (
    <Text
      accessibilityRole="header"
      center
      color={colors.fg}
      lineHeight={1.15}
      size={sizes[isWide ? 0 : 1]}
      weight={600}
    >
      {children}
    </Text>
  );
}

/** One thought in two lines, which begins at the left and ends at the right. */
export function SplitHeading({ first, second }: { readonly first: string; readonly second: string }) {
  const isWide = isDesktopWidth(useWindowDimensions().width);
  const { colors } = useTheme();
  const line = { color: colors.fg, lineHeight: 1.2, size: isWide ? 56 : 30, weight: 600 } as const;
  return (
    <View
      accessibilityLabel={`${first} ${second}`}
      accessibilityRole="header"
      accessible
      style={styles.lines}
    >
      <Text {...line}>{first}</Text>
      <Text {...line} align="right">
        {second}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { width: '100%' } });
