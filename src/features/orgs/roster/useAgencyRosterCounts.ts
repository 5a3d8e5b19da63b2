import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import { fetchAgencyRosterCounts, getRosterThing } from '@/domain/profile/agencyRosterApi';
import type { StatusCounts } from '@/features/profile/agencyRoster';

const EMPTY_COUNTS: StatusCounts = { verified: 0, unverified: 0, rejected: 0 };

interface RosterCountsOptions {
  readonly agencySlug: string | null;
  readonly revalidate: boolean;
}

/** How many stand on an agency's roster, by review status. Without an agency there is nothing to count. */
export function useAgencyRosterCounts({ agencySlug, revalidate }: RosterCountsOptions): {
  readonly counts: StatusCounts | null;
  /** Nobody knows the counts: the zeros are for want of an answer. */
  readonly areUnknown: boolean;
  readonly refresh: () => Promise<void>;
} {
  const { data, error, refresh } = useStoredFetcher({
    subject: agencySlug,
    revalidate,
    about: agencySlug && getRosterThing(agencySlug),
    read: ({ rosterCountsByAgencySlug }, slug) => getOwn(rosterCountsByAgencySlug, slug),
    isEqual: Object.is, // equal counts that come anew hold what the member did since the last ones
    async load(apiClient, slug) {
      const { verified, unverified, rejected } = await fetchAgencyRosterCounts(apiClient, { slug });
      return (state) => {
        const rosterCountsByAgencySlug = copyKeyedRecord(state.rosterCountsByAgencySlug);
        rosterCountsByAgencySlug[slug] = {
          verified: verified || 0,
          unverified: unverified || 0,
          rejected: rejected || 0,
        };
        return { rosterCountsByAgencySlug };
      };
    },
  });
  return {
    counts: data ?? (error && EMPTY_COUNTS),
    areUnknown: data === null,
    refresh,
  };
}
