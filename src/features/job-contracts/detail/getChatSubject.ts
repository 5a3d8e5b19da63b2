import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';

/** What is said on an application's page is about. Its client doesn't know of a draft: to them it is the post alone. */
export function getChatSubject({ id, status }: JobContract, jobPost: JobPost) {
  const isDraft = status === 'draft';
  return {
    relatedContentType: isDraft ? 'jobPost' : 'jobContract',
    relatedContentId: isDraft ? jobPost.id : id,
    relatedContentSlug: jobPost.slug,
  } as const;
}
