import type { Db } from '../db';
import { isGone, type Member, members } from '../profile/members';
import { random } from '../random';
import { ANSWERS, ECHOES, FIRST_WORDS } from './commentWords';
import { getFitting } from './traits';
import { getShowDate, type StoredWork, works } from './works';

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

  /** Whatever an author said went at one time, and has another now; null is for what stands. */
  moveAlong({ id }: Member, from: number | null, to: number | null) {
    for (const [workId, written] of this.byWork) {
      for (const comment of written) {
        if (comment.profileId !== id || comment.dateDeleted !== from) continue;
        comment.dateDeleted = to;
        this.db.get(works).byId(workId)!.commentCount += to ? -1 : 1;
      }
    }
  }
}

export const comments = (db: Db) => new Comments(db);

function writeHistory(db: Db, work: StoredWork): StoredComment[] {
  const r = random('comments', work.id);
  const poster = db.get(members).byId(work.uploaderProfileId);
  const start = getShowDate(work);
  const wasThere = ({ detail }: Member) => (detail.joinDate ?? Infinity) <= start;
  const voices = db
    .get(members)
    .all.filter(
      (member) =>
        member !== poster &&
        member.profile.profileType === 'creative' &&
        member.profile.securityLevel >= 20 &&
        wasThere(member) &&
        !isGone(member),
    );
  const mix = (lines: readonly string[]) => r.some(lines, lines.length);
  const words = mix(getFitting(FIRST_WORDS, work.print));
  const [answers, echoes] = [mix(ANSWERS), mix(ECHOES)];
  const span = Math.min(db.startedAt - start, 21 * 86_400_000);

  const written: StoredComment[] = [];
  for (let index = 0; index < work.commentCount; index += 1) {
    const question =
      index > 0 && r.chance(0.35) ? written.findLast(({ replyToId }) => !replyToId) : undefined;
    const author = question && poster && r.chance(0.75) ? poster : r.pick(voices);
    const asker = question && db.get(members).byId(question.profileId)?.profile;
    const mention = asker && r.chance(0.4) ? `@[${asker.fullName}](${asker.slug}) ` : '';
    written.push({
      id: work.id * 1000 + index,
      body: mention + takeTurn(!question ? words : author === poster ? answers : echoes),
      profileId: author.id,
      replyToId: question?.id ?? null,
      dateCreated: Math.round(start + (span * (index + r.next())) / work.commentCount),
      dateDeleted: null,
      lovedBy: new Set(r.some(voices, r.whole(0, 5)).map(({ id }) => id)),
    });
  }
  return written;
}

/** The first line, which then goes to the end of the list. */
function takeTurn(lines: string[]): string {
  const line = lines.shift() ?? '';
  lines.push(line);
  return line;
}
