import type { ApiClient } from '@/core/api/ApiClient';
import type { JobPost } from '@/features/jobs/jobPost';
import { createJobPost } from '@/features/jobs/jobPostApi';
import { fetchPostedJobPosts } from '@/features/jobs/jobPostListApi';

const MOST_DRAFTS = 20;

/** After a first try whose answer was lost, the draft that it made: it says no more than what is sought. */
export async function findOrCreateJobPost(
  apiClient: ApiClient,
  start: Parameters<typeof createJobPost>[1],
): Promise<JobPost> {
  const { data: drafts } = await fetchPostedJobPosts(apiClient, {
    forProfileSlug: start.posterProfileSlug,
    statuses: 'draft',
    includeManagedRepPosts: false,
    includeContractCounts: false,
    offset: 0,
    limit: MOST_DRAFTS,
  });
  const begun = drafts.find((post) => post.specialtyName === start.specialtyName && !post.jobType);
  return begun ?? createJobPost(apiClient, start);
}
