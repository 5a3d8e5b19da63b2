import { DescriptionStep } from './description/DescriptionStep';
import { GenresStep } from './description/GenresStep';
import { EditPostStep } from './form/EditPostStep';
import { AgencyFeesDescriptionStep } from './payment/AgencyFeesDescriptionStep';
import { AgencyFeesStep } from './payment/AgencyFeesStep';
import { PaymentAmountStep } from './payment/PaymentAmountStep';
import { PaymentDisclaimerStep } from './payment/PaymentDisclaimerStep';
import { PaymentStep } from './payment/PaymentStep';
import { GenderStep } from './preferences/GenderStep';
import { PreferencesStep } from './preferences/PreferencesStep';
import { ReviewStep } from './review/ReviewStep';
import { WhatNextStep } from './review/WhatNextStep';
import type { AskingStep, PostJobStepLoaders } from './steps/stepProps';
import { SensitiveDisclaimerStep } from './timeline/SensitiveDisclaimerStep';
import { SensitiveStep } from './timeline/SensitiveStep';
import { TimelineStep } from './timeline/TimelineStep';

/** What the job is worth and asks for, and its review. */
export const postJobValueSteps = {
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
} satisfies Partial<PostJobStepLoaders<AskingStep>>;
