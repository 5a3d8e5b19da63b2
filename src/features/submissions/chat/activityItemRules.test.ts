import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { moss, vela } from '../../../../test/orgs';
import {
  getActivityItemRepName,
  isActivityChatListItemSentBySelf,
  showsTimestamp,
} from './activityItemRules';
import { createTempMessageItem } from './submissionChatItem';

const said = (profile: Profile, dateCreated = 0) => ({
  ...createTempMessageItem(profile, 'Hi'),
  dateCreated,
});
const card = {
  id: 1,
  type: 'dynamic',
  dateCreated: 0,
  profile: null,
  data: { type: 'submissionCard' },
} as const;

test.each([
  { next: 'nothing', nextItem: null, shows: true },
  { next: 'the same writer within a minute', nextItem: said(ana, 59_999), shows: false },
  { next: 'the same writer a minute later', nextItem: said(ana, 60_000), shows: true },
  { next: 'somebody else', nextItem: said(vela), shows: true },
  { next: 'a note of the app', nextItem: card, shows: true },
])('the time below a message before $next: $shows', ({ nextItem, shows }) => {
  expect(showsTimestamp(said(ana), nextItem)).toBe(shows);
});

test('what a rep writes is the organisation’s own, and names the rep to it', () => {
  const message = { ...said(moss), profile: { ...ana, fullName: 'Ana Prado @ana' } };
  expect([moss, ana, vela].map((viewer) => isActivityChatListItemSentBySelf(message, viewer))).toEqual([
    true,
    true,
    false,
  ]);
  expect([getActivityItemRepName(message, moss), getActivityItemRepName(message, ana)]).toEqual([
    'Ana Prado',
    null,
  ]);
});
