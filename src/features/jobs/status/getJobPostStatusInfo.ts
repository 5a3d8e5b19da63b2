import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { ThemeColors } from '@/ui/theme/palette';

import { jobPostStatusLabels } from './jobPostStatusLabels';

/** How a post stands, in a word and its colour. */
export function getJobPostStatusInfo(
  post: Pick<JobPost, 'status'>,
  isScheduled: boolean,
  colors: ThemeColors,
): { readonly label: string; readonly color: string } {
  if (isScheduled) return { label: t('scheduled'), color: colors.accentLight };

  const label = jobPostStatusLabels[post.status];
  if (post.status === 'draft') return { label, color: colors.destructiveFg };
  return { label, color: post.status === 'filled' ? colors.successText2 : colors.semiMuted };
}
