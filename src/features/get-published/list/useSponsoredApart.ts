import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { useShuffled } from '@/features/calls/list/useShuffled';

type Calls = readonly SubmissionCategory[];

/** Parts what was found: sponsored calls stand in a strip of their own, unless the member asked for an order. */
export function useSponsoredApart(
  calls: Calls | null,
  hasSort: boolean,
): { readonly sponsored: Calls; readonly others: Calls | null } {
  const sponsored = useShuffled(hasSort ? null : (calls?.filter((call) => call.sponsored) ?? null));
  return { sponsored: sponsored ?? [], others: calls?.filter((call) => hasSort || !call.sponsored) ?? null };
}
