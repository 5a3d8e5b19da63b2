import type { ComponentType } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface UnderlineButtonProps {
  readonly children: string;
  readonly onPress?: (event: GestureResponderEvent) => void;
  readonly disabled?: boolean;
  readonly focusable?: boolean;
  readonly icon?: ComponentType<IconProps>;
  readonly color?: string;
  readonly underlineColor?: string;
  readonly height?: number;
  readonly textSize?: number;
}

/** A quiet button: a text with a line under it. */
export function UnderlineButton(props: UnderlineButtonProps) {
  const {
    children,
    onPress,
    disabled = false,
    focusable,
    icon: Icon,
    color,
    underlineColor,
    height,
    textSize,
  } = props;
  const { colors } = useTheme();
  const margin = Math.max(0, (44 - (height ?? 34)) / 2);

  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      focusable={focusable}
      hitSlop={{ top: margin, bottom: margin }}
      onPress={disabled ? undefined : onPress}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.row,
            height === undefined ? styles.roomy : { height },
            (disabled || pressed) && styles.faint,
          ]}
        >
          {Icon ? (
            <View style={styles.icon}>
              <Icon color={colors.muted} size={18} />
            </View>
          ) : null}
          <View style={[styles.underline, { borderBottomColor: underlineColor ?? colors.veryMuted }]}>
            <Text center color={color ?? colors.semiMuted} size={textSize ?? 16} weight={500}>
              {children}
            </Text>
          </View>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  roomy: { paddingVertical: 10 },
  faint: { opacity: 0.5 },
  icon: { marginRight: 6 },
  underline: { borderBottomWidth: 1 },
});
