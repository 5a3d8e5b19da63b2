import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { type Store, useStore, useStoreStateSelector } from '@/core/store/store';
import type { HiringPreferences } from '@/features/profile/profile';
import { fetchHiringPreferences, updateHiringPreferences } from '@/features/profile/workPreferencesApi';

type Answers = Partial<HiringPreferences>;

declare module '@/core/store/storeState' {
  interface StoreState {
    /** What the service has. */
    readonly hiringPreferencesBySlug?: KeyedRecord<HiringPreferences> | null;
    /** What the member has answered since; each question is a screen of its own. */
    readonly hiringAnswersBySlug?: KeyedRecord<Answers> | null;
  }
}

const NO_PREFERENCES: HiringPreferences = {
  hiringFrequency: null,
  creativeTypes: [],
  typicalBudget: null,
  currencyCode: null,
  nextProjectTimeframe: null,
};

/** What a profile has said about hiring, and the action that adds an answer. An answer counts at once. */
export function useHiringPreferences({
  profile: { slug },
  detail,
}: Pick<LoggedInSession, 'profile' | 'detail'>) {
  const apiClient = useApiClient();
  const store = useStore();
  const answers = useStoreStateSelector((state) => getOwn(state.hiringAnswersBySlug, slug));
  const { data } = useStoredFetcher({
    subject: slug,
    read: (state) => getOwn(state.hiringPreferencesBySlug, slug),
    load: async () => {
      const stored = (await fetchHiringPreferences(apiClient, { slug })) ?? NO_PREFERENCES;
      return ({ hiringPreferencesBySlug }) => ({
        hiringPreferencesBySlug: { ...hiringPreferencesBySlug, [slug]: stored },
      });
    },
  });

  function save(answer: Answers) {
    store.setState(({ hiringAnswersBySlug }) => ({
      hiringAnswersBySlug: {
        ...hiringAnswersBySlug,
        [slug]: { ...getOwn(hiringAnswersBySlug, slug), ...answer },
      },
    }));
    void sendWish(`hiring-preferences/${slug}`, {
      send: () => sendAnswers(apiClient, store, slug),
      onRefused: (error) => console.log('Error updating hiring preferences', error),
    });
  }

  return { preferences: { ...(data ?? detail.hiringPreferences ?? NO_PREFERENCES), ...answers }, save };
}

/** The service takes all fields at once: what the member was not asked again has to stay. */
async function sendAnswers(apiClient: ApiClient, store: Store, slug: string) {
  const stored =
    getOwn(store.getState().hiringPreferencesBySlug, slug) ??
    (await fetchHiringPreferences(apiClient, { slug })) ??
    NO_PREFERENCES;
  const answers = getOwn(store.getState().hiringAnswersBySlug, slug);
  const preferences = { ...stored, ...answers };
  return updateHiringPreferences(apiClient, {
    slug,
    hiringFrequency: preferences.hiringFrequency,
    creativeTypes: preferences.creativeTypes,
    typicalBudget: preferences.typicalBudget,
    currencyCode: preferences.currencyCode,
    nextProjectTimeframe: preferences.nextProjectTimeframe,
  });
}
