import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';

export interface UnseenCounts {
  notifications: number;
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
  return { notifications: settled ? r.whole(1, 7) : 1 };
}

export const unseenCounts = (_db: Db) => new AllUnseenCounts();
