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
  const { colors } = useTheme();
  const name = typeof value === 'string' ? `${value} ${label}` : label;
  const content = (
    <>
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
    </>
  );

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

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
  },
  // A bar stands in the middle of the line that a number would take.
  value: { minHeight: 17, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
