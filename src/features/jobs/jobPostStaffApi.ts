import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { JobPost } from '@/domain/jobs/jobPost';
import { changeJobPost } from '@/domain/jobs/jobPostApi';

interface JobPostParams {
  readonly jobPostSlug: string;
}

/** The post with our team's note on it. */
export function fetchAdminJobPost(apiClient: ApiClient, { jobPostSlug }: JobPostParams): Promise<JobPost> {
  return apiClient.getRequiredRecord<JobPost>(apiPath`/v2/admin/job-posts/${jobPostSlug}`, 'jobPost');
}

interface Moderation extends JobPostParams {
  readonly changeLogNote: string | null;
  /** Whether the client hears of it. */
  readonly sendNotifications: boolean;
}

const moderate =
  (action: 'approve' | 'reject' | 'mark-under-review' | 'mark-restricted') =>
  async (apiClient: ApiClient, { jobPostSlug, changeLogNote, sendNotifications }: Moderation) => {
    const body = { changeLogNote, sendNotifications };
    const path = apiPath`/v2/admin/job-posts/${jobPostSlug}/${action}`;
    await changeJobPost(jobPostSlug, () => apiClient.post(path, body));
  };

export const approveJobPost = moderate('approve');
export const rejectJobPost = moderate('reject');
export const markJobPostUnderReview = moderate('mark-under-review');
export const markJobPostRestricted = moderate('mark-restricted');

export async function updateJobPostAdminNote(
  apiClient: ApiClient,
  { jobPostSlug, adminNote }: JobPostParams & { readonly adminNote: string | null },
): Promise<void> {
  await apiClient.post(apiPath`/v2/admin/job-posts/${jobPostSlug}/admin-note`, { adminNote });
}
