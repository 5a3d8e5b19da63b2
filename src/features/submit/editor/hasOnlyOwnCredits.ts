import { isGlobalContentCategory, shouldGenreHaveCredits } from '@/core/vocabulary/genres';
import type { Work } from '@/domain/works/work';

/** Whether nobody but the submitter is credited on works of a kind that takes a team. */
export function hasOnlyOwnCredits(works: readonly Pick<Work, 'credits' | 'tags'>[]): boolean {
  const genres = works.flatMap(({ tags }) => tags).filter((slug) => !isGlobalContentCategory(slug));
  return works.every(({ credits }) => credits.length === 1) && genres.some(shouldGenreHaveCredits);
}
