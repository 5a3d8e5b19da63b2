import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { ErrorOutline } from './ErrorOutline';
import { useInputAccessibility } from './inputAccessibility';
import { inputClassStyles, useInputStyles } from './inputStyles';
import { useAnswerLabels } from './subject';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

interface SegmentOption {
  readonly value: unknown;
  readonly label: string;
}

interface SegmentedSelectProps<Option extends SegmentOption> extends BoundInputProps<Option['value'], View> {
  readonly value?: Option['value'];
  readonly options: readonly Option[];
  readonly className?: StyleProp<TextStyle>;
  readonly optionClassName?: StyleProp<TextStyle>;
  readonly height?: number;
  readonly textSize?: number;
}

/** A row of joined segments, one for each option. In large letters they part, and take as many lines as they need. */
export function SegmentedSelect<Option extends SegmentOption>(props: SegmentedSelectProps<Option>) {
  const { options, className, optionClassName, height, textSize = 14 } = props;
  const margin = Math.max(0, (44 - (height ?? inputClassStyles.height)) / 2);
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  const [ownValue, setOwnValue] = useState(defaultValue);
  const value = props.value === undefined ? ownValue : props.value;
  const styles = useInputStyles();
  const accessibility = useInputAccessibility(error);
  const getSegmentColors = useSegmentColors();
  const isParted = useHasLargeText();
  const labelOf = useAnswerLabels();

  return (
    <View
      {...accessibility}
      accessibilityRole="radiogroup"
      ref={inputRef}
      style={[
        styles.box,
        className,
        ownStyles.bar,
        height !== undefined && { height },
        isParted && ownStyles.lines,
      ]}
    >
      {options.map((option, index) => {
        const selected = option.value === value;
        const colors = getSegmentColors(selected);
        return (
          <Pressable
            accessibilityLabel={labelOf(option.label)}
            accessibilityRole="radio"
            aria-checked={selected}
            hitSlop={{ top: margin, bottom: margin }}
            key={String(option.value)}
            onPress={() => {
              if (props.value === undefined) setOwnValue(option.value);
              onChange?.(option.value);
            }}
            style={({ pressed }) => [
              styles.box,
              optionClassName,
              ownStyles.segment,
              isParted && ownStyles.closeSegment,
              height !== undefined && { height },
              !isParted && getSegmentShape(index, options.length),
              { backgroundColor: colors.bg, borderColor: colors.border },
              pressed && ownStyles.pressed,
            ]}
          >
            <Text color={colors.label} numberOfLines={1} size={textSize} weight={selected ? 600 : 500}>
              {option.label}
            </Text>
          </Pressable>
        );
      })}
      {error ? <ErrorOutline error={error} /> : null}
    </View>
  );
}

function useSegmentColors() {
  const { theme, colors } = useTheme();
  return (selected: boolean) => {
    const bg = selected ? colors.segmentedSelectActive : colors.segmentedSelectBg;
    if (theme === 'light')
      return { bg, border: colors.darkDivider, label: selected ? colors.fg : colors.semiMuted };
    return { bg, border: bg, label: selected ? colors.invertedFg : colors.fg };
  };
}

/** Neighbours share one border line; only the ends of the bar are round. */
function getSegmentShape(index: number, count: number) {
  const left = index === 0 ? inputClassStyles.borderRadius : 0;
  const isLast = index === count - 1;
  const right = isLast && index > 0 ? inputClassStyles.borderRadius : 0;
  return {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
    ...(!isLast && { borderRightWidth: 0 }),
  };
}

const ownStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    justifyContent: 'flex-start',
    borderWidth: 0,
    paddingHorizontal: 0,
    backgroundColor: 'transparent',
  },
  lines: { height: 'auto', flexWrap: 'wrap', gap: 5 },
  segment: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  closeSegment: { paddingHorizontal: 10 },
  pressed: { opacity: 0.7 },
});
