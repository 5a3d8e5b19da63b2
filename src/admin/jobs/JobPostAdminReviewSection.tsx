import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { isLoggedIn, type Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { JobPostStatus } from '@/core/vocabulary/enums';
import type { JobPost, JobPostModerationStatus } from '@/domain/jobs/jobPost';
import { fetchAdminJobPosts } from '@/domain/jobs/jobPostListApi';
import { useJobPostListFetcher } from '@/domain/jobs/useJobPostListFetcher';
import { JobPostCard } from '@/features/jobs/card/JobPostCard';
import { JobPostList } from '@/features/jobs/list/JobPostList';
import { getJobPostStatusOptions } from '@/features/jobs/posted/jobPostStatusFilter';
import { JobPostStatusBadges } from '@/features/jobs/status/JobPostStatusBadges';
import { useRouteParams } from '@/navigation/useRouteParams';
import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill } from '@/ui/controls/FilterPill';

import { postModerationOptions } from './jobReviewFilters';
import { ReviewResults } from './ReviewResults';

interface JobPostAdminReviewSectionProps {
  readonly viewerSession: Session;
  readonly forProfileSlug: string | null;
  readonly paddingLeft: number;
  readonly refreshKey: string;
  readonly status: JobPostStatus | null;
  readonly moderationStatus: JobPostModerationStatus | null;
  readonly onChangeStatus: (status: JobPostStatus | null) => void;
  readonly onChangeModerationStatus: (status: JobPostModerationStatus | null) => void;
  readonly onClearFilters: () => void;
}

/** Job posts for our team to look at. */
export function JobPostAdminReviewSection(props: JobPostAdminReviewSectionProps) {
  const { viewerSession, forProfileSlug, paddingLeft, refreshKey, status, moderationStatus } = props;
  const apiClient = useApiClient();
  const list = useJobPostListFetcher({
    collectionType: 'admin',
    forProfileSlug: forProfileSlug ?? (isLoggedIn(viewerSession) ? viewerSession.profile.slug : null),
    query: { status, moderationStatus },
    refreshKey,
    fetchPage: ({ offset, limit }) =>
      fetchAdminJobPosts(apiClient, { statuses: status, moderationStatus, offset, limit }),
  });

  return (
    <View style={[styles.section, { paddingHorizontal: paddingLeft }]}>
      <FilterBarWrapper filtersActive={Boolean(status || moderationStatus)} onClear={props.onClearFilters}>
        <View style={styles.pills}>
          <FilterPill
            label={status ? undefined : t('postStatus')}
            onChange={props.onChangeStatus}
            options={getJobPostStatusOptions()}
            value={status}
          />
          <FilterPill
            label={moderationStatus ? undefined : t('postModerationStatus')}
            onChange={props.onChangeModerationStatus}
            options={postModerationOptions}
            value={moderationStatus}
          />
        </View>
      </FilterBarWrapper>
      <ReviewResults list={list}>
        {(posts) => (
          <JobPostList
            cardComponent={ReviewedPostCard}
            fetchMore={list.fetchMore}
            id="job-board-list-admin"
            posts={posts}
            viewerSession={viewerSession}
          />
        )}
      </ReviewResults>
    </View>
  );
}

/** A post that was decided on meanwhile stays, faded, until the list loads anew. */
function ReviewedPostCard({ post }: { readonly post: JobPost }) {
  const { moderationStatus } = useRouteParams();
  const isDecided = Boolean(moderationStatus) && post.moderationStatus !== moderationStatus;
  return (
    <View style={isDecided && styles.faded}>
      <JobPostCard link post={post} renderHeaderContent={renderBadges} size="small" />
    </View>
  );
}

const renderBadges = (post: JobPost) => (
  <JobPostStatusBadges jobPost={post} showModerationStatus showPostStatus size="verySmall" />
);

const styles = StyleSheet.create({
  section: { gap: 20, paddingBottom: 100 },
  pills: { flexDirection: 'row', gap: 10 },
  faded: { opacity: 0.5 },
});
