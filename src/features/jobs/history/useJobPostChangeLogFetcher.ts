import { type StoredFetcherResult, useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { JobPostChangeLog } from '@/domain/jobs/jobPost';
import { fetchJobPostChangeLogs, getListedJobPostThing } from '@/domain/jobs/jobPostApi';

/** What was changed in a job post, the oldest change first. */
export function useJobPostChangeLogFetcher({
  jobPostSlug,
}: {
  readonly jobPostSlug: string | null;
}): StoredFetcherResult<readonly JobPostChangeLog[]> {
  return useStoredFetcher<readonly JobPostChangeLog[]>({
    subject: jobPostSlug,
    about: jobPostSlug && getListedJobPostThing(jobPostSlug),
    read: ({ jobPostChangeLogsBySlug }, slug) => getOwn(jobPostChangeLogsBySlug, slug),
    async load(apiClient, slug) {
      const changeLogs = (await fetchJobPostChangeLogs(apiClient, { jobPostSlug: slug })) ?? [];
      return ({ jobPostChangeLogsBySlug: stored }) => ({
        jobPostChangeLogsBySlug: { ...copyKeyedRecord(stored), [slug]: changeLogs },
      });
    },
  });
}
