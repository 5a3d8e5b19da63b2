import type { ApiClient } from '@/core/api/ApiClient';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { createJobPost } from '@/domain/jobs/jobPostApi';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';

const MOST_DRAFTS = 20;

/** A draft that says no more than what is sought. */
export async function findBegunJobPost(
  apiClient: ApiClient,
  { posterProfileSlug, specialtyName }: Parameters<typeof createJobPost>[1],
): Promise<JobPost | undefined> {
  const { data: drafts } = await fetchPostedJobPosts(apiClient, {
    forProfileSlug: posterProfileSlug,
    statuses: 'draft',
    includeManagedRepPosts: false,
    includeContractCounts: false,
    offset: 0,
    limit: MOST_DRAFTS,
  });
  return drafts.find((post) => post.specialtyName === specialtyName && !post.jobType);
}
