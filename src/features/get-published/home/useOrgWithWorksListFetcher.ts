import type { ApiQuery } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';

interface OrgWithWorksListOptions {
  /** `false` asks only when `refresh` is called. */
  readonly enabled: boolean;
  /** Names the list in the store. */
  readonly collectionId: string;
  readonly path: string;
  readonly params: ApiQuery;
  readonly limit: number;
  readonly refreshKey: string | null;
  readonly shuffleWorks?: boolean;
  readonly shuffleOrgs?: boolean;
}

/** Publishers, each with some of its works. */
export function useOrgWithWorksListFetcher(options: OrgWithWorksListOptions) {
  const { enabled, collectionId, path, params, limit, refreshKey, shuffleWorks, shuffleOrgs } = options;
  const apiClient = useApiClient();

  return useProfileWithWorksListFetcher({
    name: collectionId,
    owner: null,
    query: params,
    refreshKey,
    fetchLimit: limit,
    async fetchPage() {
      const data = await apiClient.getRequiredRecords<ProfileWithWork>(path, 'profileWithWork', params);
      return { data };
    },
    manualRefresh: !enabled,
    shuffleOrgs,
    shuffleWorks,
  });
}
