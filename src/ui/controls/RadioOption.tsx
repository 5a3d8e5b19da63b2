import { type ReactNode, use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AccentGradient } from '@/ui/theme/gradients';
import { darkColors, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ThemeContext, useTheme } from '@/ui/theme/themes';

import { useAnswerLabels } from './subject';
import { useFirstLine } from './useFirstLine';

const DEFAULT_SIZE = 24;
/** Half of what lies between two choices: of areas that overlap the later one takes the press. */
const TOUCH_MARGIN = { top: 4, bottom: 4 };

export interface RadioOptionItem {
  readonly value: unknown;
  readonly label: ReactNode;
}

interface RadioOptionProps {
  readonly option: RadioOptionItem;
  readonly selected?: boolean;
  readonly size?: number;
  readonly textSize?: number;
  readonly onChange?: (selected: boolean) => void;
  readonly name?: string;
}

/** One choice with its label. */
export function RadioOption({
  option,
  selected,
  size = DEFAULT_SIZE,
  textSize = 16,
  onChange,
}: RadioOptionProps) {
  const [ownSelected, setOwnSelected] = useState(false);
  const { colors } = useTheme();
  const isSelected = selected ?? ownSelected;
  const labelOf = useAnswerLabels();
  const { markTop, labelTop } = useFirstLine({ markSize: size, textSize });

  return (
    <Pressable
      accessibilityLabel={typeof option.label === 'string' ? labelOf(option.label) : undefined}
      accessibilityRole="radio"
      aria-checked={isSelected}
      hitSlop={TOUCH_MARGIN}
      onPress={() => {
        onChange?.(!isSelected);
        if (selected === undefined) setOwnSelected(!isSelected);
      }}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <View style={[styles.circle, { top: markTop }]}>
        <RadioCircle selected={isSelected} size={size} />
      </View>
      <View style={{ marginLeft: size + 10, paddingTop: labelTop, minHeight: size }}>
        {typeof option.label === 'string' ? (
          <Text color={colors.fg} size={textSize}>
            {option.label}
          </Text>
        ) : (
          option.label
        )}
      </View>
    </Pressable>
  );
}

/** The round mark; it also works outside the themed tree. */
export function RadioCircle({
  selected,
  size = DEFAULT_SIZE,
}: {
  readonly selected?: boolean;
  readonly size?: number;
}) {
  const colors = use(ThemeContext)?.theme === 'light' ? lightColors : darkColors;
  const box = { width: size, height: size, borderRadius: size / 2 };
  if (!selected) {
    return (
      <View
        style={[box, { borderWidth: 2, borderColor: colors.inputBorder, backgroundColor: colors.inputBg }]}
      />
    );
  }
  const dot = size / 2 - 2;
  return (
    <View style={[box, styles.filled]}>
      <AccentGradient style={styles.fill} type="muted" />
      <View style={{ width: dot, height: dot, borderRadius: dot / 2, backgroundColor: lightColors.bg }} />
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  circle: { position: 'absolute', left: 0 },
  filled: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
