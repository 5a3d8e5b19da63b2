import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { Work } from '@/domain/works/work';

const SHOWN_WORK_COUNT = 15;

interface OrgAndRep {
  readonly orgSlug: string;
  /** The member who represents the organisation. */
  readonly creativeSlug: string;
}

export interface PublicWorksToAdd {
  readonly count: number;
  /** The first few of them. */
  readonly works: readonly Work[];
}

/** The photos of a rep that their organisation may show as well. */
export async function fetchPublicWorksToAdd(
  apiClient: ApiClient,
  { orgSlug, creativeSlug }: OrgAndRep,
): Promise<PublicWorksToAdd> {
  const [answer, works] = await Promise.all([
    apiClient.getRecord<{ readonly count: number }>(
      apiPath`/v2/organizations/${orgSlug}/public-work-count-to-add`,
      'count',
      { creativeSlug },
    ),
    apiClient.getRequiredRecords<Work>(apiPath`/v2/organizations/${orgSlug}/public-works-to-add`, 'work', {
      creativeSlug,
      limit: SHOWN_WORK_COUNT,
    }),
  ]);
  return { count: answer?.count ?? 0, works };
}

/** Credits the organisation on all of them. */
export async function copyPublicWorkToOrgProfile(
  apiClient: ApiClient,
  { orgSlug, creativeSlug }: OrgAndRep,
): Promise<void> {
  await apiClient.post(apiPath`/v2/organizations/${orgSlug}/add-rep-portfolio-works`, { creativeSlug });
}
