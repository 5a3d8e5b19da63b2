import type { Db } from '../db';
import { type Member, members } from '../profile/members';
import { random } from '../random';
import { FIRST_WORDS, REPLIES } from './commentWords';
import { getShowDate, type StoredWork } from './works';

export interface StoredComment {
  readonly id: number;
  readonly body: string;
  readonly profileId: number;
  readonly replyToId: number | null;
  readonly dateCreated: number;
  dateDeleted: number | null;
  readonly lovedBy: Set<number>;
}

/** What members said under the works. A work's old comments are written when somebody opens them. */
export class Comments {
  private readonly byWork = new Map<number, StoredComment[]>();
  private lastId = 90_000_000;

  constructor(private readonly db: Db) {}

  of(work: StoredWork): StoredComment[] {
    const known = this.byWork.get(work.id) ?? writeHistory(this.db, work);
    this.byWork.set(work.id, known);
    return known;
  }

  /** All that were opened or written since the start, the latest first. */
  get written(): StoredComment[] {
    return [...this.byWork.values()].flat().sort((a, b) => b.dateCreated - a.dateCreated);
  }

  add(work: StoredWork, author: Member, body: string, replyToId: number | null): StoredComment {
    const id = ++this.lastId;
    const comment = {
      id,
      body,
      profileId: author.id,
      replyToId,
      dateCreated: Date.now(),
      dateDeleted: null,
      lovedBy: new Set<number>(),
    };
    this.of(work).push(comment);
    work.commentCount += 1;
    return comment;
  }

  remove(work: StoredWork, comment: StoredComment) {
    if (comment.dateDeleted) return;
    comment.dateDeleted = Date.now();
    work.commentCount -= 1;
  }
}

export const comments = (db: Db) => new Comments(db);

function writeHistory(db: Db, work: StoredWork): StoredComment[] {
  const r = random('comments', work.id);
  const voices = db
    .get(members)
    .all.filter(({ profile }) => profile.profileType === 'creative' && profile.securityLevel >= 20);
  const poster = db.get(members).byId(work.uploaderProfileId);
  const start = getShowDate(work);
  const span = Math.min(Date.now() - start, 21 * 86_400_000);

  const written: StoredComment[] = [];
  for (let index = 0; index < work.commentCount; index += 1) {
    const answered =
      index > 0 && r.chance(0.35) ? written.findLast(({ replyToId }) => !replyToId) : undefined;
    const author = answered && poster && r.chance(0.6) ? poster : r.pick(voices);
    const asked = answered && db.get(members).byId(answered.profileId)?.profile;
    const mention = asked && r.chance(0.4) ? `@[${asked.fullName}](${asked.slug}) ` : '';
    written.push({
      id: work.id * 1000 + index,
      body: mention + r.pick(answered ? REPLIES : FIRST_WORDS),
      profileId: author.id,
      replyToId: answered?.id ?? null,
      dateCreated: Math.round(start + (span * (index + r.next())) / work.commentCount),
      dateDeleted: null,
      lovedBy: new Set(r.some(voices, r.whole(0, 5)).map(({ id }) => id)),
    });
  }
  return written;
}
