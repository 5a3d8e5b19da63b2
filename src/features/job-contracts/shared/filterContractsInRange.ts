import type { JobContractAndPost } from '@/domain/jobs/jobContractApi';

/** Those that were going on between two dates; a missing one leaves that side open. */
export function filterContractsInRange(
  pairs: readonly JobContractAndPost[],
  start: number | null,
  end: number | null,
): JobContractAndPost[] {
  return pairs.filter(({ contract, post }) => {
    const { dateFirstProposed: begun, dateFinalized } = contract;
    if (end !== null && (begun === null || begun > end)) return false;
    const isPostOver = post.closeDate !== null && post.closeDate < Date.now();
    const ended = dateFinalized ?? (isPostOver ? post.closeDate : null);
    return start === null || ended === null || ended >= start;
  });
}
