import { findFocusedRoute, type NavigationState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { saveAppState } from '@/core/savedAppState';
import { showPageAddress } from '@/platform/pageAddress';

import { recordNavigationState } from './navigationHistory';
import { linkingRef } from './navigationRefs';
import { getPageAddress } from './pageAddress';

const SAVE_DELAY_MS = 2000;

/** Keeps up with where the member is: for the way back, for the next start and for the browser's address bar. */
export function useNavigationRecord() {
  const timerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timerRef.current), []);

  function record(state: NavigationState | undefined) {
    if (!state) return;
    recordNavigationState(state);
    const route = findFocusedRoute(state);
    if (route && linkingRef.current) showPageAddress?.(getPageAddress(route, linkingRef.current.config));
  }

  function recordAndSave(state: NavigationState | undefined) {
    record(state);
    clearTimeout(timerRef.current);
    if (state) timerRef.current = setTimeout(() => void saveAppState({ navState: state }), SAVE_DELAY_MS);
  }

  return { record, recordAndSave };
}
