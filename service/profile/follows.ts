import type { Db } from '../db';
import { random } from '../random';
import { blocks } from './blocks';
import { type Member, members } from './members';

const NOBODY: ReadonlySet<number> = new Set();
const PENDING = 10;

/** Who follows whom. A creative who is followed back is a connection. */
export class Follows {
  private readonly followed = new Map<number, Set<number>>();
  private readonly followers = new Map<number, Set<number>>();
  /** Followers whom somebody chose not to follow back, as "who/whom". */
  private readonly declined = new Set<string>();

  /** Whom this member follows, the first one first. */
  by(id: number): ReadonlySet<number> {
    return this.followed.get(id) ?? NOBODY;
  }

  of(id: number): ReadonlySet<number> {
    return this.followers.get(id) ?? NOBODY;
  }

  add(who: number, whom: number) {
    if (who === whom) return;
    getOrMake(this.followed, who).add(whom);
    getOrMake(this.followers, whom).add(who);
    this.declined.delete(`${who}/${whom}`);
  }

  /** What was declined goes with it: they may ask again. */
  remove(who: number, whom: number) {
    this.followed.get(who)?.delete(whom);
    this.followers.get(whom)?.delete(who);
    this.declined.delete(`${whom}/${who}`);
  }

  /** Ends what is between two members, both ways. */
  part(one: number, other: number) {
    this.remove(one, other);
    this.remove(other, one);
  }

  /** One profile goes on as a part of another: who was connected with it stays so. */
  handOver(from: number, to: number) {
    for (const who of this.of(from)) {
      this.add(who, to);
      this.remove(who, from);
    }
    for (const whom of this.by(from)) {
      this.add(to, whom);
      this.remove(from, whom);
    }
  }

  /** Who doesn't follow has asked for nothing; they may do so later. */
  decline(who: number, whom: number) {
    if (this.by(whom).has(who)) this.declined.add(`${who}/${whom}`);
  }

  connections(id: number): number[] {
    const followers = this.of(id);
    return [...this.by(id)].filter((other) => followers.has(other));
  }

  /** Followers who still wait for this member's answer. */
  requests(id: number): number[] {
    const followed = this.by(id);
    return [...this.of(id)].filter((other) => !followed.has(other) && !this.declined.has(`${id}/${other}`));
  }
}

function getOrMake(sets: Map<number, Set<number>>, id: number) {
  const set = sets.get(id) ?? new Set();
  sets.set(id, set);
  return set;
}

export const canFollow = ({ profile }: Member) =>
  profile.profileType === 'creative' && profile.securityLevel >= 15;

export function follows(db: Db): Follows {
  const all = db.get(members).all.filter(({ profile }) => profile.slug !== 'pelgra');
  const found = new Follows();
  for (const member of all.filter(canFollow)) {
    const r = random('follows', member.id);
    for (const other of r.some(all, r.whole(8, 40))) {
      // Hardly anybody knows the ones who came this week.
      if (other.profile.securityLevel === PENDING && random('new', member.id).chance(0.9)) continue;
      found.add(member.id, other.id);
      const answers = random('back', other.id, member.id).chance(0.4);
      if (canFollow(other) && answers) found.add(other.id, member.id);
    }
  }
  for (const [one, other] of db.get(blocks).pairs) found.part(one, other);
  return found;
}
