import type { RequestState } from '@/core/requests/useRequestReducer';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';
import { fetchProfileWorkSettings } from '@/domain/profile/workPreferencesApi';
import { addWorkPreferencesToStoreState } from '@/domain/profile/workPreferencesStore';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { usePageRefresh } from '@/navigation/usePageRefresh';

/** What a member is open to; without a slug nothing is asked for. */
export function useWorkPrefsFetcher(profileSlug: string | null): {
  readonly req: RequestState<WorkPreferenceSettings>;
  readonly refresh: () => Promise<void>;
} {
  const store = useStore();
  const { refresh, ...req } = useStoredFetcher({
    subject: profileSlug,
    revalidate: useIsNewVisit(),
    read: ({ workPreferencesBySlug }, slug) => getOwn(workPreferencesBySlug, slug),
    async load(apiClient, slug) {
      const knownDetail = getOwn(store.getState().profilesBySlug, slug)?.detail; // the page around it has just loaded it
      const settings = await fetchProfileWorkSettings(apiClient, { slug, knownDetail });
      return (state) => addWorkPreferencesToStoreState(state, slug, settings);
    },
  });
  usePageRefresh(refresh);
  return { req, refresh };
}
