import type { JobPost } from '@/domain/jobs/jobPost';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import { JobPostStep } from '../steps/JobPostStep';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { YesNoAnswers } from '../steps/YesNoAnswers';

type AgencyFeesStepProps = PostJobStepViewProps['agencyFees'];

/** Asks an agency whether talent pays for more than commissions. */
export function AgencyFeesStep({ jobPostFetcher, ...props }: AgencyFeesStepProps) {
  return (
    <JobPostStep jobPostFetcher={jobPostFetcher}>
      {(jobPost) => <AgencyFeesStepContent {...props} jobPost={jobPost} />}
    </JobPostStep>
  );
}

interface AgencyFeesStepContentProps extends Pick<AgencyFeesStepProps, 'loading' | 'onContinue'> {
  readonly jobPost: JobPost;
}

function AgencyFeesStepContent({ jobPost, loading, onContinue }: AgencyFeesStepContentProps) {
  const [hasFees, setHasFees] = useStepAnswer<boolean | null>(() => (jobPost.feeDescription ? true : null));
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
