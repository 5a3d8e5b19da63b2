import { WorkCollectionType } from '@/core/vocabulary/enums';
import { GLOBAL_CONTENT_CATEGORY_SLUG } from '@/core/vocabulary/genres';
import { parseWorkCollectionId } from '@/features/photos/parseWorkCollectionId';

/** The genre whose feed shows a work; null for works that stand elsewhere. */
export function getFeedGenre(collectionId: string | null): string | null {
  if (!collectionId) return null;
  const { collectionType, collectionParams } = parseWorkCollectionId(collectionId);
  if (collectionType !== WorkCollectionType.GlobalFeed) return null;
  const slugs = String(collectionParams?.categorySlugs as string);
  return slugs.split(',')[0] || GLOBAL_CONTENT_CATEGORY_SLUG;
}
