const steps = [
  'selectProfile',
  'seekingOrOffering',
  'offeringServicesInfo',
  'offeringServicesDone',
  'selectSpecialty',
  'jobType',
  'talentScoutingInfo',
  'experienceLevel',
  'howMany',
  'location',
  'payment',
  'paymentDisclaimer',
  'paymentAmount',
  'agencyFees',
  'agencyFeesDescription',
  'timeline',
  'sensitive',
  'sensitiveDisclaimer',
  'gender',
  'preferences',
  'description',
  'genres',
  'addWork',
  'addWorkDone',
  'noDeadPosts',
  'review',
  'editPost',
  'editForReview',
  'whatNext',
  'circulation',
  'notifyConnections',
  'share',
] as const;

/** The pages of the way to a job post; each is a screen of its own. */
export type PostJobStep = (typeof steps)[number];

export function parsePostJobStep(value: unknown): PostJobStep {
  return steps.find((step) => step === value) ?? 'selectSpecialty';
}
