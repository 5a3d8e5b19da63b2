import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostDraftComplete } from '@/domain/jobs/jobPostRules';
import type { RouteRecord } from '@/navigation/routeNames';

/** Where the client goes on with a post. A draft that lacks something begins where the wizard finds the gap. */
export function getJobPostEditRoute(post: JobPost): RouteRecord {
  const step = post.status !== 'draft' ? 'editPost' : isJobPostDraftComplete(post) ? 'review' : null;
  return {
    routeName: 'post-job',
    params: { jobPostSlug: post.slug, slug: post.posterProfile.slug, ...(step && { step }) },
  };
}
