import { ExperienceLevelStep } from './kind/ExperienceLevelStep';
import { HowManyStep } from './kind/HowManyStep';
import { JobTypeStep } from './kind/JobTypeStep';
import { TalentScoutingInfoStep } from './kind/TalentScoutingInfoStep';
import { LocationStep } from './location/LocationStep';
import { OfferingServicesDoneStep } from './opening/OfferingServicesDoneStep';
import { OfferingServicesInfoStep } from './opening/OfferingServicesInfoStep';
import { SeekingOrOfferingStep } from './opening/SeekingOrOfferingStep';
import type { AskingStep, PostJobStepLoaders } from './steps/stepProps';

/** Who is sought, for what, and where. */
export const postJobOpeningSteps = {
  seekingOrOffering: () => SeekingOrOfferingStep,
  offeringServicesInfo: () => OfferingServicesInfoStep,
  offeringServicesDone: () => OfferingServicesDoneStep,
  jobType: () => JobTypeStep,
  talentScoutingInfo: () => TalentScoutingInfoStep,
  howMany: () => HowManyStep,
  experienceLevel: () => ExperienceLevelStep,
  location: () => LocationStep,
} satisfies Partial<PostJobStepLoaders<AskingStep>>;
