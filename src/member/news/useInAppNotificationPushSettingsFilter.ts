import { useEffect, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { isNotificationPushData } from '@/core/push/pushNotifications';
import { getViewerProfile, type Session } from '@/core/session/session';
import { useFirstScreenShown } from '@/core/start/firstScreen';
import { reportError } from '@/core/tracking/reportError';
import { getPushNotificationSettings } from '@/domain/profile/accountApi';

/**
 * Tells which news are worth a notice: none of what the member switched off for pushes. Counts and open lists follow those
 * all the same.
 */
export function useInAppNotificationPushSettingsFilter(session: Session | null) {
  const apiClient = useApiClient();
  const isFirstScreenShown = useFirstScreenShown();
  const slug = getViewerProfile(session)?.slug ?? null;
  const [settings] = useState(() => createPushSettings(apiClient));

  useEffect(() => {
    if (isFirstScreenShown) void settings.load(slug);
  }, [isFirstScreenShown, settings, slug]);

  return { refreshPushNotificationSettings: settings.reload, isNoticeWanted: settings.isWanted };
}

function createPushSettings(apiClient: ApiClient) {
  let enabledByType: ReadonlyMap<string, boolean> = new Map();
  let currentSlug: string | null = null;
  let lastLoad = 0;

  async function load(slug: string | null) {
    currentSlug = slug;
    const thisLoad = (lastLoad += 1);
    if (!slug) return;
    try {
      const settings = await getPushNotificationSettings(apiClient, { slug });
      if (thisLoad !== lastLoad) return; // another member's, or older than the change just made
      enabledByType = new Map(settings.map(({ notificationType, enabled }) => [notificationType, enabled]));
    } catch (error) {
      reportError(error);
    }
  }

  const reload = () => void load(currentSlug);

  function isWanted({ request }: NotificationMessage): boolean {
    const { data } = request.content;
    return isNotificationPushData(data) ? (enabledByType.get(data.notificationType) ?? true) : true;
  }

  return { load, reload, isWanted };
}
