import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { RejectedLevel } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { AlertBox } from '@/ui/theme/AlertBox';
import { useTheme } from '@/ui/theme/themes';

import { JobPostCard } from '../card/JobPostCard';
import { JobPostClientTipsModal } from '../client/JobPostClientTipsModal';
import { JobPostDistributionBanner } from '../status/JobPostBanners';
import {
  shouldShowJobPostDistributionBanner,
  shouldShowJobPostInReviewBanner,
} from '../status/jobPostBanners';
import { JobPostStatusBadges } from '../status/JobPostStatusBadges';
import { JobPostActionBar } from './actions/JobPostActionBar';
import { ContentWithMobileFloat } from './ContentWithMobileFloat';
import { JobPostDetail } from './JobPostDetail';
import { JobPostAdminActions } from './moderation/JobPostAdminActions';
import { useJobPostApplicationCount } from './useJobPostApplicationCount';
import { useJobPostNotificationWatcher } from './useJobPostNotificationWatcher';

const TIPS_DELAY_MS = 500;

interface JobPostContentProps {
  readonly jobPost: JobPost;
  /** Greets the client with tips. */
  readonly initialShowingClientTips: boolean;
  readonly onRefresh: () => void;
}

/** The page of a job post, with what its viewer can do. */
export function JobPostContent({ jobPost, initialShowingClientTips, onRefresh }: JobPostContentProps) {
  const { slug, status, clientStatus, posterProfile, viewerContracts } = jobPost;
  const session = useSession();
  const { colors } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  const isClient = isJobClient(jobPost, session);
  const [refreshKey, setRefreshKey] = useState(0);
  const [isShowingTips, setIsShowingTips] = useTips(isClient && initialShowingClientTips);

  const refreshAll = () => {
    onRefresh();
    setRefreshKey((key) => key + 1);
  };
  useJobPostNotificationWatcher({ jobPostSlug: slug, onRefresh: refreshAll });
  const applicationCount = useJobPostApplicationCount({
    viewerSlug: getViewerProfile(session)?.slug ?? null,
    isClient,
    jobPostSlug: slug,
    refreshKey,
  });

  const showApplications = isClient || viewerContracts.length > 1;
  const showClientStatus = isClient && clientStatus !== 'active';
  const hasBanner = useAsTimePasses(() => shouldShowJobPostDistributionBanner({ jobPost, isClient }));
  const isReviewed = shouldShowJobPostInReviewBanner(jobPost) && status !== 'draft';

  return (
    <View style={styles.column}>
      {hasBanner ? (
        <View style={[styles.banner, { backgroundColor: colors.panel1 }]}>
          <JobPostDistributionBanner jobPost={jobPost} />
        </View>
      ) : null}
      {isClient && status === 'draft' && posterProfile.securityLevel === RejectedLevel ? (
        <AlertBox type="warning">{t('posterNotApproved')}</AlertBox>
      ) : null}
      <JobPostCard
        isClient={isClient}
        post={jobPost}
        renderHeaderContent={() =>
          status !== 'open' || showClientStatus ? (
            <JobPostStatusBadges
              jobPost={jobPost}
              showClientStatus={showClientStatus}
              showPostStatus={status !== 'open'}
              size="small"
            />
          ) : null
        }
        size="large"
      />
      {isAdminMode && isReviewed ? (
        <View style={styles.review}>
          <JobPostAdminActions jobPost={jobPost} onDone={refreshAll} />
        </View>
      ) : null}
      <ContentWithMobileFloat height={showApplications ? 146 : 88}>
        <JobPostActionBar
          applicationCount={applicationCount}
          jobPost={jobPost}
          onRefresh={refreshAll}
          onViewTips={() => setIsShowingTips(true)}
          showApplications={showApplications}
        />
      </ContentWithMobileFloat>
      <JobPostDetail jobPost={jobPost} refreshKey={refreshKey} showOtherPosts />
      {isShowingTips ? (
        <JobPostClientTipsModal jobPost={jobPost} onClose={() => setIsShowingTips(false)} />
      ) : null}
    </View>
  );
}

/** The tips open by themselves once, as soon as the client has seen the page. */
function useTips(areWanted: boolean) {
  const state = useState(false);
  const [, setIsShowing] = state;
  useEffect(() => {
    if (!areWanted) return undefined;
    const timer = setTimeout(() => setIsShowing(true), TIPS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [areWanted, setIsShowing]);
  return state;
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 20, padding: 15, paddingBottom: 80 },
  banner: { paddingHorizontal: 15, paddingVertical: 8, borderRadius: 10 },
  review: { width: '100%', maxWidth: 450, alignSelf: 'center' },
});
