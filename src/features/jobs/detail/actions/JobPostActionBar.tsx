import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient, isJobPostScheduled } from '@/domain/jobs/jobPostRules';
import { BlockedStatusInfo } from '@/features/people/BlockedStatusInfo';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ApplicationCount } from '../useJobPostApplicationCount';
import { EditJobPostButton } from './EditJobPostButton';
import { getClosedText } from './getClosedText';
import { JobPostApplicantActions } from './JobPostApplicantActions';
import { JobPostApplications } from './JobPostApplications';
import { JobPostClientActions } from './JobPostClientActions';

const HEIGHT = 48;

interface JobPostActionBarProps {
  readonly jobPost: JobPost;
  /** Leads to the applications too. */
  readonly showApplications: boolean;
  readonly applicationCount: ApplicationCount;
  readonly onViewTips: () => void;
  readonly onRefresh: () => void;
}

/** What one mainly does with a job post; or why nothing can be done. */
export function JobPostActionBar(props: JobPostActionBarProps) {
  const { jobPost, showApplications, applicationCount, onViewTips, onRefresh } = props;
  const { colors } = useTheme();
  const isClient = isJobClient(jobPost, useSession());
  const closedText = getClosedText(jobPost, { isClient });
  const isScheduled = useAsTimePasses(() => isJobPostScheduled(jobPost));

  if (closedText) {
    return (
      <View style={[styles.panel, { backgroundColor: colors.panel2 }]}>
        <Text center color={colors.semiMuted} size={16} weight={500}>
          {t(closedText)}
        </Text>
      </View>
    );
  }
  if (jobPost.posterProfile.blockStatus) {
    return <BlockedStatusInfo height={HEIGHT} profile={jobPost.posterProfile} />;
  }
  if (isScheduled) {
    const date = formatLocaleDateTime(jobPost.openDate!, { month: 'short', day: 'numeric' });
    return (
      <View style={[styles.panel, styles.scheduled, { borderColor: colors.divider }]}>
        <Text center style={styles.text}>
          {t('jobPostWillOpenOn', { date })}
        </Text>
        {isClient ? <EditJobPostButton jobPost={jobPost} /> : null}
      </View>
    );
  }

  return (
    <View style={styles.column}>
      {isClient ? (
        <JobPostClientActions jobPost={jobPost} onRefresh={onRefresh} />
      ) : (
        <JobPostApplicantActions jobPost={jobPost} onRefresh={onRefresh} />
      )}
      {showApplications ? (
        <JobPostApplications
          count={applicationCount}
          isClient={isClient}
          jobPostSlug={jobPost.slug}
          onViewTips={onViewTips}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: HEIGHT, justifyContent: 'center', paddingHorizontal: 15, borderRadius: 10 },
  scheduled: { flexDirection: 'row', alignItems: 'center', gap: 10, borderWidth: 1 },
  text: { flexShrink: 1 },
  column: { width: '100%', maxWidth: 450, alignSelf: 'center', gap: 10 },
});
