const steps = ['titleCard', 'followGenres', 'loveWorks'] as const;

/** What fills a new member's feed. */
export type FollowLoveStep = (typeof steps)[number];

export function parseFollowLoveStep(value: unknown): FollowLoveStep {
  return steps.find((step) => step === value) ?? 'titleCard';
}

export function getNextFollowLoveStep(step: FollowLoveStep): FollowLoveStep | null {
  return steps[steps.indexOf(step) + 1] ?? null;
}
