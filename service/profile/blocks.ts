import type { BlockStatus } from '@/features/profile/profile';

import type { Db } from '../db';
import { members } from './members';

/** Who blocks whom, as "who/whom". */
export class Blocks {
  private readonly pairs = new Set<string>();

  add(who: number, whom: number) {
    this.pairs.add(`${who}/${whom}`);
  }

  remove(who: number, whom: number) {
    this.pairs.delete(`${who}/${whom}`);
  }

  has(who: number, whom: number): boolean {
    return this.pairs.has(`${who}/${whom}`);
  }

  /** Everybody on the other side of a block with this member. */
  around(id: number | null): ReadonlySet<number> {
    const pairs = [...this.pairs].map((pair) => pair.split('/').map(Number));
    return new Set(
      pairs
        .filter((pair) => id !== null && pair.includes(id))
        .flat()
        .filter((other) => other !== id),
    );
  }

  status(viewerId: number | null, id: number): BlockStatus | null {
    if (viewerId === null || this.pairs.size === 0) return null;
    if (this.has(viewerId, id)) return 'blockedByViewer';
    return this.has(id, viewerId) ? 'blockedByOther' : null;
  }
}

export function blocks(db: Db): Blocks {
  const found = new Blocks();
  const id = (slug: string) => db.get(members).bySlug(slug)?.id ?? 0;
  found.add(id('mirelapetrosian'), id('bastianquellmalzer'));
  found.add(id('gideonrustenmoor'), id('mirelapetrosian'));
  return found;
}

/** The works that members keep from themselves. */
export function blockedWorks(): Blocks {
  return new Blocks();
}
