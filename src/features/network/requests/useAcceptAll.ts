import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getValue, setValue } from '@/core/storage/storage';
import { t } from '@/core/texts/translations';
import { acceptAllConnectionRequests } from '@/domain/profile/profileNetworkApi';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';

const LOCK_KEY = 'slowAcceptAllConnectionRequestDate';
const LOCK_MS = 300_000;
/** More than these take the service minutes. */
const MANY = 500;

/** Accepts every invitation at once, after a question. Many at a time only every few minutes. */
export function useAcceptAll(count: number, onDone: () => void) {
  const apiClient = useApiClient();
  const [isRunning, setIsRunning] = useState(false);
  const isSlow = count > MANY;

  const accept = async () => {
    if (isSlow) await setValue(LOCK_KEY, Date.now());
    setIsRunning(true);
    try {
      await acceptAllConnectionRequests(apiClient);
    } catch {
      void showAlertDialog(
        isSlow
          ? {
              title: 'Still processing...',
              message: 'Please wait a few minutes before accepting all requests again.',
            }
          : {
              title: t('somethingWentWrong'),
              message: 'Unable to accept all connection requests. Please try again.',
            },
      );
    }
    setIsRunning(false);
    onDone();
  };

  const ask = async () => {
    const lockedAt = await getValue(LOCK_KEY).catch(() => null);
    if (typeof lockedAt === 'number' && Date.now() - lockedAt < LOCK_MS) {
      void showAlertDialog({
        title: 'Please wait a few minutes',
        message: 'You can only accept all requests every 5 minutes.',
      });
      return;
    }
    await showConfirmDialog({
      title: count === 1 ? 'Accept 1 connection request?' : `Accept all ${count} connection requests?`,
      ...(isSlow && { message: 'This may take a few minutes.' }),
      confirmLabel: 'Accept All',
      onConfirm: accept,
    });
  };
  return { isRunning, ask };
}
