import type { ComponentType } from 'react';

import { AccountTypeStep } from './AccountTypeStep';
import { AgeCheckStep } from './AgeCheckStep';
import { AgencyStep } from './AgencyStep';
import { CityStep } from './CityStep';
import { ConfirmEmailStep } from './ConfirmEmailStep';
import { ExperienceLevelStep } from './ExperienceLevelStep';
import type { FinishProfileStep } from './finishProfileSteps';
import { GoalsContent } from './goals/GoalsContent';
import { LinksStep } from './LinksStep';
import { PersonalNameStep } from './PersonalNameStep';
import { getPhotoAssetForSpecialty, ProfileTitleStep } from './ProfileTitleStep';
import { SpecialtyStep } from './SpecialtyStep';
import type { FinishProfileStepProps } from './stepProps';

type StepView = ComponentType<FinishProfileStepProps>;

export const stepViews: Partial<Readonly<Record<FinishProfileStep, StepView>>> = {
  email: ConfirmEmailStep,
  accountType: AccountTypeStep,
  specialty: SpecialtyStep,
  experience: ExperienceLevelStep,
  goals: ({ session, isLeaving, onContinue }) => (
    <GoalsContent isLeaving={isLeaving} onContinue={onContinue} viewerSession={session} />
  ),
  profileTitle: ({ session, isLeaving, onContinue }) => (
    <ProfileTitleStep
      imageName={getPhotoAssetForSpecialty(session.profile.defaultSpecialtyName)}
      navigating={isLeaving}
      onContinue={onContinue}
    />
  ),
  name: ({ session, onContinue }) => (
    <PersonalNameStep
      allowBusinessName={!session.detail.managedReps?.length}
      canGoBack
      onContinue={onContinue}
      session={session}
    />
  ),
  city: CityStep,
  links: LinksStep,
  ageCheck: AgeCheckStep,
  agency: AgencyStep,
};

/** Some questions are still to come. */
export const isAsked = (step: FinishProfileStep): boolean =>
  step === 'hiringPreferences' || step in stepViews;
