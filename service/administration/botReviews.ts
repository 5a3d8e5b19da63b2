import type { BotReview } from '@/admin/profiles/bot-reviews/botReview';

import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';
import { isInPortfolio, works } from '../work/works';

const DAY = 86_400_000;
const ENOUGH_WORKS = 6;

/** What the automatic reviewer made of each profile, the newest first. */
export class BotReviews {
  private readonly byMember = new Map<number, readonly BotReview[]>();

  constructor(private readonly db: Db) {}

  of(member: Member): readonly BotReview[] {
    return this.byMember.get(member.id) ?? createFirstReviews(this.db, member);
  }

  add(member: Member) {
    const old = this.of(member);
    const id = (old[0]?.id ?? member.id * 100) + 1;
    this.byMember.set(member.id, [review(this.db, member, { id, dateCreated: Date.now() }), ...old]);
  }
}

export const botReviews = (db: Db) => new BotReviews(db);

/** Everybody was looked at when they joined; the reviewer was not always well. */
function createFirstReviews(db: Db, member: Member): readonly BotReview[] {
  const { id, detail } = member;
  const chance = random('bot', id);
  if (!detail.joinDate || chance.chance(0.3)) return [];
  const first = review(db, member, { id: id * 100, dateCreated: detail.joinDate + DAY });
  if (chance.chance(0.7)) return [first];
  const failed = {
    ...first,
    status: 'failure',
    decision: 'none',
    statusText: 'The pictures took too long to load.',
  };
  return [{ ...first, id: first.id + 1, dateCreated: first.dateCreated + DAY }, failed];
}

function review(
  db: Db,
  { id: memberId, profile }: Member,
  { id, dateCreated }: Pick<BotReview, 'id' | 'dateCreated'>,
): BotReview {
  const count = db
    .get(works)
    .creditedTo(memberId)
    .filter((work) => isInPortfolio(work, memberId)).length;
  const isEnough = count >= ENOUGH_WORKS;
  const advice = isEnough ? 'The portfolio is consistent and well lit.' : 'There is too little to judge yet.';
  return {
    id,
    dateCreated,
    status: 'completed',
    decision: isEnough ? 'approve' : 'needsReview',
    score: Math.min(98, 40 + count * 4),
    review: `${profile.fullName} shows ${count} works as ${profile.defaultSpecialtyName}. ${advice}`,
    statusText: '',
  };
}
