import { decodePath } from '@/navigation/paths/decodePath';
import { readText } from '@/navigation/readParams';

const steps = ['welcome', 'button', 'website', 'bioLink'] as const;

type ProSetupStep = (typeof steps)[number];

export function parseStep(value: unknown): ProSetupStep | null {
  return steps.find((step) => step === value) ?? null;
}

/** None after the last one. */
export function getNextStep(step: ProSetupStep): ProSetupStep | null {
  return steps[steps.indexOf(step) + 1] ?? null;
}

/** The web path that the wizard ends on: the one that it was opened with, or the profile's own page. */
export function getTargetPath(sourcePath: unknown, orgSlug: string | null): string {
  const path = decodePath(readText(sourcePath) ?? '');
  if (/^\/(?!\/)/.test(path)) return path; // anything else would lead out of the app
  return orgSlug ? `/my-org?slug=${encodeURIComponent(orgSlug)}` : '/my-profile';
}
