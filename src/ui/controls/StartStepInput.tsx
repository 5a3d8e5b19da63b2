import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

import { ErrorOutline } from './ErrorOutline';
import { Input, type InputProps } from './Input';
import { useBoundTextInput } from './useBoundInput';

interface StartStepInputProps extends Omit<InputProps, 'className'> {
  readonly icon?: ReactNode;
  readonly paddingHorizontal?: number;
  readonly style?: StyleProp<TextStyle>;
}

/** The large text field of the wizards. */
export function StartStepInput({ icon, paddingHorizontal = 10, style, ...inputProps }: StartStepInputProps) {
  const { error } = useBoundTextInput(inputProps);
  const { colors } = useTheme();
  const boxColors = {
    backgroundColor: colors.lightInputBg,
    borderColor: colors.lightInputBg,
    borderWidth: 1, // the outline marks an error
    color: colors.lightInputFg,
  };

  return (
    <View style={{ paddingHorizontal }}>
      <View>
        <Input
          maxFontSizeMultiplier={1.3} // its letters are large already
          {...inputProps}
          className={[startStepBoxStyle, boxColors, icon ? styles.afterIcon : null, style]}
        />
        {icon ? <View style={styles.icon}>{icon}</View> : null}
        {error ? <ErrorOutline style={styles.error} /> : null}
      </View>
    </View>
  );
}

export const startStepBoxStyle = { height: 55, borderRadius: 10 } as const;

const styles = StyleSheet.create({
  error: { top: -5, right: -5, bottom: -5, left: -5, borderWidth: 4, borderRadius: 15 },
  afterIcon: { paddingLeft: 50 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 15,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
