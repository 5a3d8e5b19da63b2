import { isGlobalContentCategory, shouldGenreHaveCredits } from '@/core/vocabulary/genres';
import type { Work } from '@/domain/works/work';

/** Whether photos that take a team name nobody but one person. */
export function lacksTeamCredits(works: readonly Pick<Work, 'credits' | 'tags'>[]): boolean {
  const genres = works.flatMap(({ tags }) => tags).filter((slug) => !isGlobalContentCategory(slug));
  return works.every(({ credits }) => credits.length === 1) && genres.some(shouldGenreHaveCredits);
}
