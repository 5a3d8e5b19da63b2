import { isRecord } from '@/core/errors';

import type { JobPostListMetadata } from './jobPost';

/** Reads the counts that come with a list of posts; what is missing counts as none. */
export function parseJobPostListMetadata(value: unknown): JobPostListMetadata {
  const { contractTotalCounts, contractUnseenCounts } = isRecord(value) ? value : {};
  return {
    contractTotalCounts: isRecord(contractTotalCounts) ? (contractTotalCounts as Counts) : {},
    contractUnseenCounts: isRecord(contractUnseenCounts) ? (contractUnseenCounts as Counts) : {},
  };
}

type Counts = JobPostListMetadata['contractTotalCounts'];
