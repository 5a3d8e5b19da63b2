import type { ComponentProps } from 'react';

import { ChoiceButton } from './ChoiceButton';

const LABEL_INSET = 25;

/** An answer without a picture, in the shape of a pill. */
export function BasicChoiceButton(props: Omit<ComponentProps<typeof ChoiceButton>, 'icon' | 'iconWidth'>) {
  return <ChoiceButton {...props} iconWidth={LABEL_INSET} />;
}
