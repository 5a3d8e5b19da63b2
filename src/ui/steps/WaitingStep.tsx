import type { ComponentProps } from 'react';

import { Spinner2 } from '@/ui/controls/Spinner2';

import { StartStepLayout } from './StartStepLayout';

/** The frame of a step while it loads. */
export function WaitingStep(props: Omit<ComponentProps<typeof StartStepLayout>, 'children'>) {
  return (
    <StartStepLayout {...props}>
      <Spinner2 timeout={500} />
    </StartStepLayout>
  );
}
