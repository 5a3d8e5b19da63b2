import { useEffect, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getNotificationPermission, getNotificationToken } from '@/core/push/pushNotifications';
import { useSessionContext } from '@/core/session/SessionProvider';
import { useFirstScreenShown } from '@/core/start/firstScreen';
import { registerDevice } from '@/features/auth/onboarding/registerDevice';

/**
 * Sends the member's notifications to this device, once in each run of the app: they may have been allowed in the
 * phone's settings since the login, or its line broke. It asks the member nothing.
 */
export function useDeviceRegistration() {
  const apiClient = useApiClient();
  const isFirstScreenShown = useFirstScreenShown();
  const { onboardingStatus } = useSessionContext();
  const [wasLoggedIn] = useState(onboardingStatus === 'complete'); // a login registers the device by itself

  useEffect(() => {
    if (wasLoggedIn && isFirstScreenShown) void registerDevice(apiClient, getAllowedToken);
  }, [apiClient, isFirstScreenShown, wasLoggedIn]);
}

async function getAllowedToken() {
  const { status } = await getNotificationPermission();
  return status === 'granted' ? getNotificationToken() : null;
}
