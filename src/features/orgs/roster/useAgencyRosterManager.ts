import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { isKnownSince, takeMoment } from '@/core/requests/changes';
import { sendOrRefresh } from '@/core/requests/refusals';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useLatestRef } from '@/core/useLatestRef';
import {
  addCreativeToAgency,
  type AgencyProfile,
  fetchCreativesForAgency,
  getRosterEntryThing,
  getRosterThing,
  rejectCreativeForAgency,
  removeCreativeFromAgency,
  type ReviewStatus,
  verifyCreativeForAgency,
} from '@/domain/profile/agencyRosterApi';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithEntry } from '@/domain/profile/profileCollections';
import { useProfileWithEntryListFetcher } from '@/domain/profile/useProfileListFetcher';
import { countDiscoverFilters, type DiscoverFilters } from '@/features/discover/filters/discoverFilters';
import type { StatusCounts } from '@/features/profile/agencyRoster';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';
import { useRefocused } from '@/navigation/focus';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { usePageRefresh } from '@/navigation/usePageRefresh';
import { useRouteParams } from '@/navigation/useRouteParams';

import { searchCreativesForAgency } from './searchCreativesForAgency';
import { useAgencyRosterCounts } from './useAgencyRosterCounts';
import { type FollowRosterList, useAgencyRosterStatusUpdates } from './useAgencyRosterStatusUpdates';

export type AgencyRosterItem = ProfileWithEntry<AgencyProfile>;

interface RosterOptions {
  readonly canEdit: boolean;
  /** With any of them set, the roster is searched. */
  readonly filters: DiscoverFilters;
  readonly reviewStatus: ReviewStatus;
  /** A new value loads the list and the counts afresh. */
  readonly refreshKey: string;
  readonly fetchLimit?: number;
  /** Asks the owner of the refresh key for a new one. */
  readonly forceRefresh: () => void;
}

/** An agency's talents of one review status, and what the agency can do about them. */
export function useAgencyRosterManager({ slug: agencySlug }: Pick<Profile, 'slug'>, options: RosterOptions) {
  const { canEdit, filters, reviewStatus, refreshKey, fetchLimit = 20, forceRefresh } = options;
  const apiClient = useApiClient();
  const [updates, setStatusUpdate, followList] = useAgencyRosterStatusUpdates({ agencySlug, refreshKey });
  const query = { agencySlug, canEdit, filters, reviewStatus, refreshKey, fetchLimit };
  const fetcher = useRosterFetcher(query, followList);
  const { counts, changeCounts, areUnknown, refreshCounts } = useShownCounts(
    canEdit ? agencySlug : null,
    `${refreshKey}/${reviewStatus}`,
  );
  useRosterRefresh(canEdit, () => {
    void fetcher.refresh();
    void refreshCounts();
  });
  const [actionsReq, submit] = useSubmitRequest();
  const [answeredSlugs] = useState(() => new Set<string>());

  /** Nothing changes on the screen before the service took it. */
  const change =
    (
      send: (client: ApiClient, entry: { agencySlug: string; creativeSlug: string }) => Promise<void>,
      status: 'verified' | 'rejected' | 'removed',
    ) =>
    async (creativeSlug: string) => {
      if (answeredSlugs.has(creativeSlug)) return; // a second tap, which would count twice
      answeredSlugs.add(creativeSlug);
      await submit(async () => {
        await sendOrRefresh(() => send(apiClient, { agencySlug, creativeSlug }), fetcher.refresh);
        setStatusUpdate(creativeSlug, status);
        changeCounts({ from: reviewStatus, to: status === 'removed' ? null : status });
      });
      answeredSlugs.delete(creativeSlug);
    };

  return {
    fetcher: {
      ...fetcher,
      req: {
        ...fetcher.req,
        data: fetcher.req.data && getShownItems(fetcher.req.data, updates, reviewStatus),
      },
    },
    counts,
    hasNobody: counts !== null && !areUnknown && counts.verified + counts.unverified === 0,
    addCreative: (creativeSlug: string) =>
      submit(async () => {
        await addCreativeToAgency(apiClient, { agencySlug, creativeSlug });
        forceRefresh();
      }),
    removeCreative: change(removeCreativeFromAgency, 'removed'),
    verifyCreative: change(verifyCreativeForAgency, 'verified'),
    rejectCreative: change(rejectCreativeForAgency, 'rejected'),
    actionsReq,
    error: actionsReq.error ?? fetcher.req.error,
  };
}

