import type { BlockStatus } from '@/domain/profile/profile';

import type { Db } from '../db';
import { members } from './members';

/** Who blocks whom, or what. */
export class Blocks {
  private readonly byBlocker = new Map<number, Set<number>>();

  add(who: number, whom: number) {
    const blocked = this.byBlocker.get(who) ?? new Set();
    this.byBlocker.set(who, blocked.add(whom));
  }

  remove(who: number, whom: number) {
    this.byBlocker.get(who)?.delete(whom);
  }

  /** One profile goes on as a part of another: whom it kept away stays away, and so does it. */
  handOver(from: number, to: number) {
    for (const pair of this.pairs.filter((one) => one.includes(from))) {
      const [who = to, whom = to] = pair.map((id) => (id === from ? to : id));
      this.remove(...pair);
      if (who !== whom) this.add(who, whom);
    }
  }

  /** The latest first. */
  by(who: number): readonly number[] {
    return [...(this.byBlocker.get(who) ?? [])].reverse();
  }

  has(who: number, whom: number): boolean {
    return this.byBlocker.get(who)?.has(whom) ?? false;
  }

  get pairs(): [who: number, whom: number][] {
    return [...this.byBlocker].flatMap(([who, blocked]) =>
      [...blocked].map((whom): [number, number] => [who, whom]),
    );
  }

  /** Everybody on the other side of a block with this member. */
  around(id: number | null): ReadonlySet<number> {
    const own = this.pairs.filter((pair) => id !== null && pair.includes(id));
    return new Set(own.map(([who, whom]) => (who === id ? whom : who)));
  }

  status(viewerId: number | null, id: number): BlockStatus | null {
    if (viewerId === null) return null;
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
