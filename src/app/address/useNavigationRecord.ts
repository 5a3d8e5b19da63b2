import { findFocusedRoute, type NavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { getHeldLink } from '@/app/start/nativeLinking';
import { afterPicture } from '@/core/afterPicture';
import { getViewerProfile } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { whenFirstScreenShown } from '@/core/start/firstScreen';
import { saveAppState } from '@/core/storage/savedAppState';
import { recordNavigationState } from '@/navigation/navigationHistory';
import { linkingRef, navigationRef } from '@/navigation/navigationRefs';
import { onAppState } from '@/platform/appState';
import { showPageAddress } from '@/platform/pageAddress';

import { getPageAddress } from './pageAddress';

const SAVE_DELAY_MS = 2000;

/** Keeps up with where the member is: for the way back, for the next start and for the browser's address bar. */
export function useNavigationRecord() {
  const unsavedRef = useRef<NavigationState>(undefined);
  const saveTimerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancelAddressRef = useRef<() => void>(undefined);
  const viewerSlug = getViewerProfile(useSessionOrNull())?.slug;
  const stopTimers = () => {
    clearTimeout(saveTimerRef.current);
    cancelAddressRef.current?.();
  };
  const save = () => {
    clearTimeout(saveTimerRef.current);
    const navState = unsavedRef.current;
    if (navState) void saveAppState({ navState, viewerSlug, heldLink: getHeldLink() });
    unsavedRef.current = undefined;
  };

  const saveInBackground = useEffectEvent(save);
  useEffect(() => {
    // In the background timers stand still, and the phone may end the app.
    const endAppState = onAppState((appState) => {
      if (appState !== 'active') saveInBackground();
    });
    return () => {
      endAppState();
      stopTimers();
    };
  }, []);

  function saveSoon(state: NavigationState) {
    clearTimeout(saveTimerRef.current);
    unsavedRef.current = state;
    saveTimerRef.current = setTimeout(save, SAVE_DELAY_MS);
  }

  /** Takes the first screens. Those that a link has opened come back too, if the phone ends the app. */
  function record(state: NavigationState | undefined) {
    if (!state) return;
    recordNavigationState(state);
    saveSoon(state);
    void whenFirstScreenShown().then(() => showAddress(navigationRef.current?.getRootState() ?? state));
  }

  function recordChange(state: NavigationState | undefined) {
    stopTimers();
    if (!state) return;
    recordNavigationState(state);
    cancelAddressRef.current = afterPicture(() => showAddress(state));
    saveSoon(state);
  }

  return { record, recordChange };
}

function showAddress(state: NavigationState) {
  const route = findFocusedRoute(state);
  if (route && linkingRef.current) showPageAddress?.(getPageAddress(route, linkingRef.current.config));
}
