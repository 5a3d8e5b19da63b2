import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

/** A call that a magazine may mark as important to it. */
type OfferedCall = Pick<SubmissionCategory, 'id' | 'title' | 'closeDate'> & {
  readonly starred?: boolean;
};

/** Starred calls first, then those that closed last; what never closes counts as the latest. */
export function sortOfferedCalls<TCall extends OfferedCall>(calls: readonly TCall[]): TCall[] {
  const getEnd = ({ closeDate }: OfferedCall) => closeDate ?? Infinity;
  return [...calls].sort(
    (a, b) =>
      Number(Boolean(b.starred)) - Number(Boolean(a.starred)) ||
      (getEnd(a) === getEnd(b) ? 0 : getEnd(b) - getEnd(a)),
  );
}
