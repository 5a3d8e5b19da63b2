import { useEffect } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { sortProfileModelDigitals } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/features/profile/profile';
import { fetchProfileModelDigitals } from '@/features/profile/profileApi';

type Digitals = readonly ProfileModelDigital[];

/** The digitals of a model, in the order of a model card. They are fetched once and kept. */
export function useProfileModelDigitalsFetcher({ profileSlug }: { readonly profileSlug: string | null }): {
  readonly req: RequestState<Digitals>;
} {
  const apiClient = useApiClient();
  const store = useStore();
  const [req, actions] = useRequestReducer<Digitals>();
  const known = useStoreStateSelector((state) => getKnownDigitals(state, profileSlug));
  const missingSlug = known ? null : profileSlug;

  useEffect(() => {
    if (!missingSlug) return undefined;
    let isCurrent = true;
    actions.reset();
    actions.start();
    fetchProfileModelDigitals(apiClient, { profileSlug: missingSlug }).then(
      (digitals) => {
        if (isCurrent) actions.success();
        store.setState(({ profileModelDigitalsBySlug }) => ({
          profileModelDigitalsBySlug: { ...profileModelDigitalsBySlug, [missingSlug]: digitals },
        }));
      },
      (error: unknown) => {
        if (isCurrent) actions.fail(normalizeError(error));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [apiClient, store, actions, missingSlug]);

  return { req: { ...req, data: known ? sortProfileModelDigitals(known) : null } };
}

/** An empty list is an answer too: such a profile is not asked again. */
function getKnownDigitals(state: StoreState, profileSlug: string | null): Digitals | null {
  if (!profileSlug) return null;
  return (
    getOwn(state.profilesBySlug, profileSlug)?.detail?.digitals ??
    getOwn(state.profileModelDigitalsBySlug, profileSlug) ??
    null
  );
}
