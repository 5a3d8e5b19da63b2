const steps = [
  'start',
  'accountType',
  'businessSpecialty',
  'goals',
  'titleCard', // only links lead here
  'businessName',
  'personalName',
  'repTitle',
  'headquarterLocation',
  'links',
  'hiringPrefs',
  'logo',
  'about',
  'review',
] as const;

/** The organisation is created after its headquarters are known; from "links" on, the steps change the real one. */
export type AddBusinessStep = (typeof steps)[number];

export function parseAddBusinessStep(value: unknown): AddBusinessStep {
  return steps.find((step) => step === value) ?? 'start';
}

export function needsOrganisation(step: AddBusinessStep): boolean {
  return steps.indexOf(step) >= steps.indexOf('links');
}

interface NewBusinessFacts {
  readonly isPublisher: boolean;
  /** The owner's own profile is bare: they are asked about themselves on the way. */
  readonly isOwnerNew: boolean;
}

/** Null after the last question. */
export function getNextAddBusinessStep(
  step: AddBusinessStep,
  { isPublisher, isOwnerNew }: NewBusinessFacts,
): AddBusinessStep | null {
  if (step === 'accountType' && isPublisher) return 'goals'; // there is one kind of publication
  if (step === 'goals') return 'businessName';
  if (step === 'businessName' && !isOwnerNew) return 'repTitle';
  if (step === 'about' || (step === 'hiringPrefs' && !isPublisher)) return null;
  return steps[steps.indexOf(step) + 1] ?? null;
}
