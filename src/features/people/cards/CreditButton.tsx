import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

interface CreditButtonProps {
  readonly accessibilityLabel: string;
  readonly bg: string;
  readonly borderWidth?: number;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** A small round button in the row of a credited profile. */
export function CreditButton({ bg, borderWidth = 1, children, ...pressProps }: CreditButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={6}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: bg, borderColor: colors.outlineButtonBorder, borderWidth },
        pressed && styles.pressed,
      ]}
      {...pressProps}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
