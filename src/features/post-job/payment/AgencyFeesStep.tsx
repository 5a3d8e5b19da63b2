import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';
import { YesNoAnswers } from '../steps/YesNoAnswers';

/** Asks an agency whether talent pays for more than commissions. */
export const AgencyFeesStep = withJobPost(AgencyFeesStepContent);

function AgencyFeesStepContent({ jobPost, loading, onContinue }: StepPropsWithPost<'agencyFees'>) {
  const [hasFees, setHasFees] = useStepAnswer<boolean | null>(jobPost.feeDescription ? true : null);
  return (
    <StartStepLayout>
      <StartStepHeading subtitle={postJobFormWords.feesSubtitle} title={postJobFormWords.feesTitle} />
      <YesNoAnswers
        disabled={loading}
        onChoose={(answer) => {
          setHasFees(answer);
          onContinue(answer);
        }}
        selected={hasFees}
      />
    </StartStepLayout>
  );
}
