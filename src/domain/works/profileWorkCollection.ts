import type { ApiClient } from '@/core/api/ApiClient';

import { fetchWorksForProfile } from './profileWorkApi';
import type { WorkCollectionFetchParams, WorkCollectionPage } from './workCollection';

const PROFILE_WORK_TYPES = ['hot', 'latest', 'popular', 'loved', 'covers', 'private'] as const;

/** Which of a profile's works a list holds; "loved" are the ones that it loves, whoever made them. */
export type ProfileWorkType = (typeof PROFILE_WORK_TYPES)[number];

export const DEFAULT_PROFILE_WORKS_TYPE: ProfileWorkType = 'hot';

export function getProfileWorksCollectionId(
  profileSlug: string,
  type?: ProfileWorkType | null,
  categorySlug?: string | null,
): string {
  const id = `profile/${profileSlug}/${type ?? DEFAULT_PROFILE_WORKS_TYPE}`;
  return categorySlug ? `${id}/${categorySlug}` : id;
}

export function parseProfileWorkType(text: string | null | undefined): ProfileWorkType {
  return PROFILE_WORK_TYPES.find((type) => type === text) ?? DEFAULT_PROFILE_WORKS_TYPE;
}

export function fetchProfileWorkCollection(
  apiClient: ApiClient,
  { collectionId, offset, limit, extraParams, excludeSensitiveContent }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const [, slug = '', type, categorySlug] = collectionId.split('/');
  const choice = extraParams?.excludeSensitiveContent;
  return fetchWorksForProfile({
    apiClient,
    slug,
    type: parseProfileWorkType(type),
    categorySlug: categorySlug || null,
    experimentalFeed: extraParams?.experimentalFeed === true,
    excludeSensitiveContent: typeof choice === 'boolean' ? choice : Boolean(excludeSensitiveContent),
    offset,
    limit,
  });
}
