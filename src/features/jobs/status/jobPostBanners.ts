import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostScheduled } from '@/domain/jobs/jobPostRules';

type Post = Pick<JobPost, 'status' | 'moderationStatus' | 'openDate'>;

export function shouldShowJobPostInReviewBanner({ moderationStatus }: Pick<JobPost, 'moderationStatus'>) {
  return moderationStatus === 'under_review';
}

const DECISIONS = ['rejected', 'under_review', 'restricted'] as const;

/** Why a post isn't, or isn't yet, where members look for it. */
export function getJobPostDistributionBanner(post: Post): (typeof DECISIONS)[number] | 'scheduled' | null {
  const { moderationStatus } = post;
  if (moderationStatus === 'rejected') return 'rejected';
  if (isJobPostScheduled(post)) return 'scheduled';
  return DECISIONS.find((decision) => decision === moderationStatus) ?? null;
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
