import type { JobPost } from '@/domain/jobs/jobPost';
import { getConversationRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

/** Writes to the poster of a job about it. */
export function getJobConversationRoute({
  id,
  slug,
  posterProfile,
}: Pick<JobPost, 'id' | 'slug' | 'posterProfile'>): RouteRecord {
  return getConversationRoute({
    otherSlug: posterProfile.slug,
    message: true,
    body: null,
    relatedContentId: id,
    relatedContentSlug: slug,
    relatedContentType: 'jobPost',
  });
}
