import { slugFrom } from '@/core/texts/strings';
import type { RouteRecord } from '@/navigation/routeNames';

import type { JobPost } from './jobPost';
import { getJobPostTitle } from './jobPostTitle';

type NamedJobPost = Pick<
  JobPost,
  'slug' | 'specialtyName' | 'maxAcceptedContracts' | 'jobType' | 'preferGender' | 'targetLocation'
>;

/** A post's page is addressed with its title, and found by the slug at the end. */
export function getJobPostFullSlug(post: NamedJobPost): string {
  if (!post.specialtyName) return post.slug;
  return `${slugFrom(getJobPostTitle(post, { includeLocation: true }))}-${post.slug}`;
}

export function getJobPostRoute(post: NamedJobPost): RouteRecord {
  return { routeName: 'job-post-detail', params: { slug: getJobPostFullSlug(post) } };
}

/** The post's own slug, whatever title an address writes before it. */
export function getCleanJobPostSlug(value: string | number | null | undefined): string | null {
  return (
    String(value ?? '')
      .split('-')
      .at(-1)!
      .trim() || null
  );
}
