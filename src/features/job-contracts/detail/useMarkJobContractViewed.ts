import { useEffect, useEffectEvent } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { JobContract } from '@/features/jobs/jobContract';
import {
  markJobContractViewedByApplicant,
  markJobContractViewedByClient,
} from '@/features/jobs/jobContractChangesApi';
import { isJobApplicant } from '@/features/jobs/jobContractRules';
import type { JobPost } from '@/features/jobs/jobPost';
import { isJobClient } from '@/features/jobs/jobPostRules';
import { useNotificationContext } from '@/features/notifications/counts/NotificationProvider';
import { useIsFocused } from '@/navigation/focus';

/** Tells the service that the viewer's side has seen how a contract stands now. */
export function useMarkJobContractViewed(jobPost: JobPost, contract: JobContract) {
  const apiClient = useApiClient();
  const session = useSession();
  const isFocused = useIsFocused();
  const { refreshCounts } = useNotificationContext(getViewerProfile(session)?.slug ?? null);
  const isApplicant = isJobApplicant(contract, session);
  const isClient = isJobClient(jobPost, session, { excludeAdmins: true });
  const { id: contractId, version: expectedVersion, status } = contract;
  const news = isApplicant ? contract.dateClientLastActivity : contract.dateApplicantLastActivity;

  const mark = useEffectEvent(async () => {
    const markViewed = isClient ? markJobContractViewedByClient : markJobContractViewedByApplicant;
    try {
      await markViewed(apiClient, { contractId, expectedVersion });
      await refreshCounts?.();
    } catch (error) {
      console.log('Unable to mark as viewed', error);
    }
  });
  const isMeant = isFocused && status !== 'draft' && (isClient || isApplicant);
  useEffect(() => {
    if (isMeant) void mark();
  }, [isMeant, contractId, expectedVersion, status, news]);
}
