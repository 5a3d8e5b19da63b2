import { useEffect, useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFirstScreenShown } from '@/core/start/firstScreen';
import { reportError } from '@/core/tracking/reportError';

import { isLoggedIn, loadAndGetFingerprintData, type Session, describeDevice } from './session';

/** Upgrades an old login when the service asks for it, once in a run of the app. */
export function useLegacySessionUpgrade(session: Session | null) {
  const apiClient = useApiClient();
  const isFirstScreenShown = useFirstScreenShown();
  const isLegacy = isLoggedIn(session) && session.legacySession === true;
  const startedRef = useRef(false);

  useEffect(() => {
    if (!isLegacy || !isFirstScreenShown || startedRef.current) return;
    startedRef.current = true;
    void upgradeLegacySession(apiClient);
  }, [apiClient, isFirstScreenShown, isLegacy]);
}

async function upgradeLegacySession(apiClient: ApiClient) {
  try {
    await apiClient.post('/v2/upgrade-legacy-session', describeDevice(await loadAndGetFingerprintData()));
  } catch (error) {
    console.log('Failed to upgrade legacy session');
    reportError(error);
  }
}
