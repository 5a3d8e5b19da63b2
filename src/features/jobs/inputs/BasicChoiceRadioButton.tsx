import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AccentGradient } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { ThemeProvider, useTheme } from '@/ui/theme/themes';

interface BasicChoiceRadioButtonProps {
  /** A view is drawn in the colours of the row. */
  readonly label: ReactNode;
  readonly selected: boolean;
  readonly bg?: string;
  readonly icon?: ReactNode;
  /** As wide as the row is high, unless said otherwise. */
  readonly iconWidth?: number;
  /** Unfolds below the row. */
  readonly extraContent?: ReactNode;
  /** For extra content that takes presses itself: only the row above it chooses. */
  readonly onPress?: () => void;
  readonly minHeight?: number;
  readonly borderRadius?: number;
}

/** One of several exclusive choices. Without an `onPress`, its owner decides what a press on it does. */
export function BasicChoiceRadioButton(props: BasicChoiceRadioButtonProps) {
  const { label, selected, icon, extraContent, onPress, minHeight = 55 } = props;
  const { theme, colors } = useTheme();
  const oppositeTheme = theme === 'light' ? 'dark' : 'light';
  const shape = {
    borderRadius: props.borderRadius ?? minHeight / 2,
    backgroundColor: props.bg ?? (selected ? colors.invertedBg : colors.panel2),
  };

  const row = (
    <View style={[styles.row, { minHeight }]}>
      {icon ? (
        <View style={[styles.icon, { width: props.iconWidth ?? minHeight, height: minHeight }]}>{icon}</View>
      ) : null}
      <View style={[styles.label, !icon && styles.inset]}>
        {typeof label === 'string' ? (
          <Text size={16} weight={600}>
            {label}
          </Text>
        ) : (
          label
        )}
      </View>
      <RadioMark selected={selected} />
    </View>
  );

  return (
    <ThemeProvider type={selected ? oppositeTheme : theme}>
      <View style={[styles.box, shape]}>
        {onPress ? (
          <Pressable accessibilityRole="radio" aria-checked={selected} onPress={onPress}>
            {row}
          </Pressable>
        ) : (
          row
        )}
        {extraContent}
      </View>
    </ThemeProvider>
  );
}

function RadioMark({ selected }: { readonly selected: boolean }) {
  const { colors } = useTheme();
  if (!selected) {
    return (
      <View
        style={[styles.mark, styles.ring, { borderColor: colors.muted, backgroundColor: colors.panel1 }]}
      />
    );
  }
  return (
    <View style={styles.mark}>
      <AccentGradient style={StyleSheet.absoluteFill} type="muted" />
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 16 },
  icon: { alignItems: 'center', justifyContent: 'center', marginRight: -5 },
  label: { flex: 1, paddingVertical: 10 },
  inset: { paddingLeft: 30 },
  mark: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    overflow: 'hidden',
  },
  ring: { borderWidth: 2 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#ffffff' },
});
