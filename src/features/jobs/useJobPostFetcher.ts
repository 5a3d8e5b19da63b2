import { readSettled } from '@/core/requests/changes';
import { type StoredFetcherResult, useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';

import type { JobPost } from './jobPost';
import { fetchJobPost, getJobPostThing } from './jobPostApi';
import { addJobPostToStoreState } from './jobPostStore';

interface JobPostFetcherOptions {
  readonly jobPostSlug: string | null;
  /** Shows until the store has the post. */
  readonly initialJobPost?: JobPost | null;
}

/** A job post: as the store knows it at once, then afresh. */
export function useJobPostFetcher({
  jobPostSlug,
  initialJobPost,
}: JobPostFetcherOptions): StoredFetcherResult<JobPost> {
  const { data, ...request } = useStoredFetcher({
    subject: jobPostSlug,
    read: ({ jobPostsBySlug }, slug) => getOwn(jobPostsBySlug, slug),
    async load(apiClient, slug) {
      const jobPost = await readSettled(getJobPostThing(slug), () =>
        fetchJobPost(apiClient, { jobPostSlug: slug }),
      );
      return (state) => jobPost && addJobPostToStoreState(state, jobPost);
    },
  });
  return { data: data ?? (jobPostSlug === null ? null : (initialJobPost ?? null)), ...request };
}
