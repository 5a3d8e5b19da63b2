import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getJobPostTitle } from '@/domain/jobs/jobPostTitle';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill } from '@/ui/controls/FilterPill';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { ScrollView } from '@/ui/scrolling/ScrollView';

import { JobBoardAppliedAndPostedFilterBar } from '../list/JobBoardAppliedAndPostedFilterBar';
import { OwnJobList } from '../list/OwnJobList';
import {
  type ApplicantContractListStatus,
  getApplicantContractListStatusOptions,
} from './applicantContractStatus';
import { AppliedJobRow } from './AppliedJobRow';
import { type AppliedJobsParams, useAppliedJobs } from './useAppliedJobs';

interface JobContractForApplicantListProps extends AppliedJobsParams {
  readonly onChangeForProfile: (slug: string | null) => void;
  readonly onChangeStatus: (status: ApplicantContractListStatus | null) => void;
  readonly onClearFilters: () => void;
}

/** What a member applied for. */
export function JobContractForApplicantList(props: JobContractForApplicantListProps) {
  const { viewerSession, memberSlug, forProfileSlug, jobPostSlug, status, onChangeStatus, onClearFilters } =
    props;
  const list = useAppliedJobs(props);
  const post = list.req.data?.[0]?.post;

  return (
    <OwnJobList
      filters={
        jobPostSlug ? (
          <OnePostFilter onClear={onClearFilters} title={post ? getJobPostTitle(post) : null} />
        ) : (
          <JobBoardAppliedAndPostedFilterBar
            active={Boolean(forProfileSlug || status)}
            forProfileSlug={forProfileSlug}
            onChangeForProfile={memberSlug ? null : props.onChangeForProfile}
            onClearFilters={onClearFilters}
            viewerSession={viewerSession}
          >
            <FilterPill
              label={status ? undefined : t('jobStatus')}
              onChange={onChangeStatus}
              options={getApplicantContractListStatusOptions()}
              value={status}
            />
          </JobBoardAppliedAndPostedFilterBar>
        )
      }
      id="contract-list-applicant-flatlist"
      isFiltered={Boolean(forProfileSlug || status)}
      keyOf={({ id }) => id}
      list={list}
      noMatchText={t('noMatchingApplications')}
      noneAction={
        memberSlug ? null : (
          <ButtonLink buttonStyle="primary" {...getJobBoardRoute({ refreshKey: null, tab: 'all' })}>
            {t('viewAllPosts')}
          </ButtonLink>
        )
      }
      noneText={t('noApplicationsYet')}
    >
      {(contract) => <AppliedJobRow contract={contract} />}
    </OwnJobList>
  );
}

function OnePostFilter({ title, onClear }: { readonly title: string | null; readonly onClear: () => void }) {
  return (
    <View style={styles.post}>
      {title ? (
        <ScrollView contentContainerStyle={styles.pills} horizontal showsHorizontalScrollIndicator={false}>
          <FilterBarWrapper filtersActive onClear={onClear}>
            <FilterPill active label={title} />
          </FilterBarWrapper>
        </ScrollView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  post: { minHeight: 55 },
  pills: { alignItems: 'center', paddingHorizontal: 10 },
});
