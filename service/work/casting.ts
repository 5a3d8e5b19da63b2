import type { Look } from '../pictures/look';
import type { Print } from '../pictures/prints';
import type { Member } from '../profile/members';
import { PEOPLE } from '../profile/people';
import { random, type Random } from '../random';

const COVERS_EACH = 6;
/** Who posted fewer works than this keeps a short list, and is credited on no others. */
const SHORT_LIST = 50;
/** Who waits for approval, or didn't get it. */
const NEWCOMERS = [10, 15];

/** Finds people for the credits, and never credits anybody twice for one print. */
export class Casting {
  private readonly byTrade = new Map<string, Member[]>();
  private readonly takenByPrint = new Map<number, Set<number>>();
  private readonly issues = new Map<number, number>();

  constructor(all: readonly Member[]) {
    for (const [index, member] of all.entries()) {
      const { profileType, securityLevel } = member.profile;
      const isNew = profileType === 'creative' && NEWCOMERS.includes(securityLevel);
      if (isNew || (PEOPLE[index]?.works ?? SHORT_LIST) < SHORT_LIST) continue;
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

/** Models post pictures of themselves. */
const mayPost = ({ look, profile }: Member, { looks }: Print) =>
  profile.defaultSpecialtyName !== 'Model' || (!!looks[0] && isAlike(look, looks[0]));

/**
 * The next one who may post this print, best one who has not done so yet; whoever was passed over is next again. Null when
 * it suits nobody who is left.
 */
export function takePoster(posters: Member[], index: number, print: Print, casting: Casting): Member | null {
  const taken = casting.takenBy(print);
  let place = -1;
  for (let at = index; at < posters.length; at++) {
    const member = posters[at] as Member;
    if (!mayPost(member, print)) continue;
    if (place < 0 || !taken.has(member.id)) place = at;
    if (!taken.has(member.id)) break;
  }
  if (place < 0) return null;
  const poster = posters[place] as Member;
  posters.copyWithin(index + 1, index, place);
  posters[index] = poster;
  return poster;
}
