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
  /** Puts the button into the upper right corner of a tile, so far from the edges, where the tile cuts its touch area off. */
  readonly corner?: number;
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
  const {
    label,
    icon: Icon,
    size = 24,
    color,
    box = size,
    corner,
    bg,
    style,
    children,
    ...pressableProps
  } = props;
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={getHitSlop(box, corner)}
      {...pressableProps}
      accessibilityLabel={label}
      style={({ pressed }) => [
        styles.button,
        { width: box, height: box },
        bg !== undefined && { borderRadius: box / 2, backgroundColor: bg },
        corner !== undefined && { position: 'absolute', top: corner, right: corner },
        style,
        pressed && styles.pressed,
      ]}
    >
      {Icon ? <Icon color={color ?? colors.fg} size={size} /> : children}
    </Pressable>
  );
}

function getHitSlop(box: number, corner?: number) {
  const missing = Math.max(0, TOUCH_SIZE - box);
  if (corner === undefined) return missing / 2;
  const inside = Math.max(0, missing - corner);
  return { top: corner, right: corner, bottom: inside, left: inside };
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
