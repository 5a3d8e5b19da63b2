import { t } from '@/core/texts/translations';

const MEDIUMS = ['print', 'social', 'web', 'digital'] as const;

/** Where a call for work publishes. */
export type Medium = (typeof MEDIUMS)[number];

export function getMediums(): { readonly value: Medium; readonly label: string }[] {
  return MEDIUMS.map((value) => ({ value, label: t(value) }));
}

export function isMedium(value: unknown): value is Medium {
  return MEDIUMS.some((medium) => medium === value);
}
