import { act, fireEvent, screen } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';
import type { ManagedRep, Profile } from '@/domain/profile/profile';
import type { RouteParams, RouteRecord } from '@/navigation/routeNames';
import type { Router } from '@/navigation/router';

import { ana, createSession } from '../../../test/members';
import { vela } from '../../../test/orgs';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { DeleteRequestContent } from './DeleteRequestContent';

const noorde: Profile = { ...vela, id: 71, slug: 'noorde', fullName: 'Noorde' };
const rep = (managedProfile: Profile, isOwner: boolean): ManagedRep => ({
  id: managedProfile.id,
  managedProfile,
  title: 'Editor',
  isOwner,
});
const owner = (...reps: ManagedRep[]): LoggedInSession => ({
  ...createSession(),
  detail: { managedReps: reps },
});

function createApi(...profiles: Profile[]) {
  const api = new PretendApi().on('GET /v2/app-session', { session: [createSession()] });
  for (const profile of profiles) {
    const counts = { recentUnreviewedSubmissionsCount: 0, recentUnpublishedSubmissionsCount: 0 };
    const info = { profile, recentClaimedProfiles: [], ...counts };
    const kind = profile.profileType === 'organization' ? 'organizations' : 'profiles';
    api
      .on(`GET /v2/profiles/${profile.slug}/delete-request-info`, { deleteProfileInfo: [info] })
      .on(`GET /v2/profiles/${profile.slug}/delete-inventory`, { profileDeleteInventory: [{}] })
      .on(`POST /v2/${kind}/${profile.slug}/request-delete`, {
        profileSupportRequest: [{ id: 1, profile, requestStatus: 'queued_for_processing' }],
      });
  }
  return api;
}

interface Opened {
  readonly session?: LoggedInSession;
  readonly params?: RouteParams;
  readonly apiClient?: PretendApi;
  readonly router?: Partial<Router>;
}

async function openWizard({ params = {}, ...options }: Opened) {
  const route = { name: 'request-delete', params };
  await act(async () => void renderInApp(<DeleteRequestContent />, { router: {}, ...options, route }));
}
async function press(name: string) {
  const buttons = await screen.findAllByRole('button', { name });
  await act(async () => void fireEvent.click(buttons.at(-1)!));
}
const getDeletions = (apiClient: PretendApi) =>
  apiClient.requests
    .filter(({ name }) => name.endsWith('request-delete'))
    .map(({ name }) => name.split('/')[3]);

test.each<{ who: string; session: LoggedInSession; params: RouteParams; begins: RouteParams }>([
  { who: 'alone', session: owner(), params: {}, begins: { slug: 'ana', step: 'reason' } },
  {
    who: 'alone, by a link without a step',
    session: owner(),
    params: { slug: 'ana' },
    begins: { slug: 'ana', step: 'reason' },
  },
  {
    who: 'on a team',
    session: owner(rep(vela, false)),
    params: {},
    begins: { slug: null, step: 'selectProfile' },
  },
  {
    who: 'not the owner',
    session: owner(rep(vela, false)),
    params: { slug: 'vela', step: 'final-warning' },
    begins: { slug: null, step: 'selectProfile' },
  },
])('a member who is $who begins at $begins', async ({ session, params, begins }) => {
  const replaceParams = vi.fn();
  await openWizard({ session, params, router: { replaceParams } });
  expect(replaceParams.mock.calls).toEqual([[begins]]);
});

test('an open magazine may close instead, and others are told what stays', async () => {
  const navigate = vi.fn();
  const open = { ...vela, organizationAccountType: 'publisher', publisherAccountStatus: 'open' } as const;
  const session = owner(rep(open, true), rep(noorde, false));
  await openWizard({ session, params: { step: 'selectProfile' }, router: { navigate } });
  expect(screen.getByText(/• Noorde You will be removed from these teams/)).toBeTruthy();
  fireEvent.click(screen.getByText('Delete Vela'));
  fireEvent.click(screen.getByText('Delete ALL of my profiles'));
  expect(navigate.mock.calls.map(([route]) => (route as RouteRecord).params)).toEqual([
    { slug: 'vela', step: 'close-publication' },
    { slug: 'ana', step: 'reason' },
  ]);
});

const lastStep = { slug: 'ana', step: 'final-warning', reason: 'Privacy concerns' };

test('all businesses go before their owner, and only what failed is asked for again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {}); // the report of the failure
  const apiClient = createApi(ana, vela, noorde);
  const working = {
    profileSupportRequest: [{ id: 2, profile: noorde, requestStatus: 'queued_for_processing' }],
  };
  apiClient.on('POST /v2/organizations/noorde/request-delete', new Error('no network'));
  await openWizard({ session: owner(rep(vela, true), rep(noorde, true)), params: lastStep, apiClient });

  await press('Delete Permanently');
  expect(getDeletions(apiClient)).toEqual([]);
  await press('Permanently Delete');
  expect(getDeletions(apiClient)).toEqual(['vela', 'noorde']);
  expect(screen.getByText(/something may still be there/)).toBeTruthy();
  await press('OK');

  apiClient.on('POST /v2/organizations/noorde/request-delete', working);
  await press('Delete Permanently');
  await press('Permanently Delete');
  expect(getDeletions(apiClient).slice(2)).not.toContain('vela');
  expect(getDeletions(apiClient).at(-1)).toBe('ana');
  const [sent] = apiClient.received('POST /v2/profiles/ana/request-delete');
  expect(sent).toEqual({
    requestSource: 'deleteWizard',
    sendDeleteEmail: true,
    reason: 'Privacy concerns',
    extraInfo: null,
  });
});

test('who says no to the last question keeps everything', async () => {
  const apiClient = createApi(ana);
  await openWizard({ params: lastStep, apiClient });
  await press('Delete Permanently');
  await press('Cancel');
  expect(getDeletions(apiClient)).toEqual([]);
});

test.each([
  { loveCount: 0, followerCount: 0, says: 'You will lose access to this profile.' },
  { loveCount: 3, followerCount: 0, says: 'You will lose access to the following:' },
  { loveCount: 0, followerCount: 300, says: 'You will lose access to the following:' },
  { loveCount: 0, followerCount: 300, says: '300 followers' },
  { loveCount: 0, followerCount: 300, says: '12 connections' },
])('connections are no data: with $loveCount loves and $followerCount followers, "$says"', async (row) => {
  const { says, ...counts } = row;
  const summary = { connectionCount: 12, collabCount: 0, ...counts };
  const apiClient = createApi({ ...ana, summary });
  await openWizard({ session: owner(), params: { slug: 'ana', step: 'final-warning' }, apiClient });
  await screen.findAllByText((_, element) => element?.textContent === says);
});
