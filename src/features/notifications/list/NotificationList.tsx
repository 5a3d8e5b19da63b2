import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { subscribeToInAppNotifications } from '@/core/push/realtime';
import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import type { UnseenCounts } from '@/member/news/notificationCounts';
import type { useNotificationContext } from '@/member/news/NotificationProvider';
import { useFetchNotifications } from '@/member/news/useFetchNotifications';
import { useMissedNews } from '@/member/news/useMissedNews';
import { useIsFocused } from '@/navigation/focus';

import { NotificationCardList } from './NotificationCardList';

interface NotificationListProps {
  readonly viewerSession: LoggedInSession;
  readonly profile: Profile;
  /** Stands above the rows. */
  readonly header: ReactNode;
  /** They would be pushed down by what the header still loads. */
  readonly hasToWait: boolean;
  readonly notifCtx: Pick<
    ReturnType<typeof useNotificationContext>,
    'info' | 'recordActivityCheck' | 'refreshCounts'
  >;
}

/** What happened to a profile. Looking at it counts as having seen it. */
export function NotificationList(props: NotificationListProps) {
  const { viewerSession, profile, header, hasToWait, notifCtx } = props;
  const { recordActivityCheck, refreshCounts } = notifCtx;
  const isFocused = useIsFocused();
  const [refreshKey, setRefreshKey] = useState<number | null>(null);
  const list = useFetchNotifications({ profileSlug: profile.slug, refreshKey });
  const dateCheckedActivity = useDateCheckedActivity(notifCtx.info, isFocused);

  const noteLook = async () => {
    await recordActivityCheck?.();
    await refreshCounts?.();
  };
  const markSeen = useEffectEvent(noteLook);
  const canRecord = recordActivityCheck !== null;
  useEffect(() => {
    if (canRecord && isFocused) void markSeen();
  }, [canRecord, isFocused, profile.slug]);

  const refresh = () => {
    void noteLook();
    setRefreshKey(Date.now());
  };

  // Under another screen nobody sees what comes: the list catches up when it is in front again.
  const viewerId = viewerSession.profile.id;
  const showNews = useEffectEvent(({ request }: NotificationMessage) => {
    if (request.content.data?.notificationType === 'message') return; // they have a list of their own
    void recordActivityCheck?.();
    void list.refresh(); // as far as it goes: whoever reads further down keeps their place
  });
  useEffect(
    () => (isFocused ? subscribeToInAppNotifications(viewerId, (news) => showNews(news)) : undefined),
    [isFocused, viewerId],
  );
  useMissedNews(() => {
    void noteLook();
    void list.refresh();
  });

  return (
    <NotificationCardList
      dateCheckedActivity={dateCheckedActivity}
      header={header}
      list={hasToWait && !list.req.error ? { ...list, req: WAITING } : list}
      onRefresh={refresh}
      profile={profile}
      viewerSession={viewerSession}
    />
  );
}

const WAITING = { data: null, loading: true, error: null };

/** When the member last looked before this visit: the marks of what is new stay until they leave. */
function useDateCheckedActivity(info: UnseenCounts | undefined, isFocused: boolean): number | null {
  const [visit, setVisit] = useState({ info, isFocused });
  const hasLeft = visit.isFocused && !isFocused;
  if (visit.isFocused !== isFocused || (!visit.info && info)) {
    setVisit({ info: hasLeft || !visit.info ? info : visit.info, isFocused });
  }
  return visit.info?.dateCheckedActivity ?? null;
}
