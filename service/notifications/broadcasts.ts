import type { BroadcastMessage } from '@/member/news/broadcastMessage';

import type { Db } from '../db';
import { members } from '../profile/members';

const DAY = 86_400_000;

interface BroadcastSeed {
  readonly title: string;
  readonly body: string;
  /** Where it leads; without one it opens on a page of its own. */
  readonly appPath?: string;
  readonly bubble?: Readonly<Record<string, unknown>>;
  readonly daysAgo: number;
}

const SEEDS: readonly BroadcastSeed[] = [
  {
    title: 'Happy holidays, {{firstName}}',
    body: 'Our support is back on 4 January. Until then we answer what can’t wait.',
    appPath: '/',
    daysAgo: 5,
  },
  {
    title: 'Calls now tell you your chances',
    body: 'Open any call for work to see how many of its submissions the magazine accepts.',
    appPath: '/get-published',
    daysAgo: 19,
  },
  {
    title: 'How do you find your team, {{firstName}}?',
    body: 'We are working on a better search for people. Tell us what you miss most.',
    bubble: { quickReplySlug: 'pelgra', ctaButtonLabel: 'Find people', ctaButtonPath: '/find-people' },
    daysAgo: 34,
  },
];

/** What staff tell all members, the latest first. */
export function broadcasts(db: Db): readonly BroadcastMessage[] {
  const author = db.get(members).bySlug('ilvatarrantine')?.id ?? 0;
  return SEEDS.map(({ title, body, appPath, bubble, daysAgo }, index) => {
    const dateActivated = db.startedAt - daysAgo * DAY;
    return {
      id: SEEDS.length - index,
      displayType: bubble ? 'chatBubble' : 'plainNotification',
      title,
      body,
      status: 'active',
      data: bubble ?? { appPath },
      fromProfile: null,
      fromProfileId: 0,
      targetProfileSearchParams: null,
      createNotifications: false,
      sendPushNotifications: false,
      dateExpires: null,
      dateNotificationsProcessed: null,
      countNotificationsCreated: null,
      countPushNotifications: null,
      dateActivated,
      dateCreated: dateActivated - DAY,
      createdBy: author,
      dateUpdated: null,
      updatedBy: null,
      dismissTimeoutMs: null,
    };
  });
}
