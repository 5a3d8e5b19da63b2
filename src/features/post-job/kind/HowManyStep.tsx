import { getSpecialtyPlural, isApprovedSpecialty } from '@/domain/specialties/specialties';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobWords } from '../postJobWords';
import { StepAnswers } from '../steps/StepAnswers';
import type { StepPropsWithPost } from '../steps/stepProps';
import { withJobPost } from '../steps/withJobPost';

const ANSWERS = [
  { value: 'one', label: postJobWords.justOne, emoji: '👤', bg: '#404657' },
  { value: 'many', label: postJobWords.moreThanOne, emoji: '👥', bg: '#454057' },
] as const;

export const HowManyStep = withJobPost(HowManyStepContent);

function HowManyStepContent({ jobPost, loading, onSelectHowMany }: StepPropsWithPost<'howMany'>) {
  const { specialtyName, maxAcceptedContracts } = jobPost;
  const people = isApprovedSpecialty(specialtyName)
    ? getSpecialtyPlural(specialtyName).toLowerCase()
    : postJobWords.people;
  return (
    <StartStepLayout>
      <StartStepHeading title={`How many ${people} do you need?`} />
      <StepAnswers
        answers={ANSWERS}
        disabled={loading}
        onAnswer={onSelectHowMany}
        stored={maxAcceptedContracts === 1 ? 'one' : null}
      />
    </StartStepLayout>
  );
}
