import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';

export interface UnseenCounts {
  notifications: number;
  conversations: number;
}

/** What waits for each member since they last looked. */
export class AllUnseenCounts {
  private readonly byMember = new Map<number, UnseenCounts>();

  of({ id, profile }: Member): UnseenCounts {
    const known = this.byMember.get(id) ?? createCounts(id, profile.securityLevel >= 20);
    this.byMember.set(id, known);
    return known;
  }
}

function createCounts(id: number, settled: boolean): UnseenCounts {
  const r = random('unseen', id);
  if (!settled) return { notifications: 1, conversations: 0 };
  return { notifications: r.whole(1, 7), conversations: r.whole(0, 3) };
}

export const unseenCounts = (_db: Db) => new AllUnseenCounts();
