import { use, useEffect, useEffectEvent } from 'react';

import { isLoggedIn } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getValue, setValue } from '@/core/storage/storage';
import { trackEvent } from '@/core/tracking/tracking';
import { useLatestRef } from '@/core/useLatestRef';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import { NotificationContext } from '@/member/news/NotificationProvider';
import { getInstallTime } from '@/platform/appRelease';
import { canRequestReview } from '@/platform/storeReview';

import { requestReview } from './requestReview';

const STORAGE_KEY = 'pelgra__reviewCheck4';
/** Nobody has an opinion on their first morning. */
const SHORTEST_ACQUAINTANCE_MS = 43_200_000;

let isChecking = false;

/** Asks an approved member, once on each device, to rate the app. It shows nothing itself. */
export function InAppFeedback() {
  const sessionRef = useLatestRef(useSessionOrNull());
  const isSilenced = use(NotificationContext)?.inAppNotificationsSilenced ?? false;

  const check = useEffectEvent(async () => {
    const session = sessionRef.current;
    if (isSilenced || !canRequestReview() || !isLoggedIn(session)) return;
    if (await getValue(STORAGE_KEY)) return;
    if (session.profile.securityLevel !== ApprovedLevel) return;
    const installTime = await getInstallTime();
    if (!installTime || Date.now() - installTime < SHORTEST_ACQUAINTANCE_MS) return;

    await setValue(STORAGE_KEY, Date.now()); // first: a question that fails is not asked again
    void trackEvent(session, { type: 'promptedForReview', data: {} });
    requestReview();
  });
  useEffect(() => {
    if (isChecking) return;
    isChecking = true;
    void check()
      .catch((error: unknown) => console.log('Error checking for review', error))
      .finally(() => {
        isChecking = false;
      });
  }, [isSilenced]);

  return null;
}
