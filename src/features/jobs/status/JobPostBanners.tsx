import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostScheduled } from '@/domain/jobs/jobPostRules';
import {
  JOBS_REJECTED_JOB_POST_ARTICLE_ID,
  JOBS_RESTRICTED_JOB_POST_ARTICLE_ID,
  JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID,
} from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { TextBadge } from '../list/TextBadge';
import { getJobPostStatusInfo } from './getJobPostStatusInfo';
import { getJobPostDistributionBanner } from './jobPostBanners';

const ARTICLES = {
  rejected: { label: t('rejected'), articleId: JOBS_REJECTED_JOB_POST_ARTICLE_ID },
  under_review: { label: t('inReview'), articleId: JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID },
  restricted: { label: t('restricted'), articleId: JOBS_RESTRICTED_JOB_POST_ARTICLE_ID },
} as const;

interface JobPostBannerProps {
  readonly jobPost: JobPost;
}

/** Tells the client why members don't find the post. */
export function JobPostDistributionBanner({ jobPost }: JobPostBannerProps) {
  const banner = useAsTimePasses(() => getJobPostDistributionBanner(jobPost));
  if (banner === 'scheduled') return <JobPostStatusBanner jobPost={jobPost} />;
  return banner && <ModerationBanner {...ARTICLES[banner]} isBad={banner === 'rejected'} />;
}

export function JobPostStatusBanner({ jobPost }: JobPostBannerProps) {
  const { colors } = useTheme();
  const isScheduled = useAsTimePasses(() => isJobPostScheduled(jobPost));
  const { label, color } = getJobPostStatusInfo(jobPost, isScheduled, colors);
  return (
    <View style={styles.row}>
      <Badge color={color} label={label} />
    </View>
  );
}

interface ModerationBannerProps {
  readonly label: string;
  readonly articleId: string;
  readonly isBad: boolean;
}

/** A press explains what our team decided. */
function ModerationBanner({ label, articleId, isBad }: ModerationBannerProps) {
  const { colors } = useTheme();
  return (
    <HelpDocModalToggle articleId={articleId} containerStyle={styles.row}>
      <Badge color={isBad ? colors.destructiveFg : colors.semiMuted} label={label} />
      <View style={styles.more}>
        <Text color={colors.semiMuted}>{t('learnMore')}</Text>
        <HelpCircleOutlineIcon color={colors.semiMuted} size={14} />
      </View>
    </HelpDocModalToggle>
  );
}

function Badge({ color, label }: { readonly color: string; readonly label: string }) {
  return (
    <TextBadge color={color} paddingHorizontal={6} paddingVertical={2} textSize={14}>
      {label}
    </TextBadge>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
