import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobContractModerationStatus } from '@/core/vocabulary/enums';
import { JobPostClientTipsButton } from '@/features/jobs/client/JobPostClientTipsButton';
import type { JobPost } from '@/features/jobs/jobPost';
import { OwnJobList } from '@/features/jobs/list/OwnJobList';

import { JobPostHeaderForClient } from '../detail/JobContractHeader';
import { ApplicantFilters } from './ApplicantFilters';
import { type ApplicantTab, type ClientContractListStatus } from './applicantFilters';
import { ApplicantRow } from './ApplicantRow';
import { useApplicants, useFilteredCount } from './useApplicants';

interface ApplicantListProps {
  readonly post: JobPost;
  readonly tab: ApplicantTab;
  readonly status: ClientContractListStatus | null;
  readonly moderationStatus: JobContractModerationStatus;
  readonly refreshKey: string;
  readonly onRefresh: () => void;
  readonly onChangeTab: (tab: ApplicantTab) => void;
  readonly onChangeStatus: (status: ClientContractListStatus | null) => void;
  readonly onClear: () => void;
}

export function ApplicantList(props: ApplicantListProps) {
  const { post, tab, status, onRefresh } = props;
  const list = useApplicants({ ...props, jobPostSlug: post.slug });
  const [filteredCount, countFiltered] = useFilteredCount(post.slug);
  const { allTotal, tab: listedTab } = list.metadata ?? {};

  return (
    <OwnJobList
      filters={<ApplicantFilters {...props} filteredCount={filteredCount} total={list.total} />}
      header={<JobPostHeaderForClient jobPost={post} />}
      id="contract-list-client-flatlist"
      isFiltered={status !== null || allTotal !== 0}
      keyOf={({ id }) => id}
      list={list}
      noMatchText={t('noResults')}
      noneAction={
        <View style={styles.tips}>
          <JobPostClientTipsButton jobPost={post} />
        </View>
      }
      noneText={t('noApplicationsYet')}
      onRefresh={onRefresh}
    >
      {(contract) => (
        <ApplicantRow
          contract={contract}
          onUnfiltered={countFiltered}
          post={post}
          // While another tab loads, the rows are still those of the last one.
          tab={listedTab === undefined ? tab : (listedTab as ApplicantTab)}
        />
      )}
    </OwnJobList>
  );
}

const styles = StyleSheet.create({ tips: { alignItems: 'center' } });
