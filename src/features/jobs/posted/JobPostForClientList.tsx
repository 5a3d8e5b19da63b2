import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPostStatus } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { FilterPill } from '@/ui/controls/FilterPill';
import { ButtonLink } from '@/ui/navigation/ButtonLink';

import { shouldShowJobListSidebar } from '../client/shouldShowJobListSidebar';
import { JobBoardAppliedAndPostedFilterBar } from '../list/JobBoardAppliedAndPostedFilterBar';
import { OwnJobList } from '../list/OwnJobList';
import { JobPostForClientCard } from './JobPostForClientCard';
import { getJobPostStatusOptions } from './jobPostStatusFilter';
import { type PostedJobPostsParams, usePostedJobPosts } from './usePostedJobPosts';

interface JobPostForClientListProps extends PostedJobPostsParams {
  readonly onChangeForProfile: (slug: string | null) => void;
  readonly onChangeStatus: (status: JobPostStatus | null) => void;
  readonly onClearFilters: () => void;
  readonly onDeleteDraft: (post: JobPost) => void;
}

/** The jobs that a member has posted, and who applied for them. */
export function JobPostForClientList(props: JobPostForClientListProps) {
  const { viewerSession, memberSlug, forProfileSlug, status, clientStatus, onChangeStatus, onDeleteDraft } =
    props;
  const { counts, ...list } = usePostedJobPosts(props);
  const linkToDetail = shouldShowJobListSidebar(useWindowDimensions().width);

  return (
    <OwnJobList
      filters={
        <JobBoardAppliedAndPostedFilterBar
          active={Boolean(forProfileSlug || status)}
          forProfileSlug={forProfileSlug}
          onChangeForProfile={memberSlug ? null : props.onChangeForProfile}
          onClearFilters={props.onClearFilters}
          viewerSession={viewerSession}
        >
          <FilterPill
            label={status ? undefined : t('jobStatus')}
            onChange={onChangeStatus}
            options={getJobPostStatusOptions()}
            value={status}
          />
        </JobBoardAppliedAndPostedFilterBar>
      }
      id="job-post-list-client-flatlist"
      isFiltered={Boolean(forProfileSlug || status || clientStatus)}
      keyOf={({ id }) => id}
      list={list}
      noMatchText={t('noResults')}
      noneAction={
        memberSlug ? null : (
          <ButtonLink buttonStyle="primary" routeName="post-job">
            {t('postJob')}
          </ButtonLink>
        )
      }
      noneText={t('noPostsYet')}
    >
      {(post) => (
        <View style={styles.row}>
          <JobPostForClientCard
            linkToDetail={linkToDetail}
            onDeleteDraft={onDeleteDraft}
            post={post}
            totalCount={counts.contractTotalCounts[post.id] ?? 0}
            unseenCount={counts.contractUnseenCounts[post.id] ?? 0}
          />
        </View>
      )}
    </OwnJobList>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: 500, alignSelf: 'center', padding: 10 },
});
