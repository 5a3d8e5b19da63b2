import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

type Exclusivity = Pick<SubmissionCategory, 'exclusivityRequired' | 'exclusivityReleaseDays'>;

/** How long a call keeps photos from others, as a text to compare; empty for one that doesn't. */
export const describeExclusivity = ({ exclusivityRequired, exclusivityReleaseDays }: Exclusivity): string =>
  exclusivityRequired ? `${exclusivityReleaseDays} days` : '';

/** Whoever agreed to the one call has not agreed to what it is by now. */
export function isExclusivityNew(known: Exclusivity, latest: Exclusivity): boolean {
  return latest.exclusivityRequired && describeExclusivity(latest) !== describeExclusivity(known);
}
