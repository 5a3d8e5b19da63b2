import { Spinner2 } from '@/ui/controls/Spinner2';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

/** The frame of the step while it loads, with the way back. */
export function WaitingStep() {
  return (
    <StartStepLayout canGoBack>
      <Spinner2 timeout={500} />
    </StartStepLayout>
  );
}
