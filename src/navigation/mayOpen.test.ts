import type { Session } from '@/core/session/session';

import { createSession } from '../../test/members';
import { vela } from '../../test/orgs';
import { mayOpen } from './mayOpen';

const people: Record<string, Session> = {
  visitor: {},
  member: createSession(),
  editor: { ...createSession(), detail: { managedReps: [{ managedProfile: vela } as never] } },
  staff: createSession({ securityLevel: 35 }),
};

test.each([
  { route: 'profile', params: { slug: 'vela' }, isFor: ['visitor', 'member', 'editor', 'staff'] },
  { route: 'submission', params: { slug: 'ana', submissionId: 31 }, isFor: ['member', 'editor', 'staff'] },
  { route: 'submission', params: { slug: 'ben', submissionId: 31 }, isFor: ['staff'] },
  { route: 'submission-admin', params: { slug: 'vela' }, isFor: ['editor', 'staff'] },
  { route: 'edit-category', params: { orgSlug: 'vela', categoryId: 3 }, isFor: ['editor', 'staff'] },
  { route: 'edit-publication', params: { orgSlug: 'vela', pubSlug: 'tides' }, isFor: ['staff'] },
  { route: 'member-jobs', params: { memberSlug: 'ana', tab: 'posted' }, isFor: ['staff'] },
  {
    route: 'settings-detail',
    params: { slug: '', section: 'account' },
    isFor: ['member', 'editor', 'staff'],
  },
  { route: 'inbox', params: { slug: 'my' }, isFor: ['member', 'editor', 'staff'] },
  { route: 'add-work', params: undefined, isFor: ['member', 'editor', 'staff'] },
] as const)('$route of $params is for $isFor', ({ route: routeName, params, isFor }) => {
  const allowed = Object.keys(people).filter((who) => mayOpen({ routeName, params }, people[who]!));
  expect(allowed).toEqual(isFor);
});
