import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost, JobPostChangeLog } from '@/domain/jobs/jobPost';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Heading } from '@/ui/theme/Heading';

import type { ChangeLogEntryProps } from '../history/changeLogEntry';
import { ChangeLogList } from '../history/ChangeLogList';
import { sortNewestFirst } from '../history/combineChangeLogEntries';
import { getJobPostChangeLogEntryProps } from '../history/jobPostChangeLogEntries';
import { useJobPostChangeLogFetcher } from '../history/useJobPostChangeLogFetcher';

interface JobPostHistoryProps {
  readonly jobPost: JobPost;
  readonly isClient: boolean;
}

/** What became of a post since it was written. */
export function JobPostHistory({ jobPost, isClient }: JobPostHistoryProps) {
  const isDraft = jobPost.status === 'draft';
  const { data, error, refresh } = useJobPostChangeLogFetcher({ jobPostSlug: isDraft ? null : jobPost.slug });

  return (
    <View style={styles.section}>
      <Heading>{t('jobPostHistory')}</Heading>
      {isDraft ? (
        <ChangeLogList changeLogs={[getDraftEntry(jobPost)]} />
      ) : (
        <LoadingContent req={{ data, error: data ? null : error, refresh }} style={styles.list}>
          {(changeLogs) => (
            <JobPostChangeLogList changeLogs={changeLogs} isClient={isClient} jobPost={jobPost} />
          )}
        </LoadingContent>
      )}
    </View>
  );
}

interface JobPostChangeLogListProps extends JobPostHistoryProps {
  readonly changeLogs: readonly JobPostChangeLog[];
}

export function JobPostChangeLogList({ jobPost, isClient, changeLogs }: JobPostChangeLogListProps) {
  const entries = getJobPostChangeLogEntryProps({
    jobPost,
    changeLogs,
    minDate: null,
    maxDate: null,
    isClient,
    showModerationUpdates: isClient,
  });
  return <ChangeLogList changeLogs={sortNewestFirst(entries)} />;
}

function getDraftEntry({ dateCreated, posterProfile, createdByProfile }: JobPost): ChangeLogEntryProps {
  return {
    date: dateCreated,
    summaryText: 'draft created',
    paymentInfo: null,
    forProfile: posterProfile,
    editor: createdByProfile,
    isViewerOwner: true,
    displayUpdatedValues: null,
    note: null,
    isPrivate: false,
    isNew: false,
  };
}

const styles = StyleSheet.create({ section: { gap: 20 }, list: { minHeight: 50 } });
