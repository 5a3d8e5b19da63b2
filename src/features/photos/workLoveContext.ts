import type { WorkLoveContext } from '@/domain/works/workApi';

import { parseWorkCollectionId } from './parseWorkCollectionId';

/** Tells the service in which feed, profile or list a work was loved. */
export function getWorkLoveContextFromCollectionId(collectionId: string): WorkLoveContext {
  const { collectionType, collectionParams } = parseWorkCollectionId(collectionId);
  const { categorySlugs, slug } = collectionParams ?? {};
  const [primaryFeedCategorySlug] = typeof categorySlugs === 'string' ? categorySlugs.split(',') : [];
  return {
    collectionType,
    collectionParams,
    ...(collectionType === 'profile' && typeof slug === 'string' && slug && { lovedFromProfileSlug: slug }),
    ...(primaryFeedCategorySlug && { primaryFeedCategorySlug }),
  };
}
