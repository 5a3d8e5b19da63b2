import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { wait } from '@/core/wait';
import type { JobContract } from '@/domain/jobs/jobContract';
import {
  markJobContractViewedByApplicant,
  markJobContractViewedByClient,
} from '@/domain/jobs/jobContractChangesApi';
import { isJobApplicant } from '@/domain/jobs/jobContractRules';
import { updateJobContractsByIdStoreState } from '@/domain/jobs/jobContractStore';
import { isNotificationJobContract } from '@/domain/jobs/jobNotifications';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { fetchNotifications } from '@/member/news/useFetchNotifications';
import { useIsFocused } from '@/navigation/focus';

/** Who has more news than that has other ones among them. */
const MOST_NEWS = 10;
/** Until the service counts anew what the member has not seen. */
const COUNT_MS = 500;

/**
 * Tells the service that the viewer's side has seen how a contract stands now, and with it the news of that. Where the chat
 * opens in place of the contract, its messages count as news too.
 */
export function useMarkJobContractViewed(jobPost: JobPost, contract: JobContract, isChatOpen = false) {
  const apiClient = useApiClient();
  const session = useSession();
  const store = useStore();
  const isFocused = useIsFocused();
  const isClient = isJobClient(jobPost, session, { excludeAdmins: true });
  const isSide = isClient || isJobApplicant(contract, session);
  const { slug: profileSlug } = isClient ? jobPost.posterProfile : contract.applicantProfile;
  const { refreshCounts } = useNotificationContext(getViewerProfile(session)?.slug ?? null);
  const { info, recordActivityCheck } = useNotificationContext(profileSlug);
  const { id: contractId, version: expectedVersion, status } = contract;
  const news = isClient ? contract.dateApplicantLastActivity : contract.dateClientLastActivity;

  const checkNotifications = async () => {
    if (!recordActivityCheck || info?.unseenNotificationCount === 0) return;
    const latest = await fetchNotifications(apiClient, { profileSlug, offset: 0, limit: MOST_NEWS });
    const checkedAt = info?.dateCheckedActivity ?? 0;
    const unseen = latest.filter(({ dateCreated }) => dateCreated > checkedAt);
    // A check covers all news: the member still has to find those about anything else.
    const areAboutContract = unseen.every(
      ({ contentData, contentId }) => isNotificationJobContract(contentData) && contentId === contractId,
    );
    if (unseen.length && areAboutContract) await recordActivityCheck();
  };
  const noteInStore = useEffectEvent(() =>
    store.setState((state) => {
      const stored = getOwn(state.jobContractsById, contractId);
      const now = Date.now();
      const viewed = isClient ? { dateClientLastViewed: now } : { dateApplicantLastViewed: now };
      return stored ? updateJobContractsByIdStoreState(state, [{ ...stored, ...viewed }]) : null;
    }),
  );

  const wasAwayRef = useRef(false);
  const mark = useEffectEvent(async () => {
    const wasAway = wasAwayRef.current;
    wasAwayRef.current = false;
    const markViewed = isClient ? markJobContractViewedByClient : markJobContractViewedByApplicant;
    try {
      await markViewed(apiClient, { contractId, expectedVersion });
      if (wasAway) noteInStore(); // they may have been reading the messages about it
      await wait(COUNT_MS);
      await checkNotifications();
      if (refreshCounts) await refreshCounts();
    } catch (error) {
      console.log('Unable to mark as viewed', error);
    }
  });

  const isMeant = isFocused && status !== 'draft' && isSide;
  useEffect(() => {
    if (isMeant) void mark();
  }, [isMeant, isChatOpen, contractId, expectedVersion, status, news]);
  // What is new stays marked while the member reads it.
  useEffect(() => {
    if (!isMeant) return undefined;
    return () => {
      wasAwayRef.current = true;
      noteInStore();
    };
  }, [isMeant, isChatOpen]);
}
