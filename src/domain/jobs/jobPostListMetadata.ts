import { isRecord } from '@/core/errors';
import { readNumber } from '@/navigation/readParams';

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
    Object.entries(isRecord(value) ? value : {}).flatMap(([postId, given]) => {
      const count = readNumber(given);
      return count === null ? [] : [[postId, count]];
    }),
  );
