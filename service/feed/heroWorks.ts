import type { Db } from '../db';
import { getPrint } from '../pictures/prints';
import { type StoredWork, works } from '../work/works';
import { standsFor } from './genres';
import { createWorkFilter } from './visible';

/** The best-loved work of each genre that has any, by genre. */
export function getHeroWorks(db: Db, genres: readonly string[]): [string, StoredWork][] {
  const isShown = createWorkFilter(db, null, { excludeSensitiveContent: true, isFeed: true });
  const all = db
    .get(works)
    .all.filter(isShown)
    .sort((a, b) => b.lovedBy.size - a.lovedBy.size);
  const seen = new Set<number>();
  return genres.flatMap((genre) => {
    const ofGenre = all.filter(({ primaryCategory }) => primaryCategory === genre);
    const isFresh = ({ print }: StoredWork) =>
      print !== null && !seen.has(print) && standsFor(genre, getPrint(print));
    const hero = ofGenre.find(isFresh) ?? ofGenre[0];
    if (typeof hero?.print === 'number') seen.add(hero.print);
    return hero ? [[genre, hero]] : [];
  });
}
