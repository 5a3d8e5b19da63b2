import { removeFalsyValues } from '@/core/lists';
import type { JobContractClientStatus, JobContractModerationStatus } from '@/core/vocabulary/enums';
import type { RouteRecord } from '@/navigation/routeNames';

interface JobContractRouteParams {
  readonly jobPostSlug: string;
  /** Null leads the client to the list of all who applied. */
  readonly contractId: number | null;
  readonly tab?: string | null;
  readonly refreshKey?: string | number | null;
  /** The filters of the list that the member comes from. */
  readonly clientStatus?: JobContractClientStatus | 'all' | null;
  readonly moderationStatus?: JobContractModerationStatus | null;
  readonly status?: string | null;
}

export function getJobContractRoute(params: JobContractRouteParams): RouteRecord {
  const { jobPostSlug, contractId, refreshKey, clientStatus, moderationStatus, status, tab } = params;
  const given = removeFalsyValues({
    refreshKey,
    clientStatus,
    moderationStatus,
    clientContractStatus: status,
    tab,
  });
  return { routeName: 'job-contract-detail', params: { jobPostSlug, contractId, ...given } };
}
