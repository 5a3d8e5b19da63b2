import { type StoredListOptions, useStoredList } from '@/ui/lists/useStoredList';

import type { JobPost, JobPostListMetadata } from './jobPost';
import { JOB_POSTS } from './jobPostApi';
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
    // What our team has decided on stays in sight, for another look.
    about: collectionType === 'admin' ? null : JOB_POSTS,
    ...options,
    name: `job-board-list/${collectionType}`,
    owner: forProfileSlug,
  });
}
