import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { TabScreenHeader } from '@/member/news/TabScreenHeader';
import { useUnseenNotificationCounts } from '@/member/news/useUnseenNotificationCounts';
import { BookmarkFilledIcon } from '@/ui/icons/BookmarkFilledIcon';
import { BookmarkOutlineIcon } from '@/ui/icons/BookmarkOutlineIcon';
import { OpenCallsActiveIcon } from '@/ui/icons/OpenCallsActiveIcon';
import { OpenCallsIcon } from '@/ui/icons/OpenCallsIcon';
import { SubmissionsIcon } from '@/ui/icons/SubmissionsIcon';
import { SubnavTabBar, SubnavTabBarItem } from '@/ui/navigation/SubnavTabBar';
import { useTheme } from '@/ui/theme/themes';

import type { GetPublishedTab } from './getPublishedTab';

interface GetPublishedHeaderProps {
  readonly tab: GetPublishedTab;
  readonly paddingLeft: number;
  /** Who looks into another tab and comes back finds the same calls in the same place. */
  readonly refreshKey: string | null;
}

/** The title of the page, and its tabs. */
export function GetPublishedHeader({ tab, paddingLeft, refreshKey }: GetPublishedHeaderProps) {
  const { isDesktop } = useTheme();
  const sessionSlug = getViewerProfile(useSession())?.slug ?? null;
  const notifCtx = useNotificationContext(sessionSlug);
  const { totalUnseenSubmissionCount } = useUnseenNotificationCounts({ notifCtx, sessionSlug });
  const getTab = (name: GetPublishedTab) => ({
    active: tab === name,
    route: { routeName: 'get-published', params: { tab: name, refreshKey } } as const,
  });

  return (
    <TabScreenHeader paddingLeft={paddingLeft} title={t('callsForWork')}>
      <SubnavTabBar tabWidth={isDesktop ? 170 : 140}>
        <SubnavTabBarItem
          {...getTab('calls')}
          iconComponent={tab === 'calls' ? OpenCallsActiveIcon : OpenCallsIcon}
          label={t('openCalls')}
        />
        <SubnavTabBarItem
          {...getTab('submissions')}
          badgeCount={totalUnseenSubmissionCount}
          iconComponent={SubmissionsIcon}
          label={t('submissions')}
        />
        {sessionSlug ? (
          <SubnavTabBarItem
            {...getTab('saved')}
            iconComponent={tab === 'saved' ? BookmarkFilledIcon : BookmarkOutlineIcon}
            label={t('saved')}
          />
        ) : null}
      </SubnavTabBar>
    </TabScreenHeader>
  );
}
