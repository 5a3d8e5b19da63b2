import { useEffect, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { isRecord } from '@/core/errors';
import { config } from '@/core/settings/config';
import { useFirstScreenShown } from '@/core/start/firstScreen';
import { getValue, setValue } from '@/core/storage/storage';
import { getAppState, onAppState } from '@/platform/appState';

import type { FingerprintContextValue } from './FingerprintContext';
import { isLoggedIn, describeDevice } from './session';
import { useSessionOrNull } from './SessionProvider';

type GetFingerprintData = FingerprintContextValue['getFingerprintData'];

const STORAGE_KEY = 'pelgraLoginSessionAgentData4';
const SHORT_ABSENCE_MS = 5 * 60 * 1000;
const REPORT_DELAY_MS = 5000;

/** Tells the service when the member's device or public address has changed; their list of logins shows it. */
export function useLoginSessionAgentDataChecker(getFingerprintData: GetFingerprintData) {
  const apiClient = useApiClient();
  const session = useSessionOrNull();
  const isFirstScreenShown = useFirstScreenShown();
  const isChecking = isLoggedIn(session) && isFirstScreenShown;
  const [watch] = useState(() =>
    createReturnWatch(() => void reportAgentData(apiClient, getFingerprintData)),
  );

  useEffect(() => {
    if (!isChecking) return undefined;
    watch.handleAppState(getAppState());
    const endListening = onAppState(watch.handleAppState);
    return () => {
      endListening();
      watch.cancel();
    };
  }, [isChecking, watch]);
}

/** Calls back a little after the member opens the app, or returns to it after a longer absence. */
function createReturnWatch(onReturn: () => void) {
  let lastState: string | undefined;
  let leftAt: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);

  function handleAppState(state: string) {
    if (state === 'active' && lastState !== 'active') {
      // Ignored whole: the absence goes on counting from the first departure.
      const absence = leftAt === undefined ? Infinity : Date.now() - leftAt;
      if (absence >= 0 && absence < SHORT_ABSENCE_MS) return;
      cancel();
      timer = setTimeout(onReturn, REPORT_DELAY_MS);
    } else if (state !== 'active' && lastState === 'active') {
      leftAt = Date.now();
      cancel();
    }
    lastState = state;
  }

  return { cancel, handleAppState };
}

async function reportAgentData(apiClient: ApiClient, getFingerprintData: GetFingerprintData) {
  try {
    const [fingerprintData, ip] = await Promise.all([
      getFingerprintData({ useCache: false }),
      getCurrentIp(),
    ]);
    if (!ip) return;

    const stored = await getValue(STORAGE_KEY);
    const { fingerprintData: storedData, ip: storedIp } = isRecord(stored) ? stored : {};
    const storedFingerprint = isRecord(storedData) ? storedData.visitorId : undefined;
    if (ip === storedIp && fingerprintData?.visitorId === storedFingerprint) return;

    await apiClient.post('/v2/add-login-session-user-agent', describeDevice(fingerprintData));
    await setValue(STORAGE_KEY, { fingerprintData, ip });
  } catch (error) {
    console.log('Error checking login session user agent', error);
  }
}

async function getCurrentIp(): Promise<string | null> {
  try {
    const response = await fetch(`${config.appUrl}/app-api/client-info`);
    const info: unknown = await response.json();
    return isRecord(info) && typeof info.ip === 'string' ? info.ip : null;
  } catch {
    return null;
  }
}
