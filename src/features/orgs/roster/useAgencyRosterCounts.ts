import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { StatusCounts } from '@/features/profile/agencyRoster';

import { fetchAgencyRosterCounts } from './agencyRosterApi';

export const EMPTY_COUNTS: StatusCounts = { verified: 0, unverified: 0, rejected: 0 };

interface CountsOfAgency {
  readonly agencySlug: string | null;
  readonly counts: StatusCounts | null;
}

/** How many stand on an agency's roster, by review status. Without an agency there is nothing to count. */
export function useAgencyRosterCounts({
  agencySlug,
  revalidate,
}: {
  readonly agencySlug: string | null;
  readonly revalidate: boolean;
}): { readonly counts: StatusCounts | null; readonly refresh: () => Promise<void> } {
  const apiClient = useApiClient();
  const store = useStore();
  const getStored = () => (agencySlug ? getOwn(store.getState().rosterCountsByAgencySlug, agencySlug) : null);
  const [known, setKnown] = useState<CountsOfAgency>(() => ({ agencySlug, counts: getStored() ?? null }));
  const inFlightRef = useRef<string | null>(null);
  // Between two agencies, the counts of the first say nothing about the second.
  const counts = known.agencySlug === agencySlug ? known.counts : (getStored() ?? null);

  const refresh = async () => {
    if (!agencySlug || inFlightRef.current === agencySlug) return;
    inFlightRef.current = agencySlug;
    const fetched = await fetchCounts(apiClient, agencySlug);
    if (inFlightRef.current !== agencySlug) return;

    inFlightRef.current = null;
    setKnown({ agencySlug, counts: fetched ?? EMPTY_COUNTS });
    if (fetched) store.setState((state) => storeCounts(state, agencySlug, fetched));
  };

  useEffect(() => {
    if (!counts || revalidate) void refresh();
    // `refresh` is new on every drawing: only another agency starts a request.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [agencySlug]);

  return { counts, refresh };
}

/** Null when the service doesn't answer. */
async function fetchCounts(apiClient: ApiClient, slug: string): Promise<StatusCounts | null> {
  const record = await fetchAgencyRosterCounts(apiClient, { slug }).catch(() => null);
  return (
    record && {
      verified: record.verified || 0,
      unverified: record.unverified || 0,
      rejected: record.rejected || 0,
    }
  );
}

function storeCounts(state: StoreState, agencySlug: string, counts: StatusCounts): Partial<StoreState> {
  const rosterCountsByAgencySlug = copyKeyedRecord(state.rosterCountsByAgencySlug);
  rosterCountsByAgencySlug[agencySlug] = counts;
  return { rosterCountsByAgencySlug };
}
