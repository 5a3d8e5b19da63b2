import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { AgencyCreativeProfile, ReviewStatus } from '@/domain/profile/agencyRosterApi';
import type { DiscoverFilters } from '@/features/discover/filters/discoverFilters';
import { getFinalSearchApiParams } from '@/features/discover/searchProfiles';

/** Everybody but those who are locked out. */
const SECURITY_LEVELS = '0,10,15,20,30';

interface RosterSearch {
  readonly agencySlug: string;
  readonly reviewStatus: ReviewStatus;
  readonly filters: DiscoverFilters;
  readonly offset: number;
  readonly limit: number;
}

/** Those on a roster who fit the filters, by name. */
export function searchCreativesForAgency(
  apiClient: ApiClient,
  { agencySlug, reviewStatus, filters, offset, limit }: RosterSearch,
): Promise<AgencyCreativeProfile[]> {
  const { specialtyName: specialtyNames, genre: workContentCategorySlugs, ...others } = filters;
  const { excludeSpecialtyNames: _editors, ...query } = getFinalSearchApiParams({
    ...others,
    specialtyNames,
    workContentCategorySlugs,
    offset,
    limit,
  });
  return apiClient.getRequiredRecords(
    apiPath`/v2/agency/${agencySlug}/search-profiles`,
    'agencyCreativeProfile',
    {
      ...query,
      agencyStatus: reviewStatus,
      securityLevels: SECURITY_LEVELS,
      sort: 'alphabetical',
    },
  );
}
