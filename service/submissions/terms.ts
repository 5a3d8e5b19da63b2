import type { StoredCall } from '../calls/calls';

const NAMES = [
  'minImages',
  'maxImages',
  'allowedExtensions',
  'imageRequirements',
  'strictImageRequirements',
  'exclusivityRequired',
  'exclusivityReleaseDays',
  'closeDate', // exclusivity is counted from it
  'copyrightOwnerOnly',
  'wardrobeCreditsRequired',
  'autoRejectDays',
] as const satisfies readonly (keyof StoredCall)[];

/** What a call asks of those who submit, and how soon it answers them. */
export type Terms = Pick<StoredCall, (typeof NAMES)[number]>;

export const readTerms = (call: StoredCall) =>
  Object.fromEntries(NAMES.map((name) => [name, call[name]])) as unknown as Terms;
