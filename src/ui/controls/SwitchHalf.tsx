import type { ComponentType } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What the two halves of a switch show. */
export interface SwitchHalfLook {
  readonly enabledThumbLabel?: string;
  readonly disabledThumbLabel?: string;
  readonly enabledTextColor?: string;
  readonly disabledTextColor?: string;
  readonly textSize?: number;
  readonly thumbIcon?: ComponentType<IconProps & { readonly enabled?: boolean }>;
  readonly thumbIconSize?: number;
}

interface SwitchHalfProps extends SwitchHalfLook {
  readonly enabled: boolean;
  readonly isOnSide: boolean;
  readonly width: DimensionValue;
  readonly height: number;
}

/** One end of a switch; the thumb comes to lie under what it shows. */
export function SwitchHalf(props: SwitchHalfProps) {
  const { isOnSide, enabled, width, height, textSize = 13, thumbIcon: Icon } = props;
  const { colors } = useTheme();
  const label = isOnSide ? props.enabledThumbLabel : props.disabledThumbLabel;
  const isUnderThumb = isOnSide === enabled;
  const offThumbColor = isOnSide ? colors.offFg : darkColors.fgSlightlyTranslucent;
  const textColor = isOnSide ? props.enabledTextColor : props.disabledTextColor;

  return (
    <View style={[styles.half, isOnSide && styles.onHalf]}>
      <View style={[styles.halfContent, { width, height }]}>
        {Icon ? (
          <View style={label ? styles.iconBeforeLabel : null}>
            <Icon
              color={isUnderThumb ? '#000000' : offThumbColor}
              enabled={isOnSide}
              size={props.thumbIconSize ?? textSize + 5}
            />
          </View>
        ) : null}
        {label ? (
          <Text
            color={isUnderThumb ? '#000000' : (textColor ?? offThumbColor)}
            numberOfLines={1}
            size={textSize}
            weight={600}
          >
            {label}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'flex-start' },
  onHalf: { alignItems: 'flex-end' },
  halfContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  iconBeforeLabel: { marginRight: 7 },
});
