import type { Work } from './work';

/** Its genres and keywords with the main one, which whoever edits them names apart from its tags. */
export function getWorkGenres({
  primaryCategory,
  tags,
}: Pick<Work, 'primaryCategory' | 'tags'>): readonly string[] {
  return primaryCategory && !tags.includes(primaryCategory) ? [primaryCategory, ...tags] : tags;
}
