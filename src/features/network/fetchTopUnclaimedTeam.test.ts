import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createCredit, createWork } from '../../../test/works';
import { fetchTopUnclaimedTeam } from './fetchTopUnclaimedTeam';

const person = (id: number, securityLevel = 0) => ({ ...ana, id, slug: `p${id}`, securityLevel });
const HOUR = 3_600_000;

/** A work of Ana and others. */
function createTeamWork(id: number, dateMadePublic: number, ...others: readonly ReturnType<typeof person>[]) {
  const credits = [ana, ...others].map((creditedProfile, index) =>
    createCredit({ id: 10 * id + index, creditedProfile }),
  );
  return createWork({ id, dateMadePublic, credits });
}

function createInvite(hoursAgo: number, ...recipients: readonly ReturnType<typeof person>[]) {
  const dateCreated = Date.now() - hoursAgo * HOUR;
  return {
    id: 1,
    token: `invite-${recipients.map(({ id }) => id).join('-')}`,
    dateCreated,
    recipients: recipients.map((profile) => ({ profile, dateClaimed: null, managedReps: [] })),
    shares: [{ dateCreated, shareType: 'link' }],
  };
}

const works = [
  createTeamWork(1, 900, person(5, 30)), // everybody has an account
  createTeamWork(2, 800, person(1), person(2), person(3)),
  createTeamWork(3, 700, person(4), person(6)),
  createTeamWork(4, 600, person(3), person(2), person(1)), // the team of the second one
];

function setUp(invites: readonly unknown[]) {
  return new PretendApi()
    .on('GET /v2/profiles/ana/latest-works', { work: works })
    .on('POST /v2/profiles/ana/invites-sent-to-profiles', { invite: invites })
    .on('GET /v2/multi-profile-invite', { invite: [{ token: 'new' }] });
}
const params = { forProfileSlug: 'ana', viewerSlug: 'ana' } as const;

test('the latest team with somebody to invite gets one invite for all', async () => {
  const apiClient = setUp([]);
  const team = await fetchTopUnclaimedTeam(apiClient, { ...params, sort: 'workPosted' });
  expect(team?.works.map(({ id }) => id)).toEqual([2, 4]);
  expect(team?.teamInvite?.token).toBe('new');
  expect(apiClient.asked('GET /v2/multi-profile-invite')).toEqual([{ profileIds: '1,2,3' }]);
});

test.each([
  { hoursAgo: 47, first: [3] }, // asked lately: two others count for more than these three
  { hoursAgo: 49, first: [2, 4] },
])('three people who were asked $hoursAgo hours ago', async ({ hoursAgo, first }) => {
  const apiClient = setUp([createInvite(hoursAgo, person(1), person(2), person(3))]);
  const team = await fetchTopUnclaimedTeam(apiClient, { ...params, sort: 'mostUnclaimed' });
  expect(team?.works.map(({ id }) => id)).toEqual(first);
  expect(team?.teamInvite?.token).toBe(first.length === 2 ? 'invite-1-2-3' : 'new');
});
