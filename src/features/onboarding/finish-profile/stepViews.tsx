import type { ComponentType } from 'react';

import { t } from '@/core/texts/translations';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { GenderStep } from '@/features/onboarding/steps/GenderStep';
import { WorkPreferencesStep } from '@/features/onboarding/steps/WorkPreferencesStep';
import { useRouteParams } from '@/navigation/useRouteParams';

import { IntroVideoStep, WalkVideoStep } from '../checkup/VideoStep';
import { AccountTypeStep } from './AccountTypeStep';
import { AgeCheckStep } from './AgeCheckStep';
import { AgencyStep } from './AgencyStep';
import { parseCallForWorkParamsFromTarget } from './callTarget';
import { CityStep } from './CityStep';
import { ConfirmEmailStep } from './ConfirmEmailStep';
import { ConfirmInfoStep } from './ConfirmInfoStep';
import { ExperienceLevelStep } from './ExperienceLevelStep';
import type { FinishProfileStep } from './finishProfileSteps';
import { GoalsContent } from './goals/GoalsContent';
import { HeadshotStep } from './HeadshotStep';
import { LinksStep } from './LinksStep';
import { HeightStep } from './model/HeightStep';
import { MeasurementsStep } from './model/MeasurementsStep';
import { ModelDigitalsStep } from './model/ModelDigitalsStep';
import { PersonalNameStep } from './PersonalNameStep';
import { PersonalTitleStep } from './PersonalTitleStep';
import { ReadyToSubmitStep } from './ReadyToSubmitStep';
import { SpecialtyStep } from './SpecialtyStep';
import type { FinishProfileStepProps } from './stepProps';
import { SubmitLaterStep } from './SubmitLaterStep';

type StepView = ComponentType<FinishProfileStepProps>;

/** What each question looks like; the ones about hiring are a wizard of their own. */
export const stepViews: Readonly<Record<Exclude<FinishProfileStep, 'hiringPreferences'>, StepView>> = {
  email: ConfirmEmailStep,
  confirmInfo: ConfirmInfoStep,
  accountType: AccountTypeStep,
  specialty: SpecialtyStep,
  experience: ExperienceLevelStep,
  goals: ({ session, ...props }) => <GoalsContent {...props} viewerSession={session} />,
  profileTitle: PersonalTitleStep,
  name: (props) => (
    <PersonalNameStep {...props} allowBusinessName={!props.session.detail.managedReps?.length} canGoBack />
  ),
  city: CityStep,
  links: ({ session, isLeaving, onContinue }) => (
    <LinksStep account={session} navigating={isLeaving} onContinue={onContinue} ownerAccount={session} />
  ),
  ageCheck: AgeCheckStep,
  gender: ({ session, onContinue }) => <GenderStep {...session} canGoBack onContinue={onContinue} />,
  height: HeightStep,
  measurements: MeasurementsStep,
  digitals: ModelDigitalsStep,
  introVideo: ({ session, ...props }) => <IntroVideoStep {...session} {...props} />,
  walkVideo: ({ session, ...props }) => <WalkVideoStep {...session} {...props} />,
  agency: AgencyStep,
  workPreferences: (props) => <WorkPreferencesStep {...props} title={t('opportunitiesQuestion')} />,
  headshot: HeadshotStep,
  readyToSubmit: SubmitStep,
  submitLater: SubmitLaterStep,
};

function SubmitStep(props: FinishProfileStepProps) {
  const { isLeaving, onContinue, onSubmitLater, onExploreCalls } = props;
  const call = parseCallForWorkParamsFromTarget(parseOnboardingParams(useRouteParams()).target);
  if (!call) return <HeadshotStep {...props} />; // a link that names no call
  return (
    <ReadyToSubmitStep
      {...call}
      navigating={isLeaving}
      onExploreCalls={onExploreCalls}
      onStartSubmission={onContinue}
      onSubmitLater={onSubmitLater}
    />
  );
}
