import type { Db } from '../db';
import { type StoredWork, works } from '../work/works';
import { createWorkFilter } from './visible';

/** The best-loved work of each genre that has any, by genre. */
export function getHeroWorks(db: Db, genres: readonly string[]): [string, StoredWork][] {
  const isShown = createWorkFilter(db, null, { excludeSensitiveContent: true });
  const all = db
    .get(works)
    .all.filter(isShown)
    .sort((a, b) => b.lovedBy.size - a.lovedBy.size);
  return genres.flatMap((genre) => {
    const hero = all.find(({ primaryCategory }) => primaryCategory === genre);
    return hero ? [[genre, hero]] : [];
  });
}
