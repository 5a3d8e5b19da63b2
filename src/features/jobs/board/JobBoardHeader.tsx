import { View } from 'react-native';

import { useReading, useReread } from '@/core/requests/useReread';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { JOB_CONTRACTS } from '@/domain/jobs/jobContractApi';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { TabScreenHeader } from '@/member/news/TabScreenHeader';
import { useUnseenNotificationCounts } from '@/member/news/useUnseenNotificationCounts';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { AllJobsActiveIcon } from '@/ui/icons/AllJobsActiveIcon';
import { AllJobsIcon } from '@/ui/icons/AllJobsIcon';
import { BookmarkFilledIcon } from '@/ui/icons/BookmarkFilledIcon';
import { BookmarkOutlineIcon } from '@/ui/icons/BookmarkOutlineIcon';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { PostedJobsActiveIcon } from '@/ui/icons/PostedJobsActiveIcon';
import { PostedJobsIcon } from '@/ui/icons/PostedJobsIcon';
import { SubmissionsActiveIcon } from '@/ui/icons/SubmissionsActiveIcon';
import { SubmissionsIcon } from '@/ui/icons/SubmissionsIcon';
import { SubnavTabBar, SubnavTabBarItem } from '@/ui/navigation/SubnavTabBar';
import { useTheme } from '@/ui/theme/themes';

import type { JobBoardTab } from './jobBoardTab';

/** Our team begins with what waits for it. */
const FIRST_REVIEW = {
  reviewType: 'post',
  moderationStatus: 'under_review',
  contractModerationStatus: 'under_review',
  jobPostStatus: 'open',
};

interface JobBoardHeaderProps {
  readonly tab: JobBoardTab;
  readonly refreshKey: string | null;
  readonly paddingLeft: number;
}

/** The title of the board, and its tabs. */
export function JobBoardHeader({ tab, refreshKey, paddingLeft }: JobBoardHeaderProps) {
  const { isDesktop } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  const { insets, topNavHeight } = useNavDimensions();
  const sessionSlug = getViewerProfile(useSession())?.slug ?? null;
  const notifCtx = useNotificationContext(sessionSlug);
  const counts = useUnseenNotificationCounts({ notifCtx, sessionSlug });
  // An application that was archived unopened is news no longer.
  useReread(JOB_CONTRACTS, useReading(), () => void notifCtx.refreshCounts?.());
  // A tab that is chosen loads anew.
  const nextKey = String(Number(refreshKey ?? 0) + 1);
  const getTab = (name: JobBoardTab, params: object = {}) => ({
    active: tab === name,
    route: getJobBoardRoute({ refreshKey: nextKey, tab: name, ...params }),
  });

  return (
    <View style={{ paddingTop: insets.top + topNavHeight + 4 }}>
      <TabScreenHeader paddingLeft={paddingLeft} title={t('jobBoard')}>
        <SubnavTabBar tabWidth={isDesktop ? undefined : 90}>
          <SubnavTabBarItem
            {...getTab('all', { postedJobPostSlug: null })}
            iconComponent={tab === 'all' ? AllJobsActiveIcon : AllJobsIcon}
            label={t('allJobs')}
          />
          <SubnavTabBarItem
            {...getTab('applied')}
            badgeCount={counts.totalUnseenAppliedJobPostCount}
            iconComponent={tab === 'applied' ? SubmissionsActiveIcon : SubmissionsIcon}
            label={t('appliedJobs')}
          />
          <SubnavTabBarItem
            {...getTab('posted')}
            badgeCount={counts.totalUnseenPostedJobPostCount}
            iconComponent={tab === 'posted' ? PostedJobsActiveIcon : PostedJobsIcon}
            label={t('postedJobs')}
          />
          {isAdminMode && !isDesktop ? null : (
            <SubnavTabBarItem
              {...getTab('saved')}
              iconComponent={tab === 'saved' ? BookmarkFilledIcon : BookmarkOutlineIcon}
              label={t('saved')}
            />
          )}
          {isAdminMode ? (
            <SubnavTabBarItem
              {...getTab('review', FIRST_REVIEW)}
              iconComponent={CheckThinIcon}
              label={t('review')}
            />
          ) : null}
        </SubnavTabBar>
      </TabScreenHeader>
    </View>
  );
}
