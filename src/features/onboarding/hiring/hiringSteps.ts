import type { HiringFrequency } from '@/core/vocabulary/enums';

const steps = ['frequency', 'types', 'budget', 'nextProject'] as const;

/** The questions of the hiring preferences. */
export type HiringPreferencesWizardStep = (typeof steps)[number];

/** Organisations are asked everything, people only what concerns them. */
export type HiringVersion = 'short' | 'long';

export function parseHiringPreferencesWizardStep(value: unknown): HiringPreferencesWizardStep | null {
  return steps.find((step) => step === value) ?? null;
}

/** The question after how often somebody hires; null after "never". */
export function getStepAfterFrequency(
  frequency: HiringFrequency,
  version: HiringVersion,
): HiringPreferencesWizardStep | null {
  if (frequency === 'never') return null;
  return version === 'long' ? 'types' : 'budget';
}
