import { getJobExperienceLevelOptions } from '@/domain/jobs/jobOptions';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobWords } from '../postJobWords';
import { StepAnswers } from '../steps/StepAnswers';
import type { StepPropsWithPost } from '../steps/stepProps';
import { withJobPost } from '../steps/withJobPost';

export const ExperienceLevelStep = withJobPost(ExperienceLevelStepContent);

function ExperienceLevelStepContent({ jobPost, loading, onUpdate }: StepPropsWithPost<'experienceLevel'>) {
  return (
    <StartStepLayout>
      <StartStepHeading title={postJobWords.experienceTitle} />
      <StepAnswers
        answers={getJobExperienceLevelOptions()}
        disabled={loading}
        onAnswer={onUpdate}
        stored={jobPost.preferExperienceLevel}
      />
    </StartStepLayout>
  );
}
