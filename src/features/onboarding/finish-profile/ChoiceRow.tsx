import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { ChoiceButton } from '@/ui/controls/ChoiceButton';

interface ChoiceRowProps extends ComponentProps<typeof ChoiceButton> {
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/** An answer that leads on at once. */
export function ChoiceRow({ disabled, onPress, ...choice }: ChoiceRowProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={choice.selected === true}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.75 }}
    >
      <ChoiceButton {...choice} />
    </Pressable>
  );
}
