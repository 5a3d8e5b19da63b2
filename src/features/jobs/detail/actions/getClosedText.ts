import type { TextKey } from '@/core/texts/translations';
import { RejectedLevel } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostEnded } from '@/domain/jobs/jobPostRules';

/** Why nothing can be done about a post any more; null as long as something can. */
export function getClosedText(
  { status, posterProfile }: Pick<JobPost, 'status' | 'posterProfile'>,
  { isClient }: { readonly isClient: boolean },
): TextKey | null {
  const isOver = isJobPostEnded({ status, posterProfile });
  const isPosterRejected = posterProfile.securityLevel === RejectedLevel;
  if (!isOver && (isClient || (status !== 'applicationsClosed' && !isPosterRejected))) return null;
  if (status === 'applicationsClosed') return 'applicationsWereClosed';
  return isPosterRejected ? 'applicationsPendingReview' : 'postIsClosed';
}
