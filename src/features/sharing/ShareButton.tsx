import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ShareButtonProps {
  /** Null shows no words. */
  readonly label: string | null;
  readonly icon: ReactNode;
  readonly size: number;
  readonly color?: string;
  readonly onPress: () => void;
}

/** One place that content can be shared to. */
export function ShareButton({ label, icon, size, color, onPress }: ShareButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityLabel={label ?? undefined}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { minWidth: Math.max(68, size + 10) },
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.icon, { width: size, height: size, borderRadius: size / 2 }]}>{icon}</View>
      {label === null ? null : (
        <Text center color={color ?? colors.fg} lineHeight={1.3} size={12}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 8 },
  icon: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pressed: { opacity: 0.6 },
});
