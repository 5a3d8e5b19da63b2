import { WorkPreferencesStep } from '@/features/onboarding/steps/WorkPreferencesStep';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

/** Who offers their services says for which kind of work. */
export function OfferingServicesInfoStep({
  account,
  onContinue,
}: PostJobStepViewProps['offeringServicesInfo']) {
  return (
    <WorkPreferencesStep onContinue={onContinue} session={account} title={postJobWords.projectsLookedFor} />
  );
}
