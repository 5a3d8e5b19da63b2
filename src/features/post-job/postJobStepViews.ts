import { DescriptionStep } from './description/DescriptionStep';
import { GenresStep } from './description/GenresStep';
import { EditPostStep } from './form/EditPostStep';
import { ExperienceLevelStep } from './kind/ExperienceLevelStep';
import { HowManyStep } from './kind/HowManyStep';
import { JobTypeStep } from './kind/JobTypeStep';
import { TalentScoutingInfoStep } from './kind/TalentScoutingInfoStep';
import { LocationStep } from './location/LocationStep';
import { OfferingServicesDoneStep } from './opening/OfferingServicesDoneStep';
import { OfferingServicesInfoStep } from './opening/OfferingServicesInfoStep';
import { SeekingOrOfferingStep } from './opening/SeekingOrOfferingStep';
import { AgencyFeesDescriptionStep } from './payment/AgencyFeesDescriptionStep';
import { AgencyFeesStep } from './payment/AgencyFeesStep';
import { PaymentAmountStep } from './payment/PaymentAmountStep';
import { PaymentDisclaimerStep } from './payment/PaymentDisclaimerStep';
import { PaymentStep } from './payment/PaymentStep';
import { AddWorkDoneStep } from './portfolio/AddWorkDoneStep';
import { AddWorkStep } from './portfolio/AddWorkStep';
import { NoDeadPostsStep } from './portfolio/NoDeadPostsStep';
import type { MovingStep } from './postJobMoves';
import { GenderStep } from './preferences/GenderStep';
import { PreferencesStep } from './preferences/PreferencesStep';
import { ReviewStep } from './review/ReviewStep';
import { WhatNextStep } from './review/WhatNextStep';
import { CirculationStep } from './spread/CirculationStep';
import { NotifyConnectionsStep } from './spread/NotifyConnectionsStep';
import { ShareStep } from './spread/ShareStep';
import type { PostJobStepLoaders } from './steps/stepProps';
import { SensitiveDisclaimerStep } from './timeline/SensitiveDisclaimerStep';
import { SensitiveStep } from './timeline/SensitiveStep';
import { TimelineStep } from './timeline/TimelineStep';

/** The view of each step, loaded when it is reached. */
export const postJobStepViews: PostJobStepLoaders<MovingStep> = {
  seekingOrOffering: () => SeekingOrOfferingStep,
  offeringServicesInfo: () => OfferingServicesInfoStep,
  offeringServicesDone: () => OfferingServicesDoneStep,
  jobType: () => JobTypeStep,
  talentScoutingInfo: () => TalentScoutingInfoStep,
  howMany: () => HowManyStep,
  experienceLevel: () => ExperienceLevelStep,
  location: () => LocationStep,
  payment: () => PaymentStep,
  paymentDisclaimer: () => PaymentDisclaimerStep,
  paymentAmount: () => PaymentAmountStep,
  agencyFees: () => AgencyFeesStep,
  agencyFeesDescription: () => AgencyFeesDescriptionStep,
  timeline: () => TimelineStep,
  sensitive: () => SensitiveStep,
  sensitiveDisclaimer: () => SensitiveDisclaimerStep,
  gender: () => GenderStep,
  preferences: () => PreferencesStep,
  genres: () => GenresStep,
  description: () => DescriptionStep,
  review: () => ReviewStep,
  editPost: () => EditPostStep,
  editForReview: () => EditPostStep,
  whatNext: () => WhatNextStep,
  addWork: () => AddWorkStep,
  addWorkDone: () => AddWorkDoneStep,
  noDeadPosts: () => NoDeadPostsStep,
  circulation: () => CirculationStep,
  notifyConnections: () => NotifyConnectionsStep,
  share: () => ShareStep,
};
