import { ana } from '../../../../test/members';
import type { Notification } from '../notification';
import { getMidnight, getNotificationRows } from './groupNotifications';

const now = new Date(2026, 2, 30, 15).getTime(); // the day after the clocks changed
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const createNotification = (id: number, about: Partial<Notification> = {}): Notification => ({
  id,
  notificationType: 'follower',
  fromProfile: ana,
  dateCreated: now - Math.abs(id) * HOUR,
  ...about,
});
const love = (id: number, workId: number, dateCreated = now - id) =>
  createNotification(id, {
    notificationType: 'love',
    work: { id: workId } as Notification['work'],
    dateCreated,
  });

test.each<{ name: string; given: Notification[]; rows: (string | number[])[] }>([
  {
    name: 'loves of one photo stand together, day by day',
    given: [love(1, 42), love(2, 42), love(3, 43), love(4, 42, now - DAY)],
    rows: ['Today', [1, 2], [3], 'Yesterday', [4]],
  },
  { name: 'without recent news there is no heading', given: [love(1, 42, now - 5 * DAY)], rows: [[1]] },
  {
    name: 'a love and a follower of the same number are two things',
    given: [love(1, 42), createNotification(42, { dateCreated: now - 9 }), love(3, 42, now - 9 * DAY)],
    rows: ['Today', [1], [42], 'Earlier', [3]],
  },
])('$name', ({ given, rows }) => {
  const shown = getNotificationRows(given, getMidnight(now)).map((row) =>
    row.type === 'heading' ? row.heading : row.group.map(({ id }) => id),
  );
  expect(shown).toEqual(rows);
});
