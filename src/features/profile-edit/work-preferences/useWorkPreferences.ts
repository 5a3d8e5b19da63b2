import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getChanges } from '@/core/requests/getChanges';
import { useFetcher } from '@/core/requests/useFetcher';
import { useAccountChange } from '@/core/session/accountChanges';
import type { LoggedInSession } from '@/core/session/session';
import { dropUnsent } from '@/core/storage/unsent';
import { useStore } from '@/core/store/store';
import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';
import { fetchProfileWorkSettings, updateWorkPreferenceSettings } from '@/domain/profile/workPreferencesApi';
import { addWorkPreferencesToStoreState } from '@/domain/profile/workPreferencesStore';
import { keepChanges, restoreChanges } from '@/ui/controls/unsentChanges';

import { getStartingWorkPreferences } from './workPreferencesPrompt';

type Changes = Partial<WorkPreferenceSettings>;

/** An amount says nothing without its currency, or what it is paid for. */
const RATE = [['rateType', 'rate', 'currencyCode']] as const;

/**
 * The work that a profile is open to, to edit. Only what the member touches counts as changed; it stays on the device until
 * it is saved, on top of what the service has by then.
 */
export function useWorkPreferences(account: Pick<LoggedInSession, 'profile' | 'detail'>) {
  const { slug } = account.profile;
  const unsentAs = `work-preferences/${slug}`;
  const apiClient = useApiClient();
  const store = useStore();
  const changeAccount = useAccountChange(account);
  const { req, refresh } = useFetcher(fetchProfileWorkSettings, { slug });
  const [start, setStart] = useState(() => getStartingWorkPreferences(account));
  const [changes, setChanges] = useState(() => readChanges(unsentAs, start));
  const [sent, setSent] = useState<Changes>({});
  const [isTouched, setIsTouched] = useState(false);
  // What comes late is shown, but takes no field away from under the member's fingers.
  if (req.data && req.data !== start && !isTouched) {
    setStart(req.data);
    setChanges(readChanges(unsentAs, req.data));
  }

  function edit(settings: WorkPreferenceSettings) {
    // Who comes back after a save and changes their mind may want what was there before.
    const sentNames = Object.keys(sent) as (keyof Changes)[];
    const again: Changes = Object.fromEntries(sentNames.map((name) => [name, settings[name]]));
    const changed = { ...again, ...getChanges(start, settings, RATE) };
    setIsTouched(true);
    setChanges(changed);
    keepChanges(unsentAs, toAnswers(start), toAnswers(settings));
  }

  /** The service takes all of it together: what can't be read is not written over. */
  const save = (correct?: (settings: WorkPreferenceSettings) => WorkPreferenceSettings) => {
    setSent({ ...sent, ...changes });
    return changeAccount(async () => {
      const stored = await fetchProfileWorkSettings(apiClient, { slug });
      const latest = { ...stored, ...changes };
      const settings = correct?.(latest) ?? latest;
      const results = await updateWorkPreferenceSettings(apiClient, { slug, settings });
      if (!results.every(Boolean)) throw new Error('There was a problem saving your preferences.');
      dropUnsent(unsentAs);
      store.setState((state) => addWorkPreferencesToStoreState(state, slug, settings));
      const { paidProjects, unpaidCollaborations } = settings;
      return { detail: { paidProjects, unpaidCollaborations } };
    });
  };

  return {
    req: { ...req, refresh },
    unsentAs,
    hasChanges: Object.keys(changes).length > 0,
    settings: { ...start, ...changes },
    /** Other settings to start from need another editor. */
    editorKey: start === req.data ? 'stored' : 'first',
    edit,
    save,
  };
}

const toAnswers = ({ rateType, rate, currencyCode, ...others }: WorkPreferenceSettings) => ({
  ...others,
  rate: { rateType, rate, currencyCode },
});

/** What an earlier visit left unsaved, as far as nobody has changed it elsewhere since. */
function readChanges(unsentAs: string, stored: WorkPreferenceSettings): Changes {
  const { rate, ...others } = restoreChanges(unsentAs, toAnswers(stored)) as ReturnType<typeof toAnswers>;
  return getChanges(stored, { ...others, ...rate }, RATE);
}
