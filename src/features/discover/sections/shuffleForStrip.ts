import { shuffle } from '@/core/lists';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';

/** In a new order each time, those with works first. */
export function shuffleForStrip(members: readonly ProfileWithWork[]): ProfileWithWork[] {
  const shuffled = [...members];
  shuffle(shuffled);
  return shuffled.sort((a, b) => Number(b.works.length > 0) - Number(a.works.length > 0));
}
