import type { JobPost } from '../jobPost';
import { isJobPostScheduled } from '../jobPostRules';

type Post = Pick<JobPost, 'status' | 'moderationStatus' | 'openDate'>;

export function shouldShowJobPostInReviewBanner({ moderationStatus }: Pick<JobPost, 'moderationStatus'>) {
  return moderationStatus === 'under_review';
}

/** Why a post isn't, or isn't yet, where members look for it. */
export function getJobPostDistributionBanner(
  post: Post,
): 'rejected' | 'scheduled' | 'under_review' | 'restricted' | null {
  const { moderationStatus } = post;
  if (moderationStatus === 'rejected') return 'rejected';
  if (isJobPostScheduled(post)) return 'scheduled';
  return moderationStatus === 'approved' ? null : moderationStatus;
}

/** Only the client hears of it, and only while it matters. */
export function shouldShowJobPostDistributionBanner({
  jobPost,
  isClient,
}: {
  readonly jobPost: Post;
  readonly isClient: boolean;
}): boolean {
  const banner = getJobPostDistributionBanner(jobPost);
  const isOver = ['draft', 'filled', 'canceled'].includes(jobPost.status);
  return isClient && (banner === 'rejected' || (banner !== null && !isOver));
}
