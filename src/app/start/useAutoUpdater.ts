import { useEffect, useEffectEvent, useRef } from 'react';

import { isRecord } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { getAppState, onAppState } from '@/platform/appState';
import { fetchUpdate, isUpdateAvailable } from '@/platform/updates';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { startAnew } from './nativeLinking';

export type AutoUpdateStatus = 'unchecked' | 'checking' | 'checked';

interface CheckOptions {
  /** Asks the member before the app starts anew. */
  readonly showAlert: boolean;
  /** What the phone says about an earlier update that failed. */
  readonly errorRecovery: unknown;
}

/** What nobody can mend: no network, or no update published for this build. */
const EXPECTED_FAILURES = [
  'Failed to check for update',
  'Failed to download manifest from URL',
  'Failed to download new update',
  'no updates available on the channel',
];

let checking = false;
/** A member who comes back often must not find one question upon another. */
let offering = false;

/** Keeps the app up to date: at the start at once, later when the member agrees. Gives the state of the check. */
export function useAutoUpdater({ errorRecovery }: { readonly errorRecovery?: unknown }) {
  const statusRef = useRef<AutoUpdateStatus>('unchecked');

  const check = useEffectEvent(async (showAlert: boolean) => {
    statusRef.current = 'checking';
    await checkForAndApplyUpdates({ showAlert, errorRecovery });
    statusRef.current = 'checked';
  });

  useEffect(() => {
    let lastState = getAppState();
    void check(false);
    return onAppState((state) => {
      const returned = ['background', 'inactive'].includes(lastState) && state === 'active';
      lastState = state;
      if (returned) void check(true);
    });
  }, []);

  return statusRef;
}

async function checkForAndApplyUpdates({ showAlert, errorRecovery }: CheckOptions): Promise<void> {
  if (checking) return;
  checking = true;
  try {
    if (!(await isUpdateAvailable())) return;
    await fetchUpdate();
    if (showAlert) void offerRestart(errorRecovery);
    else await startAnew();
  } catch (error) {
    handleUpdateError(error, errorRecovery);
  } finally {
    checking = false;
  }
}

async function offerRestart(errorRecovery: unknown) {
  if (offering) return;
  offering = true;
  try {
    const answer = await showAlertDialog({
      title: t('newUpdateAvailableTitle'),
      message: t('newUpdateAvailableMessage'),
      buttonLabel: t('restartApp'),
    });
    if (answer === 'primary') await startAnew();
  } catch (error) {
    handleUpdateError(error, errorRecovery);
  } finally {
    offering = false;
  }
}

function handleUpdateError(error: unknown, errorRecovery: unknown) {
  console.log('Auto-update failed', error, { errorRecovery });
  const message = isRecord(error) && typeof error.message === 'string' ? error.message : '';
  if (!EXPECTED_FAILURES.some((expected) => message.includes(expected))) reportError(error);
}
