import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';
import { notifications } from './notifications';

export interface UnseenCounts {
  notifications: number;
}

/** What waits for each member since they last looked. */
export class AllUnseenCounts {
  private readonly byMember = new Map<number, UnseenCounts>();

  constructor(private readonly db: Db) {}

  of(member: Member): UnseenCounts {
    const known = this.byMember.get(member.id) ?? this.createCounts(member);
    this.byMember.set(member.id, known);
    return known;
  }

  private createCounts(member: Member): UnseenCounts {
    const isSettled = member.profile.securityLevel >= 20;
    const count = isSettled ? random('unseen', member.id).whole(1, 7) : 1;
    return { notifications: Math.min(count, this.db.get(notifications).of(member).length) };
  }
}

export const unseenCounts = (db: Db) => new AllUnseenCounts(db);
