import { useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { type FetcherResult, useFetcher } from '@/core/requests/useFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';
import { useRouter } from '@/navigation/router';

import type { WorkPreferenceSettings } from '../workPreferences';
import { fetchProfileWorkSettings } from '../workPreferencesApi';

interface Wanted {
  readonly profileSlug: string | null;
  readonly revalidate: boolean;
  readonly store: Store;
}

/** What a member is open to; without a slug nothing is asked for. */
export function useWorkPrefsFetcher(
  profileSlug: string | null,
): FetcherResult<WorkPreferenceSettings | null> {
  const store = useStore();
  const { getLastNavigationType, isBackInApp } = useRouter();
  // Back from another screen, the member finds the page as it was.
  const [revalidate] = useState(() => getLastNavigationType() !== 'pop' && isBackInApp());
  return useFetcher(
    fetchWorkPrefs,
    { profileSlug, revalidate, store },
    { initialData: getStored(store, profileSlug) },
  );
}

async function fetchWorkPrefs(apiClient: ApiClient, { profileSlug: slug, revalidate, store }: Wanted) {
  if (slug === null) return null;
  const stored = getStored(store, slug);
  if (stored && !revalidate) return stored;

  const settings = await fetchProfileWorkSettings(apiClient, { slug });
  store.setState(({ workPreferencesBySlug }) => ({
    workPreferencesBySlug: { ...workPreferencesBySlug, [slug]: settings },
  }));
  return settings;
}

function getStored(store: Store, slug: string | null): WorkPreferenceSettings | null {
  return slug === null ? null : (getOwn(store.getState().workPreferencesBySlug, slug) ?? null);
}
