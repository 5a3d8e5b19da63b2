import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input, type InputProps } from './Input';

export interface InputWithIconProps extends InputProps {
  readonly icon?: ReactNode;
}

/** A text field with a drawing at its left. */
export function InputWithIcon({ icon, className, ...inputProps }: InputWithIconProps) {
  return (
    <View>
      <Input {...inputProps} className={[styles.input, className]} />
      <View style={styles.icon}>{icon}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  input: { paddingLeft: 44 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 10,
    width: 30,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
