import type { ApiClient } from '@/core/api/ApiClient';
import { removeOnce } from '@/core/requests/refusals';
import { deleteJobPost, fetchJobPost } from '@/domain/jobs/jobPostApi';

/** Deletes a post that was never published. One that was deleted before is as good. */
export const deleteJobDraft = (apiClient: ApiClient, jobPostSlug: string): Promise<void> =>
  removeOnce(
    () => deleteJobPost(apiClient, { jobPostSlug }),
    () => fetchJobPost(apiClient, { jobPostSlug }),
  );
