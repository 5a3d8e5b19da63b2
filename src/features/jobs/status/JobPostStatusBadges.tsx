import { StyleSheet, View } from 'react-native';

import { getOwn } from '@/core/store/keyedRecord';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPost, JobPostModerationStatus } from '@/domain/jobs/jobPost';
import { isJobPostScheduled } from '@/domain/jobs/jobPostRules';
import type { ThemeColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { TextBadge } from '../list/TextBadge';
import { getJobPostStatusInfo } from './getJobPostStatusInfo';

const MODERATION: Readonly<
  Record<JobPostModerationStatus, { readonly label: string; readonly color: keyof ThemeColors }>
> = {
  under_review: { label: t('inReview'), color: 'semiMuted' },
  approved: { label: t('approved'), color: 'successText2' },
  rejected: { label: t('rejected'), color: 'submissionRejected' },
  restricted: { label: t('restricted'), color: 'semiMuted' },
};

const SIZES = {
  verySmall: { textSize: 12, paddingVertical: 1, paddingHorizontal: 4 },
  small: { textSize: 14, paddingVertical: 2, paddingHorizontal: 6 },
  large: { textSize: 16, paddingVertical: 4, paddingHorizontal: 8 },
} as const;

interface JobPostStatusBadgesProps {
  readonly jobPost: JobPost;
  readonly showPostStatus?: boolean;
  readonly showModerationStatus?: boolean;
  readonly showClientStatus?: boolean;
  readonly size?: keyof typeof SIZES;
  readonly fullWidth?: boolean;
}

/** How a post stands with its client and with our team. */
export function JobPostStatusBadges(props: JobPostStatusBadgesProps) {
  const { jobPost, showPostStatus, showModerationStatus, showClientStatus, fullWidth } = props;
  const { colors } = useTheme();
  const isScheduled = useAsTimePasses(() => isJobPostScheduled(jobPost));
  const moderation = getOwn(MODERATION, jobPost.moderationStatus);
  const badges = [
    ...(showPostStatus ? [getJobPostStatusInfo(jobPost, isScheduled, colors)] : []),
    ...(showModerationStatus && moderation
      ? [{ label: moderation.label, color: colors[moderation.color] }]
      : []),
    ...(showClientStatus && jobPost.clientStatus === 'archived'
      ? [{ label: 'archived', color: colors.semiMuted }]
      : []),
  ];

  return (
    <View style={styles.row}>
      {badges.map(({ label, color }) => (
        <View key={label} style={fullWidth && styles.wide}>
          <TextBadge {...SIZES[props.size ?? 'large']} color={color}>
            {label}
          </TextBadge>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, wide: { flex: 1 } });
