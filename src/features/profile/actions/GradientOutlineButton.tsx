import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AccentGradient } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const DEFAULT_HEIGHT = 48;

interface GradientOutlineButtonProps {
  readonly height?: number;
  readonly textSize?: number;
  readonly bg?: string;
  readonly onPress?: () => void;
  readonly children?: ReactNode;
}

/** A pill with a thin line of the brand gradient around it. */
export function GradientOutlineButton(props: GradientOutlineButtonProps) {
  const { height = DEFAULT_HEIGHT, textSize = 16, onPress, children } = props;
  const { colors } = useTheme();
  const bg = props.bg ?? colors.bg;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { minHeight: height, borderRadius: height / 2 },
        pressed && styles.pressed,
      ]}
    >
      <AccentGradient style={StyleSheet.absoluteFill} type="dramatic" />
      <View style={[styles.inner, { backgroundColor: bg, borderRadius: height / 2 - 1 }]} />
      {typeof children === 'string' ? (
        <Text center size={textSize} weight={600}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 3,
    paddingHorizontal: 10,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.75 },
  inner: { position: 'absolute', top: 1, right: 1, bottom: 1, left: 1 },
});
