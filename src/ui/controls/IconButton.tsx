import type { ComponentType, ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { useTheme } from '@/ui/theme/themes';

/** As wide and high as a thumb needs. */
const TOUCH_SIZE = 44;

interface IconButtonProps extends Omit<PressableProps, 'accessibilityLabel' | 'children' | 'style'> {
  /** Says what a press does, for everybody who doesn't see the icon. */
  readonly label: string;
  readonly icon?: ComponentType<IconProps>;
  readonly size?: number;
  readonly color?: string;
  /** Width and height of the button, where it is larger than its icon. */
  readonly box?: number;
  /** Makes the button a round spot. */
  readonly bg?: string;
  /** Its place; the look is the button's own. */
  readonly style?: StyleProp<ViewStyle>;
  readonly ref?: Ref<View>;
  /** A drawing that knows more than a size and a colour, in place of the icon. */
  readonly children?: ReactNode;
}

/** A button without words. Presses beside a small one count too. */
export function IconButton(props: IconButtonProps) {
  const { label, icon: Icon, size = 24, color, box = size, bg, style, children, ...pressableProps } = props;
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={Math.max(0, (TOUCH_SIZE - box) / 2)}
      {...pressableProps}
      accessibilityLabel={label}
      style={({ pressed }) => [
        styles.button,
        { width: box, height: box },
        bg !== undefined && { borderRadius: box / 2, backgroundColor: bg },
        style,
        pressed && styles.pressed,
      ]}
    >
      {Icon ? <Icon color={color ?? colors.fg} size={size} /> : children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
