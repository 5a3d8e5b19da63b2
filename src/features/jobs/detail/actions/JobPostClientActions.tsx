import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPost } from '@/domain/jobs/jobPost';
import { reopenJobPostApplications } from '@/domain/jobs/jobPostApi';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useAction } from '@/ui/dialogs/useAction';
import { ButtonLink } from '@/ui/navigation/ButtonLink';

import { copyJobPostLink } from '../../client/copyJobPostLink';
import { getJobPostEditRoute } from '../../client/getJobPostEditRoute';
import { EditJobPostButton } from './EditJobPostButton';
import { ShareJobPostButton } from './ShareJobPostButton';

interface JobPostClientActionsProps {
  readonly jobPost: JobPost;
  readonly onRefresh: () => void;
}

/** The next step for who offers the job. */
export function JobPostClientActions({ jobPost, onRefresh }: JobPostClientActionsProps) {
  const apiClient = useApiClient();
  if (jobPost.status === 'draft') {
    return (
      <ButtonLink {...getJobPostEditRoute(jobPost)} buttonStyle="primary" textWeight={600}>
        {t('finishYourPost')}
      </ButtonLink>
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.main}>
        {jobPost.status === 'open' ? (
          <SimpleButton
            onPress={() => void copyJobPostLink(apiClient, jobPost)}
            style="primary"
            textWeight={600}
          >
            {t('copyLink')}
          </SimpleButton>
        ) : (
          <ReopenButton jobPost={jobPost} onRefresh={onRefresh} />
        )}
      </View>
      {jobPost.status === 'open' ? <ShareJobPostButton jobPost={jobPost} /> : null}
      <EditJobPostButton jobPost={jobPost} />
    </View>
  );
}

/** Takes applications again, until their last day. */
function ReopenButton({ jobPost, onRefresh }: JobPostClientActionsProps) {
  const apiClient = useApiClient();
  const [isBusy, run] = useAction(t('unableToReopenApplications'));
  const isTooLate = useAsTimePasses(() => hadLastDay(jobPost));

  const reopen = async () => {
    await run(async () => {
      await reopenJobPostApplications(apiClient, { jobPostSlug: jobPost.slug, changeLogNote: null });
      showActionFeedback({ type: 'info', message: t('applicationsReopened') });
    });
    onRefresh(); // also after a failure: only the answer may be lost
  };

  return (
    <SimpleButton
      disabled={isTooLate || isBusy}
      loading={isBusy}
      onPress={() => void reopen()}
      style="primary"
      textWeight={600}
    >
      {t(isTooLate ? 'applicationsWereClosed' : 'reopen')}
    </SimpleButton>
  );
}

const hadLastDay = ({ dateApplicationsClose: date }: JobPost) => date !== null && date < Date.now();

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  main: { flex: 1 },
});
