import type { Look } from '../pictures/look';
import type { Print } from '../pictures/prints';
import type { Member } from '../profile/members';
import { PEOPLE } from '../profile/people';
import { random, type Random } from '../random';

const COVERS_EACH = 6;
/** Who posted fewer works than this keeps a short list, and is credited on no others. */
const SHORT_LIST = 50;

/** Finds people for the credits, and never credits anybody twice for one print. */
export class Casting {
  private readonly byTrade = new Map<string, Member[]>();
  private readonly takenByPrint = new Map<number, Set<number>>();
  private readonly issues = new Map<number, number>();

  constructor(all: readonly Member[]) {
    for (const [index, member] of all.entries()) {
      if ((PEOPLE[index]?.works ?? SHORT_LIST) < SHORT_LIST) continue;
      const trade = member.profile.defaultSpecialtyName;
      this.byTrade.set(trade, [...(this.byTrade.get(trade) ?? []), member]);
    }
  }

  take(print: Print, trade: string, r: Random, look?: Look): Member | null {
    const taken = this.takenBy(print);
    const free = (this.byTrade.get(trade) ?? []).filter(
      (member) => !taken.has(member.id) && (!look || isAlike(member.look, look)),
    );
    if (free.length === 0) return null;
    const member = r.pick(free);
    // People who never joined are credited now and then.
    if (member.profile.securityLevel < 20 && !r.chance(0.05)) return null;
    taken.add(member.id);
    return member;
  }

  /** Magazines show their issues one by one. */
  countIssue(magazine: Member): number {
    const issue = (this.issues.get(magazine.id) ?? 0) + 1;
    this.issues.set(magazine.id, issue);
    return issue;
  }

  takenBy(print: Print): Set<number> {
    const taken = this.takenByPrint.get(print.number) ?? new Set();
    this.takenByPrint.set(print.number, taken);
    return taken;
  }
}

const isAlike = (one: Look | null, other: Look) =>
  one?.tone === other.tone && one.masculine === other.masculine;

/** Who posted each work: everybody as often as they are said to, well mixed. */
export function listPosters(all: readonly Member[]): Member[] {
  const r = random('posters');
  const posters = all.flatMap((member, index) => {
    const { profile } = member;
    const count = PEOPLE[index]?.works ?? 0;
    if (profile.organizationAccountType === 'publisher') return Array<Member>(COVERS_EACH).fill(member);
    if (count > 0 || profile.defaultSpecialtyName === 'Photographer')
      return Array<Member>(count).fill(member);
    const posts = profile.profileType === 'creative' && profile.securityLevel === 30 && r.chance(0.7);
    return Array<Member>(posts ? r.whole(2, 9) : 0).fill(member);
  });
  return r.some(posters, posters.length);
}

/** The next one who has not posted this print yet; whoever was passed over is next again. */
export function takePoster(posters: Member[], index: number, taken: ReadonlySet<number>): Member {
  const later = posters.findIndex((member, place) => place >= index && !taken.has(member.id));
  const poster = posters[Math.max(index, later)] as Member;
  posters.copyWithin(index + 1, index, Math.max(index, later));
  posters[index] = poster;
  return poster;
}
