import { isRecord } from '@/core/errors';

import type { JobPostListMetadata } from './jobPost';

/** Reads the counts that come with a list of posts; what is no number counts as none. */
export function parseJobPostListMetadata(value: unknown): JobPostListMetadata {
  const { contractTotalCounts, contractUnseenCounts } = isRecord(value) ? value : {};
  return {
    contractTotalCounts: readCounts(contractTotalCounts),
    contractUnseenCounts: readCounts(contractUnseenCounts),
  };
}

const readCounts = (value: unknown): JobPostListMetadata['contractTotalCounts'] =>
  Object.fromEntries(
    Object.entries(isRecord(value) ? value : {}).filter(
      (entry): entry is [string, number] => typeof entry[1] === 'number',
    ),
  );
