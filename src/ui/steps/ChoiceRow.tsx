import type { ComponentProps } from 'react';

import { ChoiceButton } from '@/ui/controls/ChoiceButton';

import { StepAnswerRow } from './StepAnswerRow';

interface ChoiceRowProps extends ComponentProps<typeof ChoiceButton> {
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/** An answer that leads on at once. */
export function ChoiceRow({ disabled, onPress, ...choice }: ChoiceRowProps) {
  return (
    <StepAnswerRow disabled={disabled} onPress={onPress} selected={choice.selected === true}>
      <ChoiceButton {...choice} />
    </StepAnswerRow>
  );
}
