import type { ManagedRep } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import {
  canMemberPerformAction,
  getLimitedMemberPrompt,
  shouldShowLimitedMemberPromptBanner,
} from './limitedMemberRules';

const ACTIONS = ['loveWork', 'commentReact', 'comment', 'follow', 'orgFollow', 'shareOwnProfile'] as const;

test.each([
  { level: 10, may: ['loveWork', 'commentReact', 'orgFollow'] },
  { level: 15, may: [] },
  { level: 20, may: ['loveWork'] },
  { level: 30, may: ACTIONS },
  { level: 0, may: ACTIONS },
])('a member at level $level may do $may', ({ level, may }) => {
  const session = createSession({ securityLevel: level });
  expect(ACTIONS.filter((action) => canMemberPerformAction(session, action))).toEqual(may);
});

test('a visitor may do nothing', () => {
  expect(ACTIONS.some((action) => canMemberPerformAction({}, action))).toBe(false);
});

test('an action without a prompt of its own has the general one', () => {
  expect(getLimitedMemberPrompt('loveWork', 15)).toBe('rejectedMemberLoveWorkPrompt');
  expect(getLimitedMemberPrompt('follow', 20)).toBe('limitedMemberActionDefaultPromptTitle');
});

test.each([
  { level: 10, represents: [], gives: true },
  { level: 10, represents: [20], gives: false },
  { level: 10, represents: [30, 10], gives: true },
  { level: 20, represents: [], gives: false },
])('banner for level $level, representing $represents: $gives', ({ level, represents, gives }) => {
  const managedReps = represents.map((securityLevel, id): ManagedRep => ({
    id,
    title: '',
    managedProfile: { ...ana, securityLevel },
  }));
  const session = { ...createSession({ securityLevel: level }), detail: { managedReps } };
  expect(shouldShowLimitedMemberPromptBanner(session)).toBe(gives);
});
