import type { Db } from '../db';
import { isStanding, works } from '../work/works';
import { isGone, members } from './members';

/** How often two profiles stand on one work, and when they did last. */
export interface Collaboration {
  readonly count: number;
  readonly date: number;
}

/** Who made works together, read from the credits. */
export class Collaborators {
  private readonly known = new Map<number, ReadonlyMap<number, Collaboration>>();
  private readFrom: unknown;

  constructor(private readonly db: Db) {
    this.readFrom = db.get(works).credited;
  }

  /** Everybody credited beside this profile, but for those who have deleted theirs since. */
  of(id: number): ReadonlyMap<number, Collaboration> {
    const { credited } = this.db.get(works);
    if (this.readFrom !== credited) this.known.clear();
    this.readFrom = credited;
    const known = this.known.get(id);
    if (known) return known;

    const isHere = (other: number) => {
      const member = this.db.get(members).byId(other);
      return !!member && !isGone(member);
    };
    const found = new Map<number, Collaboration>();
    for (const work of credited.get(id) ?? []) {
      if (work.isPrivate || work.deletedDate) continue;
      for (const credit of work.credits) {
        if (!isStanding(credit) || credit.profileId === id || !isHere(credit.profileId)) continue;
        const before = found.get(credit.profileId);
        const date = Math.max(before?.date ?? 0, work.dateCreated);
        found.set(credit.profileId, { count: (before?.count ?? 0) + 1, date });
      }
    }
    this.known.set(id, found);
    return found;
  }

  has(id: number, other: number): boolean {
    return this.of(id).has(other);
  }
}

export const collaborators = (db: Db) => new Collaborators(db);
