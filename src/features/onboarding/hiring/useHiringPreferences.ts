import { useApiClient } from '@/core/AppContext';
import { readSettled } from '@/core/requests/changes';
import { sendWish } from '@/core/requests/sendWish';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { ACCOUNTS } from '@/core/session/accountChanges';
import type { LoggedInSession } from '@/core/session/session';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { HiringPreferences } from '@/domain/profile/profile';
import { fetchHiringPreferences, updateHiringPreferences } from '@/domain/profile/workPreferencesApi';
import { type FieldRules, getFieldChanges } from '@/ui/controls/fieldRules';

type Answers = Partial<HiringPreferences>;

const doesHire = { when: ({ hiringFrequency }: HiringPreferences) => hiringFrequency !== 'never' };

const hiringFields: FieldRules<HiringPreferences> = {
  creativeTypes: { ...doesHire, empty: [] },
  typicalBudget: doesHire,
  currencyCode: doesHire,
  nextProjectTimeframe: doesHire,
};

declare module '@/core/store/storeState' {
  interface StoreState {
    /** What the service has. */
    readonly hiringPreferencesBySlug?: KeyedRecord<HiringPreferences> | null;
    /** What the member has answered since and the service does not have yet; each question is a screen of its own. */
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
  profile: { id, slug },
  detail,
}: Pick<LoggedInSession, 'profile' | 'detail'>) {
  const apiClient = useApiClient();
  const store = useStore();
  const thing = `${ACCOUNTS}/${id}/hiring`;
  const answers = useStoreStateSelector((state) => getOwn(state.hiringAnswersBySlug, slug));
  const read = async () => (await fetchHiringPreferences(apiClient, { slug })) ?? NO_PREFERENCES;
  const { data } = useStoredFetcher({
    subject: slug,
    read: (state) => getOwn(state.hiringPreferencesBySlug, slug),
    load: async () => {
      const stored = await readSettled(thing, read);
      return (state) => showStored(state, slug, stored);
    },
  });

  /** The service takes all fields at once: what the member was not asked again stays as it is by then. */
  async function send() {
    const stored = await read();
    const latest = getOwn(store.getState().hiringAnswersBySlug, slug) ?? {};
    const sent = { ...stored, ...getFieldChanges(hiringFields, stored, latest) };
    await updateHiringPreferences(apiClient, { slug, ...sent });
    store.setState((state) => showStored(state, slug, sent));
  }

  function save(answer: Answers) {
    store.setState((state) =>
      showAnswers(state, slug, { ...getOwn(state.hiringAnswersBySlug, slug), ...answer }),
    );
    const forget = () => store.setState((state) => showAnswers(state, slug, {}));
    void sendWish(thing, {
      send,
      onSent: forget,
      onRefused: (error) => {
        forget();
        console.log('Error updating hiring preferences', error);
      },
    });
  }

  return { preferences: { ...(data ?? detail.hiringPreferences ?? NO_PREFERENCES), ...answers }, save };
}

const showStored = ({ hiringPreferencesBySlug }: StoreState, slug: string, stored: HiringPreferences) => ({
  hiringPreferencesBySlug: { ...hiringPreferencesBySlug, [slug]: stored },
});

const showAnswers = ({ hiringAnswersBySlug }: StoreState, slug: string, answers: Answers) => ({
  hiringAnswersBySlug: { ...hiringAnswersBySlug, [slug]: answers },
});
