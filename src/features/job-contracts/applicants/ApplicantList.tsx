import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobContractModerationStatus } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { JobPostClientTipsButton } from '@/features/jobs/client/JobPostClientTipsButton';
import { OwnJobList } from '@/features/jobs/list/OwnJobList';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';

import { ApplicantFilters } from './ApplicantFilters';
import type {
  ApplicantListFilters,
  ApplicantTab,
  ClientContractListStatus,
  ListedFilters,
} from './applicantFilters';
import { ApplicantModeration } from './ApplicantModeration';
import { ApplicantRow } from './ApplicantRow';
import { useApplicants, useFilteredCount } from './useApplicants';

interface ApplicantListProps extends ApplicantListFilters {
  readonly post: JobPost;
  /** Given where the list stands beside what it opens; null while nothing is. */
  readonly selectedContractId?: number | null;
  readonly onRefresh: () => void;
  readonly onChangeTab: (tab: ApplicantTab) => void;
  readonly onChangeStatus: (status: ClientContractListStatus | null) => void;
  readonly onChangeModerationStatus: (status: JobContractModerationStatus) => void;
  readonly onClear: () => void;
}

export function ApplicantList(props: ApplicantListProps) {
  const { post, status, refreshKey, selectedContractId, onRefresh } = props;
  const [isAdminMode] = useAdminModeToggle();
  const list = useApplicants({ ...props, jobPostSlug: post.slug });
  const filteredCount = useFilteredCount(post.slug);
  const { tab, moderationStatus } = list.metadata ?? props;

  return (
    <OwnJobList
      filters={<ApplicantFilters {...props} filteredCount={filteredCount} total={list.total} />}
      header={
        isAdminMode ? (
          <ApplicantModeration
            jobPostSlug={post.slug}
            onChange={props.onChangeModerationStatus}
            value={props.moderationStatus}
          />
        ) : null
      }
      id="contract-list-client-flatlist"
      isFiltered={status !== null || list.metadata?.allTotal !== 0}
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
          isBesideContract={selectedContractId !== undefined}
          isSelected={contract.id === selectedContractId}
          listed={{ tab, moderationStatus } as ListedFilters}
          onRefresh={onRefresh}
          post={post}
          refreshKey={refreshKey}
          status={status}
        />
      )}
    </OwnJobList>
  );
}

const styles = StyleSheet.create({ tips: { alignItems: 'center' } });
