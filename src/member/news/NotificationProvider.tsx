import { createContext, use, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { useAppContext } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import type { NotificationMessage } from '@/core/push/inAppNotifications';
import { subscribeToNotificationResponse } from '@/core/push/pushNotifications';
import { subscribeToInAppNotifications } from '@/core/push/realtime';
import { getSelectableProfiles } from '@/core/session/managedProfiles';
import { isLoggedIn } from '@/core/session/session';
import { useSessionActions, useSessionContext, useSessionOrNull } from '@/core/session/SessionProvider';
import { useFirstScreenShown } from '@/core/start/firstScreen';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import { useIsFocused } from '@/navigation/focus';

import type { UnseenCounts, UnseenCountsBySlug } from './notificationCounts';
import { createNotificationCountsKeeper } from './notificationCountsKeeper';
import { handleLaunchTap, handlePushTap } from './pushTaps';
import { useInAppNotificationPushSettingsFilter } from './useInAppNotificationPushSettingsFilter';
import { useMissedNews } from './useMissedNews';

const REFRESH_INTERVAL_MS = 60_000;

export interface NotificationContextValue {
  readonly infoBySlug: UnseenCountsBySlug;
  readonly recordActivityCheck: (slug: string) => Promise<void>;
  readonly refreshCounts: (slug: string) => Promise<void>;
  readonly clearState: () => void;
  readonly inAppNotificationsSilenced: boolean;
  readonly setInAppNotificationsSilenced: (isSilenced: boolean) => void;
  readonly refreshPushNotificationSettings: () => void;
  /** Whether it may show over the screen in front. */
  readonly isNoticeWanted: (notification: NotificationMessage) => boolean;
}

export const NotificationContext = createContext<NotificationContextValue | null>(null);

type NotificationActions = Pick<NotificationContextValue, 'clearState' | 'setInAppNotificationsSilenced'>;

/** For views that only act: a new count doesn't draw them again. */
const NotificationActionsContext = createContext<NotificationActions | null>(null);

/** Keeps the numbers of the unseen badges. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const { apiClient } = useAppContext();
  const anySession = useSessionOrNull();
  const session = isLoggedIn(anySession) ? anySession : null;
  const profileId = session?.profile.id;
  const slug = session?.profile.slug;
  // The counts go by them: a new name, or a new profile, has none yet.
  const slugs = session && getSelectableProfiles(session).map((profile) => profile.slug);
  const allSlugs = slugs?.sort().join();
  const isFirstScreenShown = useFirstScreenShown();
  // While new members answer the first questions, the device would ask them the same ones.
  const isCounting = useSessionContext().onboardingStatus === 'complete' && isFirstScreenShown;
  const [infoBySlug, setInfoBySlug] = useState<UnseenCountsBySlug>(() => copyKeyedRecord(null));
  const [inAppNotificationsSilenced, setInAppNotificationsSilenced] = useState(false);
  const { refreshSession } = useSessionActions();
  const [counts] = useState(() =>
    createNotificationCountsKeeper({
      apiClient,
      onChange: setInfoBySlug,
      onOtherProfiles: () => void refreshSession(),
    }),
  );
  const { refreshPushNotificationSettings, isNoticeWanted } = useInAppNotificationPushSettingsFilter(session);

  useEffect(() => counts.setSession(session), [counts, infoBySlug, session]);
  useEffect(() => {
    if (!slug || !isCounting) return undefined;
    const refresh = () => void counts.refreshCounts(slug);
    refresh();
    const timer = setInterval(refresh, REFRESH_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [allSlugs, counts, isCounting, slug]);
  useEffect(() => {
    if (!profileId || !slug || !isFirstScreenShown) return undefined;
    return subscribeToInAppNotifications(profileId, () => void counts.refreshCounts(slug));
  }, [counts, isFirstScreenShown, profileId, slug]);
  useMissedNews(() => {
    if (slug && isCounting) void counts.refreshCounts(slug);
  });
  useEffect(() => subscribeToNotificationResponse((tap) => handlePushTap(tap, counts)), [counts]);
  useEffect(() => {
    if (isFirstScreenShown) handleLaunchTap(counts);
  }, [counts, isFirstScreenShown]);

  const { recordActivityCheck, refreshCounts, clearState } = counts;
  return (
    <NotificationContext
      value={{
        infoBySlug,
        recordActivityCheck,
        refreshCounts,
        clearState,
        inAppNotificationsSilenced,
        setInAppNotificationsSilenced,
        refreshPushNotificationSettings,
        isNoticeWanted,
      }}
    >
      <NotificationActionsContext value={{ clearState, setInAppNotificationsSilenced }}>
        {children}
      </NotificationActionsContext>
    </NotificationContext>
  );
}

/** Gives the action that forgets all counts. */
export function useClearNotificationState(): () => void {
  const actions = use(NotificationActionsContext);
  if (!actions) throw new InvariantError('Missing notification context');
  return actions.clearState;
}

/** The counts of one profile, with the functions that act on it; these are null while the profile has no entry. */
export function useNotificationContext(slug: string | null | undefined) {
  const context = useContext(NotificationContext);
  if (!context) throw new InvariantError('Missing notification context');

  const { infoBySlug, recordActivityCheck, refreshCounts, clearState, refreshPushNotificationSettings } =
    context;
  const info = slug ? getOwn(infoBySlug, slug) : undefined;
  const hasEntry = info !== undefined;
  // Effects of the callers depend on these functions: they change with the profile only.
  const actions = useMemo(
    () =>
      slug && hasEntry
        ? { recordActivityCheck: () => recordActivityCheck(slug), refreshCounts: () => refreshCounts(slug) }
        : { recordActivityCheck: null, refreshCounts: null },
    [hasEntry, recordActivityCheck, refreshCounts, slug],
  );

  return {
    info,
    totalUnseenCount: hasEntry
      ? Object.values(infoBySlug).reduce((sum, entry) => sum + countUnseen(entry), 0)
      : null,
    allInfoBySlug: infoBySlug,
    ...actions,
    clearState,
    refreshPushNotificationSettings,
  };
}

/** How many screens ask for quiet, in the whole app. */
let silencingScreenCount = 0;

/** Keeps in-app notifications away while the screen is in front. */
export function useSilenceInAppNotifications(enabled?: boolean) {
  const setSilenced = use(NotificationActionsContext)?.setInAppNotificationsSilenced;
  const isFocused = useIsFocused();
  const isSilencing = isFocused && enabled !== false;

  useEffect(() => {
    if (!isSilencing || !setSilenced) return undefined;
    silencingScreenCount += 1;
    setSilenced(true);
    return () => {
      silencingScreenCount -= 1;
      if (silencingScreenCount === 0) setSilenced(false);
    };
  }, [isSilencing, setSilenced]);
}

function countUnseen(info: UnseenCounts): number {
  const { unseenNotificationCount, unseenConversationCount, unseenSubmissionCount } = info;
  return (unseenNotificationCount ?? 0) + (unseenConversationCount ?? 0) + (unseenSubmissionCount ?? 0);
}
