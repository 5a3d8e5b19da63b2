import { useState } from 'react';

import { isLoggedIn, type Session } from '@/core/session/session';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { SubmittedLevel } from '@/core/vocabulary/enums';
import { shouldShowConnectionFinder } from '@/features/network/contacts/shouldShowConnectionFinder';
import { shouldShowWorkPreferencesPrompt } from '@/features/profile-edit/work-preferences/workPreferencesPrompt';

/** Whether the connection finder shows: null until its banner has found out. */
export function useConnectionFinderState(session: Session) {
  const store = useStore();
  const [isShown, setIsShown] = useState(() => getFirstState(session, store.getState()));

  return {
    isShown,
    decide: (shown: boolean) => {
      setIsShown(shown);
      store.setState(() => ({ showingConnectionFinder: shown }));
    },
  };
}

export function getFirstState(
  session: Session,
  { showingConnectionFinder }: Pick<StoreState, 'showingConnectionFinder'>,
): boolean | null {
  if (shouldShowWorkPreferencesPrompt(session)) return false;
  if (typeof showingConnectionFinder === 'boolean') return showingConnectionFinder;
  const mayAsk = isLoggedIn(session) && session.profile.securityLevel >= SubmittedLevel;
  return mayAsk && shouldShowConnectionFinder(session) ? null : false;
}
