import { type StoredListOptions, useStoredList } from '@/ui/lists/useStoredList';

import type { JobPost, JobPostListMetadata } from './jobPost';
import { type JobPostCollectionNames, jobPostRecords } from './jobPostStore';

interface JobPostListOptions extends Omit<StoredListOptions<JobPost, JobPostListMetadata>, 'name' | 'owner'> {
  readonly collectionType: JobPostCollectionNames['type'];
  readonly forProfileSlug: string | null;
}

/** A paged list of job posts; it shows at once what the store remembers, and asks whether it still holds. */
export function useJobPostListFetcher({ collectionType, forProfileSlug, ...options }: JobPostListOptions) {
  return useStoredList(jobPostRecords, {
    revalidate: true,
    refreshOnRefocus: true,
    ...options,
    name: `job-board-list/${collectionType}`,
    owner: forProfileSlug,
  });
}
