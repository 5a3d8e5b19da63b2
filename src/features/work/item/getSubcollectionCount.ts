import { isRecord } from '@/core/errors';

/** How many works the one shown in a list stands for: those of its editorial, or of its poster's batch. */
export function getSubcollectionCount(collectionEntry: unknown): number {
  if (!isRecord(collectionEntry)) return 1;
  return Number(collectionEntry.editorialCount || collectionEntry.postCount) || 1;
}
