import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';

import {
  fetchOrgSubmissionRevenue,
  fetchOrgSubmissionStatusCounts,
  fetchOrgTotalSubmissionRevenue,
} from './adminModeProfileApi';
import type { AdminModeOrgProfileInfo } from './adminModeProfileInfo';
import {
  type InspectionOptions,
  useAdminModeProfileInfoDetailFetcher,
} from './useAdminModeProfileInfoDetailFetcher';

/**
 * What staff see of an organisation, with what it received. `loading` and `error` speak of these figures, until there is
 * anything else to show.
 */
export function useAdminModeOrgProfileInfoDetailFetcher(
  org: Pick<Profile, 'slug' | 'profileType'>,
  options: InspectionOptions,
) {
  const enabled = isStaffAdmin(useLoggedInSession());
  const info = useAdminModeProfileInfoDetailFetcher(org, options);
  const { req, refresh: refreshStats } = useFetcher(fetchOrgStats, { slug: org.slug }, { enabled });

  const orgStats = req.data?.slug === org.slug ? req.data.stats : null;
  const adminInfo: AdminModeOrgProfileInfo | null = info.adminInfo && { ...info.adminInfo, orgStats };

  const refresh = async () => {
    await refreshStats();
    void info.refresh();
  };
  const error = req.error ?? (adminInfo ? null : info.error);
  return { adminInfo, loading: req.loading, error, refresh };
}

async function fetchOrgStats(apiClient: ApiClient, { slug }: ProfileSlug) {
  const now = new Date();
  const startDate = new Date(now.getFullYear(), now.getMonth(), 1).getTime();
  const month = { slug, startDate, endDate: now.getTime() };
  const [mtdStatusCounts, mtdSubmissionRevenue, totalSubmissionRevenue] = await Promise.all([
    fetchOrgSubmissionStatusCounts(apiClient, month),
    fetchOrgSubmissionRevenue(apiClient, month),
    fetchOrgTotalSubmissionRevenue(apiClient, { slug }),
  ]);
  return { slug, stats: { mtdStatusCounts, mtdSubmissionRevenue, totalSubmissionRevenue } };
}
