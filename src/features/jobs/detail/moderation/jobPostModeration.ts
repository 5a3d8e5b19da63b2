import { t } from '@/core/texts/translations';
import type { JobPost, JobPostChangeLog } from '@/domain/jobs/jobPost';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { ThemeColors } from '@/ui/theme/palette';

import {
  approveJobPost,
  markJobPostRestricted,
  markJobPostUnderReview,
  rejectJobPost,
} from '../../jobPostStaffApi';

export interface ModerationAction {
  readonly value: 'approve' | 'reject' | 'underReview' | 'restrict';
  readonly label: string;
  readonly send: typeof approveJobPost;
  readonly success: string;
  readonly failure: string;
  readonly getColor: (colors: ThemeColors) => string;
  /** What the action makes of a post: who has it is not offered it again. */
  readonly result: JobPost['moderationStatus'];
}

const ACTIONS: readonly ModerationAction[] = [
  {
    value: 'approve',
    label: t('approve'),
    send: approveJobPost,
    success: 'Job post approved',
    failure: 'Unable to approve job. Please try again.',
    getColor: ({ approveButtonBg }) => approveButtonBg,
    result: 'approved',
  },
  {
    value: 'reject',
    label: t('rejectCancel'),
    send: rejectJobPost,
    success: 'Job post rejected and canceled',
    failure: 'Unable to reject and cancel job. Please try again.',
    getColor: ({ rejectButtonBg }) => rejectButtonBg,
    result: 'rejected',
  },
  {
    value: 'underReview',
    label: t('underReview'),
    send: markJobPostUnderReview,
    success: 'Job post under review',
    failure: 'Unable to set job post under review. Please try again.',
    getColor: ({ warningBg }) => warningBg,
    result: 'under_review',
  },
  {
    value: 'restrict',
    label: t('restrict'),
    send: markJobPostRestricted,
    success: 'Job post restricted',
    failure: 'Unable to set job post restricted. Please try again.',
    getColor: () => '#804b35',
    result: 'restricted',
  },
];

export function getModerationActions({
  moderationStatus,
}: Pick<JobPost, 'moderationStatus'>): readonly ModerationAction[] {
  return ACTIONS.filter(({ result }) => result !== moderationStatus);
}

/** Whether the client waits to hear of an approval; null while nobody can tell. */
export function isApprovalAwaited(
  { moderationStatus }: Pick<JobPost, 'moderationStatus'>,
  changeLogs: readonly JobPostChangeLog[] | null,
): boolean | null {
  if (moderationStatus === 'under_review') return true;
  if (!changeLogs) return null;
  const last = changeLogs.findLast(({ updatedValues }) => updatedValues.moderationStatus);
  return last?.updatedValues.moderationStatus?.newValue === 'under_review' && isStaffAdmin(last.editor);
}