/** People name an agency, or leave it, at any time: it sees that by itself, and everybody when they pull the page down. */
function useRosterRefresh(canEdit: boolean, refresh: () => void) {
  const viewerId = getViewerProfile(useSession())?.id ?? null;
  const follow = () => {
    if (canEdit) refresh();
  };
  usePageRefresh(refresh);
  useRefocused(follow);
  useRefreshOnNews({ viewerId: canEdit ? viewerId : null, about: 'roster' }, follow);
}

interface RosterQuery extends Required<Omit<RosterOptions, 'forceRefresh'>> {
  readonly agencySlug: string;
}

function useRosterFetcher(query: RosterQuery, followList: FollowRosterList) {
  const { agencySlug, canEdit, filters, reviewStatus, refreshKey, fetchLimit } = query;
  const apiClient = useApiClient();
  // Back from another screen, a visitor finds the list as it was, unless they refresh the page.
  const isNewVisit = useIsNewVisit();
  const { refreshedAt } = useRouteParams();

  return useProfileWithEntryListFetcher<AgencyProfile>({
    name: 'agency-roster',
    owner: agencySlug,
    query: { reviewStatus, canEdit, filters },
    refreshKey,
    fetchLimit,
    about: getRosterThing(agencySlug),
    revalidate: canEdit || isNewVisit || Boolean(refreshedAt),
    async fetchPage({ offset, limit }) {
      const page = { agencySlug, reviewStatus, offset, limit };
      const readAt = takeMoment();
      const records =
        countDiscoverFilters(filters) > 0
          ? await searchCreativesForAgency(apiClient, { ...page, filters })
          : await fetchCreativesForAgency(apiClient, {
              ...page,
              includeRejected: reviewStatus === 'rejected',
            });
      const isLatest = (creativeSlug: string) =>
        isKnownSince(readAt, getRosterEntryThing({ agencySlug, creativeSlug }));
      followList(reviewStatus, records.map(({ creative }) => creative.slug).filter(isLatest));
      return {
        data: records.map(({ creative, agencyProfile }) => ({ profile: creative, entry: agencyProfile })),
      };
    },
  });
}

interface CountChange {
  readonly from: ReviewStatus;
  readonly to: ReviewStatus | null;
}

/** The service's counts with the member's own actions since then. */
function useShownCounts(agencySlug: string | null, loadKey: string) {
  const { counts, areUnknown, refresh } = useAgencyRosterCounts({ agencySlug, revalidate: true });
  const [changes, setChanges] = useState<{ base: StatusCounts | null; list: readonly CountChange[] }>({
    base: null,
    list: [],
  });
  const latestCountsRef = useLatestRef(counts); // an action may take longer than they do
  const lastKeyRef = useRef(loadKey);
  const follow = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (lastKeyRef.current !== loadKey) follow();
    lastKeyRef.current = loadKey;
  }, [loadKey]);

  const since = changes.base === counts ? changes.list : [];
  const add = (change: CountChange) => {
    const base = latestCountsRef.current;
    setChanges((previous) => ({
      base,
      list: previous.base === base ? [...previous.list, change] : [change],
    }));
  };
  return {
    counts: counts && applyChanges(counts, since),
    changeCounts: add,
    areUnknown,
    refreshCounts: refresh,
  };
}

function applyChanges(counts: StatusCounts, changes: readonly CountChange[]): StatusCounts {
  const get = (status: ReviewStatus) => {
    const gained = changes.filter(({ to }) => to === status).length;
    const lost = changes.filter(({ from }) => from === status).length;
    return Math.max(0, counts[status] + gained - lost);
  };
  return { verified: get('verified'), unverified: get('unverified'), rejected: get('rejected') };
}

/** An entry that the member moved shows only in the list that it moved to. */
function getShownItems(
  items: readonly AgencyRosterItem[],
  updates: { readonly [slug: string]: string },
  reviewStatus: ReviewStatus,
): readonly AgencyRosterItem[] {
  return items.filter(({ profile }) => (getOwn(updates, profile.slug) ?? reviewStatus) === reviewStatus);
}
