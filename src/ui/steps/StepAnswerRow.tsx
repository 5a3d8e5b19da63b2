import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

interface StepAnswerRowProps {
  readonly selected: boolean;
  /** An answer is being saved already. */
  readonly disabled?: boolean;
  readonly onPress: () => void;
  /** How the answer looks. */
  readonly children: ReactNode;
}

/** One of the answers to a step, to press. */
export function StepAnswerRow({ selected, disabled, onPress, children }: StepAnswerRowProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.75 }}
    >
      {children}
    </Pressable>
  );
}
