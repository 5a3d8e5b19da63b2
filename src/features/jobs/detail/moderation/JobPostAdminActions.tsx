import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { RejectedLevel, securityLevels } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { fetchAdminJobPost } from '../../jobPostStaffApi';
import { JobPostAdminNote } from './JobPostAdminNote';
import { JobPostModerationForm } from './JobPostModerationForm';
import { PosterJobCounts } from './PosterJobCounts';

interface JobPostAdminActionsProps {
  readonly jobPost: JobPost;
  /** Called when a decision has been taken. */
  readonly onDone: () => void;
}

/** Where staff decide about a job post. */
export function JobPostAdminActions({ jobPost, onDone }: JobPostAdminActionsProps) {
  const { colors } = useTheme();
  const { slug, moderationStatus, posterProfile } = jobPost;
  const staffRecord = useFetcher(fetchAdminJobPost, { jobPostSlug: slug });
  const divider = <View style={[styles.divider, { backgroundColor: colors.divider }]} />;

  return (
    <View style={[styles.box, { borderColor: colors.divider }]}>
      <Heading>{t('adminReview')}</Heading>
      <PosterStatus poster={posterProfile} />
      {moderationStatus === 'rejected' ? (
        <Text color={colors.rejectButtonBg} size={16} weight={600}>
          {t('rejectedForGood')}
        </Text>
      ) : (
        <JobPostModerationForm
          jobPost={jobPost}
          onDone={() => {
            onDone();
            void staffRecord.refresh();
          }}
        />
      )}
      {divider}
      <JobPostAdminNote fetcher={staffRecord} jobPostSlug={slug} />
      {divider}
      <PosterJobCounts posterSlug={posterProfile.slug} />
    </View>
  );
}

function PosterStatus({ poster }: { readonly poster: JobPost['posterProfile'] }) {
  const { colors } = useTheme();
  const { slug, securityLevel } = poster;
  return (
    <Link {...getAdminRoute(`/portfolio-review/${slug}`)} hitSlop={10} style={styles.status}>
      <Text color={colors.slightlyMuted} size={14} style={styles.text}>
        {`${t('posterStatus')} `}
        <Text color={securityLevel === RejectedLevel ? colors.profileRejected : undefined} weight={600}>
          {securityLevels[securityLevel]}
        </Text>
        {` · ${t('reviewProfile')}`}
      </Text>
      <ChevronRightIcon color={colors.muted} size={10} />
    </Link>
  );
}

const styles = StyleSheet.create({
  box: { gap: 20, padding: 20, borderWidth: 1, borderRadius: 10 },
  divider: { height: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
