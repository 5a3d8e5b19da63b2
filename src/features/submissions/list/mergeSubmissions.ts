import { distinctBy } from '@/core/lists';
import type { Submission } from '@/domain/submissions/submission';

type Row = Pick<Submission, 'id' | 'dateLastActivity'>;

interface SubmissionPages<TRow> {
  readonly prevData: readonly TRow[] | null;
  readonly nextData: readonly TRow[];
  readonly offset: number;
}

/** Joins the rows so far with a page that came from `offset` on. The latest activity comes first. */
export function mergeSubmissions<TRow extends Row>({
  prevData,
  nextData,
  offset,
}: SubmissionPages<TRow>): TRow[] {
  if (nextData.length === 0 && offset === 0) return [];
  const before = prevData ?? [];
  const rows = [...nextData, ...before.slice(0, offset), ...before.slice(offset + nextData.length)];
  return distinctBy(rows, ({ id }) => id).sort((a, b) => getDate(b) - getDate(a));
}

/**
 * The same for a page as the service gives it, which tells what is no longer in the list: whatever is missing between
 * its first and its last row, and all that would come after a page that is not full.
 */
export function mergeSubmissionPage<TRow extends Row>({
  prevData,
  nextData,
  offset,
  limit,
}: SubmissionPages<TRow> & { readonly limit: number }): TRow[] {
  const last = nextData.at(-1);
  const end = last && nextData.length >= limit ? getDate(last) : -Infinity;
  const kept = (prevData ?? []).filter((row, index) => index < offset || getDate(row) <= end);
  return mergeSubmissions({ prevData: kept, nextData, offset: kept.length });
}

const getDate = ({ dateLastActivity }: Row) => dateLastActivity || 0;
