import type { Notification } from '@/features/notifications/notification';

import type { Db } from '../db';
import { collaborators } from '../profile/collaborators';
import { follows } from '../profile/follows';
import { type Member, members } from '../profile/members';
import { random } from '../random';
import { comments } from '../work/comments';
import { type StoredWork, works } from '../work/works';

type Kept = Pick<
  Notification,
  | 'notificationType'
  | 'notificationSubType'
  | 'note'
  | 'contentType'
  | 'contentData'
  | 'contentId'
  | 'appPath'
>;

export interface StoredNotification extends Kept {
  readonly id: number;
  readonly fromId: number;
  readonly workId: number | null;
  readonly dateCreated: number;
}

export type NewNotification = Kept & Pick<StoredNotification, 'fromId' | 'workId'>;

const MOST = 120;
const DAY = 86_400_000;

/** What happened to each member, the latest first. */
export class Notifications {
  private readonly byMember = new Map<number, StoredNotification[]>();
  private lastId = 70_000_000;

  constructor(private readonly db: Db) {}

  of(member: Member): readonly StoredNotification[] {
    const known = this.byMember.get(member.id) ?? this.remember(member);
    this.byMember.set(member.id, known);
    return known;
  }

  add(member: Member, notification: NewNotification) {
    this.of(member);
    this.byMember.get(member.id)!.unshift({ ...notification, id: ++this.lastId, dateCreated: Date.now() });
  }

  /** The months before the service started, as the works, the follows and the credits tell them. */
  private remember(member: Member): StoredNotification[] {
    const { db } = this;
    const r = random('notifications', member.id);
    const own = db.get(works).creditedTo(member.id).slice(0, 40);
    const about = (work: StoredWork | null, notificationType: Notification['notificationType']) => ({
      workId: work?.id ?? null,
      notificationType,
    });
    const found: NewNotification[] = [
      ...own.flatMap((work) =>
        r.some([...work.lovedBy], 4).map((fromId) => ({ fromId, ...about(work, 'love') })),
      ),
      ...own.slice(0, 12).flatMap((work) =>
        db
          .get(comments)
          .of(work)
          .slice(0, 2)
          .map(({ profileId, body }) => ({ fromId: profileId, note: body, ...about(work, 'comment') })),
      ),
      ...own.slice(0, 12).map((work) => ({
        fromId: work.uploaderProfileId,
        ...about(work, 'credit'),
      })),
      ...[...db.get(follows).of(member.id)]
        .slice(-20)
        .map((fromId) => ({ fromId, ...about(null, 'follower') })),
      ...[...db.get(collaborators).of(member.id).keys()]
        .slice(0, 5)
        .map((fromId) => ({ fromId, ...about(null, 'people_you_may_know') })),
    ];
    const others = found.filter(({ fromId }) => fromId !== member.id && db.get(members).byId(fromId));
    let date = db.startedAt;
    return r.some(others, MOST).map((notification, index) => {
      date -= r.between(0.02, 0.9) * DAY * Math.min(1, (index + 1) / 12);
      return { ...notification, id: ++this.lastId, dateCreated: Math.round(date) };
    });
  }
}

export const notifications = (db: Db) => new Notifications(db);
