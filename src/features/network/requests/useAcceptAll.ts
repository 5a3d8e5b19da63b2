import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getValue, setValue } from '@/core/storage/storage';
import { t } from '@/core/texts/translations';
import { acceptAllConnectionRequests } from '@/domain/profile/profileNetworkApi';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';

import { fetchConnectionRequestCount } from '../useConnectionRequestCount';

const LOCK_KEY = 'slowAcceptAllConnectionRequestDate';
const LOCK_MS = 300_000;
/** More than these take the service minutes. */
const MANY = 500;

interface AcceptAllOptions {
  readonly profileSlug: string;
  readonly count: number;
  readonly onDone: () => void;
}

/** Accepts every invitation at once, after a question. Many at a time only every few minutes. */
export function useAcceptAll({ profileSlug, count, onDone }: AcceptAllOptions) {
  const apiClient = useApiClient();
  const [{ loading: isRunning }, submit] = useSubmitRequest();
  const isSlow = count > MANY;

  const accept = async () => {
    if (isSlow) await setValue(LOCK_KEY, Date.now());
    const error = await submit(() => acceptAll(apiClient, profileSlug));
    if (error) {
      void showAlertDialog(
        isSlow
          ? {
              title: t('stillProcessing'),
              message: t('pleaseWaitAFewMinutesBefore'),
            }
          : {
              title: t('somethingWentWrong'),
              message: t('unableToAcceptAllConnectionRequests'),
            },
      );
    }
    onDone();
  };

  const ask = async () => {
    const lockedAt = await getValue(LOCK_KEY).catch(() => null);
    if (typeof lockedAt === 'number' && Date.now() - lockedAt < LOCK_MS) {
      void showAlertDialog({
        title: t('pleaseWaitAFewMinutes'),
        message: t('youCanOnlyAcceptAllRequests'),
      });
      return;
    }
    await showConfirmDialog({
      title: count === 1 ? 'Accept 1 connection request?' : `Accept all ${count} connection requests?`,
      ...(isSlow && { message: t('thisMayTakeAFewMinutes') }),
      confirmLabel: t('acceptAll'),
      onConfirm: accept,
    });
  };
  return { isRunning, ask };
}

/** Without an answer it may well have happened: then nobody waits any more. */
async function acceptAll(apiClient: ApiClient, profileSlug: string): Promise<void> {
  try {
    await acceptAllConnectionRequests(apiClient);
  } catch (error) {
    if (!isUnanswered(error) || (await fetchConnectionRequestCount(apiClient, profileSlug)) > 0) throw error;
  }
}
