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
  private readonly byMember = new Map<number, readonly StoredNotification[]>();
  private lastId = 70_000_000;

  constructor(private readonly db: Db) {}

  of(member: Member): readonly StoredNotification[] {
    const known = this.byMember.get(member.id) ?? this.remember(member);
    this.byMember.set(member.id, known);
    return known;
  }

  /** What is told again takes the place of what was told before. */
  add(member: Member, notification: NewNotification) {
    const others = this.of(member).filter((one) => !isSame(one, notification));
    const latest = { ...notification, id: ++this.lastId, dateCreated: Date.now() };
    this.byMember.set(member.id, [latest, ...others]);
  }

  remove(member: Member, isMeant: (notification: StoredNotification) => boolean) {
    this.byMember.set(
      member.id,
      this.of(member).filter((one) => !isMeant(one)),
    );
  }

  /** The months before the service started, as the works, the follows and the credits tell them to who was there. */
  private remember(member: Member): StoredNotification[] {
    const { db } = this;
    const joinDate = member.detail.joinDate ?? Infinity;
    if (joinDate >= db.startedAt) return [];
    const r = random('notifications', member.id);
    const isOld = ({ dateCreated }: StoredWork) => dateCreated < db.startedAt;
    const own = db.get(works).creditedTo(member.id).filter(isOld).slice(0, 40);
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
    const remembered = r.some(others, MOST).map((notification, index) => {
      date -= r.between(0.02, 0.9) * DAY * Math.min(1, (index + 1) / 12);
      return { ...notification, id: ++this.lastId, dateCreated: Math.round(date) };
    });
    return remembered.filter(({ dateCreated }) => dateCreated > joinDate);
  }
}

const isSame = (one: NewNotification, other: NewNotification) =>
  one.notificationType === other.notificationType &&
  one.notificationSubType === other.notificationSubType &&
  one.fromId === other.fromId &&
  one.workId === other.workId &&
  one.contentId === other.contentId &&
  one.note === other.note;

export const notifications = (db: Db) => new Notifications(db);
