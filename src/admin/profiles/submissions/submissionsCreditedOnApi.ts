import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { ProfileSlug } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';

interface CreditedOnPage extends ProfileSlug {
  /** The last submission of the page before. */
  readonly beforeId?: number;
  readonly limit: number;
}

/** The submissions that credit the profile, whoever made them. */
export function fetchSubmissionsCreditedOn(apiClient: ApiClient, { slug, ...query }: CreditedOnPage) {
  const path = apiPath`/v2/admin/profiles/${slug}/submissions-credited-on`;
  return apiClient.getRequiredRecords<Submission>(path, 'submission', query);
}
