import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface InsightStatProps {
  readonly value: ReactNode;
  readonly label: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress?: () => void;
}

/** One figure over its name. */
export function InsightStat({ value, label, style, onPress }: InsightStatProps) {
  const name = typeof value === 'string' ? `${value} ${label}` : undefined; // a view says what it shows
  const content = <InsightFigure label={label} value={value} />;
  if (!onPress) {
    return (
      <View accessibilityLabel={name} accessible style={[styles.tile, style]}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityLabel={name}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, style, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

/** The same within something that is pressed, and named, as a whole. */
export function InsightFigure({ value, label }: Pick<InsightStatProps, 'value' | 'label'>) {
  const { colors } = useTheme();
  return (
    <View style={styles.figure}>
      {typeof value === 'string' ? (
        <Text center color={colors.fg} numberOfLines={1} size={14} weight={500}>
          {value}
        </Text>
      ) : (
        <View style={styles.value}>{value}</View>
      )}
      <Text center color={colors.muted} numberOfLines={1} size={11} weight={500}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
  },
  figure: { alignItems: 'center', gap: 4 },
  // A bar stands in the middle of the line that a number would take.
  value: { minHeight: 17, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
