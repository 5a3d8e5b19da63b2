import { screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { chooseCollaborators, describeCollaborators, ProfileCollaborations } from './ProfileCollaborations';

const person = (fullName: string, headshotUuid: string | null = null): Profile => ({
  ...ana,
  slug: fullName,
  fullName,
  headshotUuid,
});
const toCollaborators = (profiles: readonly Profile[]) => profiles.map((profile) => ({ profile, count: 1 }));

test.each([
  { people: [person('A'), person('B', 'b'), person('C', 'c'), person('D', 'd')], chosen: 'BCD' },
  { people: [person('A'), person('B', 'b')], chosen: 'BA' },
])('$chosen stand for them all', ({ people, chosen }) => {
  const names = chooseCollaborators(toCollaborators(people)).map(({ fullName }) => fullName);
  expect(names.join('')).toBe(chosen);
});

test.each([
  { names: ['Ana', 'Ben', 'Cid'], collabCount: 2, text: 'Worked with Ana, Ben' },
  { names: ['Ana', 'Ben', 'Cid'], collabCount: 7, text: 'Worked with Ana, Ben, and 5 more' },
  { names: ['Ana'], collabCount: 1, text: 'Worked with Ana' },
  { names: ['Ana'], collabCount: null, text: 'Worked with Ana' },
])('$collabCount collaborations: $text', ({ names, collabCount, text }) => {
  expect(
    describeCollaborators(
      names.map((name) => person(name)),
      collabCount,
    ),
  ).toBe(text);
});

test.each([
  {
    name: 'a member at a closed profile',
    profile: { ...ana, id: 8, privacyLevel: 'connections_only' as const },
    session: undefined,
    text: 'Connect with Ana to view',
  },
  {
    name: 'a visitor at a members-only profile',
    profile: { ...ana, privacyLevel: 'members_only' as const },
    session: {},
    text: 'Sign up or log in to view',
  },
  { name: 'anyone, when the request fails', profile: ana, session: {}, text: 'No collaborations yet' },
])('$name reads: $text', async ({ profile, session, text }) => {
  renderInApp(<ProfileCollaborations collabCount={3} followed={null} isOwner={false} profile={profile} />, {
    apiClient: new PretendApi(),
    session,
  });
  await screen.findByText(text);
});

test('a member whose page stays open finds those they worked with since, once the page is read again', async () => {
  const BEST = 'GET /v2/profiles/ana/best-collaborators';
  const apiClient = new PretendApi().on(BEST, { boolean: [true], collaborator: [] });
  const route = { name: 'my-profile-screen', params: { refreshedAt: 0 } };
  const view = () => <ProfileCollaborations collabCount={1} followed={null} isOwner profile={ana} />;
  const store = createStore(getEmptyStoreState());
  const { rerender } = renderInApp(view(), { apiClient, route, store });
  await screen.findByText('No collaborations yet');

  apiClient.on(BEST, { boolean: [true], collaborator: toCollaborators([person('Ben')]) });
  route.params = { refreshedAt: 1 };
  rerender(view());
  await screen.findByText('Worked with Ben');
});
