import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getTransparentColor } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

interface OptionChipProps {
  readonly selected: boolean;
  readonly height?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** The shape around a choice, which shows once it is chosen. */
export function OptionChip({ selected, height = 36, style, children }: OptionChipProps) {
  const { colors } = useTheme();
  return (
    <View
      style={[
        styles.chip,
        { height, borderRadius: height / 2 },
        selected && { borderColor: colors.fg, backgroundColor: getTransparentColor(colors.bg, 64) },
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 13,
    borderWidth: 1,
    borderColor: 'transparent',
  },
});
