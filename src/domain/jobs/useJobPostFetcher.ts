import { readSettled } from '@/core/requests/changes';
import type { About } from '@/core/requests/useReread';
import { type StoredFetcherResult, useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';

import type { JobPost } from './jobPost';
import { fetchJobPost, getJobPostThing } from './jobPostApi';
import { addJobPostToStoreState } from './jobPostStore';

interface JobPostFetcherOptions {
  readonly jobPostSlug: string | null;
  /** Shows until the store has the post. */
  readonly initialJobPost?: JobPost | null;
  /** For who shows the post beside something else, and reads it at no other moment. */
  readonly about?: About;
}

/** A job post: as the store knows it at once, then afresh. */
export function useJobPostFetcher({
  jobPostSlug,
  initialJobPost,
  about,
}: JobPostFetcherOptions): StoredFetcherResult<JobPost> {
  const { data, ...request } = useStoredFetcher({
    subject: jobPostSlug,
    about,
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
