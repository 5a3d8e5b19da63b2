import type { RequestState } from '@/core/requests/useRequestReducer';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';

import type { WorkPreferenceSettings } from '../workPreferences';
import { fetchProfileWorkSettings } from '../workPreferencesApi';
import { addWorkPreferencesToStoreState } from '../workPreferencesStore';

/** What a member is open to; without a slug nothing is asked for. */
export function useWorkPrefsFetcher(profileSlug: string | null): {
  readonly req: RequestState<WorkPreferenceSettings>;
  readonly refresh: () => Promise<void>;
} {
  const { refresh, ...req } = useStoredFetcher({
    subject: profileSlug,
    revalidate: useIsNewVisit(),
    read: ({ workPreferencesBySlug }, slug) => getOwn(workPreferencesBySlug, slug),
    async load(apiClient, slug) {
      const settings = await fetchProfileWorkSettings(apiClient, { slug });
      return (state) => addWorkPreferencesToStoreState(state, slug, settings);
    },
  });
  return { req, refresh };
}
