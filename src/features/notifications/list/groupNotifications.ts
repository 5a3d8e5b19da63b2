import { getOwn } from '@/core/store/keyedRecord';
import { type TextKey, t } from '@/core/texts/translations';

import type { Notification } from '../notification';

/** What one row tells: several loves of one work, or one notification alone. The newest stands first. */
export type NotificationGroup = readonly [Notification, ...Notification[]];

type NotificationRow =
  | { readonly type: 'heading'; readonly heading: string }
  | { readonly type: 'group'; readonly group: NotificationGroup };

/** By day: `date` is its midnight, where the member is. */
export function groupNotifications(notifications: readonly Notification[]) {
  const days = new Map<number, Map<string, [Notification, ...Notification[]]>>();
  for (const notification of notifications) {
    const date = getMidnight(notification.dateCreated || 0);
    const groups = days.get(date) ?? new Map<string, [Notification, ...Notification[]]>();
    const key = getGroupKey(notification);
    const group = groups.get(key);
    if (group) group.push(notification);
    else groups.set(key, [notification]);
    days.set(date, groups);
  }
  return [...days]
    .map(([date, groups]) => ({
      date,
      groups: [...groups.values()].sort(([a], [b]) => (b.dateCreated || 0) - (a.dateCreated || 0)),
    }))
    .sort((a, b) => b.date - a.date);
}

/**
 * The groups under "today", "yesterday" and "earlier"; without news of these two days no heading is needed. `today` is its
 * midnight.
 */
export function getNotificationRows(
  notifications: readonly Notification[],
  today: number,
): NotificationRow[] {
  const yesterday = getMidnight(today, -1);
  const headings = new Set<TextKey>();
  return groupNotifications(notifications).flatMap(({ date, groups }) => {
    const heading: TextKey = date === today ? 'today' : date === yesterday ? 'yesterday' : 'earlier';
    const isWanted = !headings.has(heading) && date <= today && (heading !== 'earlier' || headings.size > 0);
    if (isWanted) headings.add(heading);
    return [
      ...(isWanted ? [{ type: 'heading', heading: t(heading) } as const] : []),
      ...groups.map((group) => ({ type: 'group', group }) as const),
    ];
  });
}

/** Counted in calendar days: one with a clock change has 23 or 25 hours. */
export function getMidnight(time: number, days = 0): number {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days).getTime();
}

function getGroupKey({ id, notificationType, fromProfile, work }: Notification): string {
  const subjects = {
    message: [fromProfile.id],
    love: [work?.id],
    comment: [fromProfile.id, work?.id],
  };
  return [notificationType, ...(getOwn(subjects, notificationType) ?? [id])].join('/');
}
