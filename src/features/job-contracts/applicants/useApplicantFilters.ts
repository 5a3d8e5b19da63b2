import { useEffect, useEffectEvent } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import {
  parseJobContractClientStatus,
  parseJobContractModerationStatus,
} from '@/domain/jobs/jobContractRules';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { type ApplicantListFilters, parseClientContractListStatus } from './applicantFilters';

/** What a client lists of the applications, as the route has it, and what changes it there. */
export function useApplicantFilters() {
  const params = useRouteParams();
  const router = useRouter();
  const isSupport = isSupportAdmin(useSession());
  const filters: Omit<ApplicantListFilters, 'refreshKey'> = {
    status: parseClientContractListStatus(params.clientContractStatus),
    tab: parseJobContractClientStatus(params.clientStatus),
    moderationStatus: isSupport ? parseJobContractModerationStatus(params.moderationStatus) : 'approved',
  };
  const refreshKey = params.refreshKey ? readText(params.refreshKey) : null;

  const onRefresh = () => router.replaceParams({ refreshKey: Date.now() });
  const startRefreshed = useEffectEvent(onRefresh);
  useEffect(() => {
    if (refreshKey === null) startRefreshed();
  }, [refreshKey]);

  return {
    ...filters,
    /** Null for a moment: each visit starts the list anew. */
    refreshKey,
    onRefresh,
    onChangeTab(clientStatus: ApplicantListFilters['tab']) {
      if (clientStatus === filters.tab) onRefresh();
      else router.replaceParams({ clientStatus });
    },
    onChangeStatus: (clientContractStatus: ApplicantListFilters['status']) =>
      router.replaceParams({ clientContractStatus }),
    onChangeModerationStatus: (moderationStatus: ApplicantListFilters['moderationStatus']) =>
      router.replaceParams({ moderationStatus }),
    onClear: () => router.replaceParams({ clientContractStatus: null, clientStatus: null }),
  };
}
