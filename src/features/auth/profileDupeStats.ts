import type { ApiClient } from '@/core/api/ApiClient';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import type { Store } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';
import { PendingLevel } from '@/core/vocabulary/enums';
import { fetchProfileDupes } from '@/domain/profile/profileApi';
import {
  canProfileDupeBeMergedByUser,
  shouldProfileDupeBeShownDuringSignup,
} from '@/domain/profile/profileDupes';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly profileDupeStats?: KeyedRecord<ProfileDupeStats> | null;
  }
}

/** How many profiles may be second ones of the same member. */
type ProfileDupeStats = Awaited<ReturnType<typeof countDupes>>;

/** Counts them, and remembers the counts. Never fails: a count that can't be had is none. */
export async function fetchProfileDupeStats(
  apiClient: ApiClient,
  store: Store,
  { slug, allowCached }: { readonly slug: string; readonly allowCached: boolean },
): Promise<ProfileDupeStats> {
  const known = getOwn(store.getState().profileDupeStats, slug);
  if (allowCached && known) return known;

  const stats = await countDupes(apiClient, slug);
  store.setState(({ profileDupeStats }) => ({
    profileDupeStats: { ...profileDupeStats, [slug]: stats },
  }));
  return stats;
}

async function countDupes(apiClient: ApiClient, slug: string) {
  const dupes = await fetchProfileDupes(apiClient, { slug }).catch((error: unknown) => {
    reportError(error);
    return [];
  });
  const mergeable = dupes.filter(
    (dupe) => canProfileDupeBeMergedByUser(dupe) && shouldProfileDupeBeShownDuringSignup(dupe),
  );
  return {
    dupeReportTotalCount: dupes.length,
    mergeableDupeReportTotalCount: mergeable.length,
    mergeableDupeReportClaimedCount: mergeable.filter(({ profile }) => profile.securityLevel >= PendingLevel)
      .length,
  };
}
