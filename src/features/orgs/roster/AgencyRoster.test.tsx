import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { LoggedInSession } from '@/core/session/session';
import type { ReviewStatus } from '@/domain/profile/agencyRosterApi';

import { setAppVisible } from '../../../../test/appVisibility';
import { ana, createSession } from '../../../../test/members';
import { moss } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { takesTouches } from '../../../../test/takesTouches';
import { AgencyRoster } from './AgencyRoster';

const createEntry = (id: number, fullName: string, reviewStatus: ReviewStatus) => ({
  creative: { ...ana, id, slug: fullName.toLowerCase(), fullName },
  agencyProfile: { agencyId: moss.id, reviewStatus },
});
const owner: LoggedInSession = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: moss, title: 'Owner' }] },
};

function show(session: LoggedInSession, status: ReviewStatus, params = {}) {
  const api = new PretendApi()
    .on('GET /v2/agency/moss/profiles', {
      agencyCreativeProfile: [createEntry(8, 'Ines', status), createEntry(9, 'Otto', status)],
    })
    .on('GET /v2/agency/moss/review-status-counts', { statusCounts: [{ verified: 2, unverified: 2 }] })
    .on('GET /v2/agency/moss/search-profiles', { agencyCreativeProfile: [] })
    .on('POST /v2/agency/moss/profiles/remove/ines', {});
  renderInApp(<AgencyRoster agency={moss} placeholderHeight={0} />, {
    apiClient: api,
    session,
    route: { name: 'profile', params },
  });
  return api;
}

test('a visitor sees the confirmed talents, and nothing to manage', async () => {
  const api = show(createSession(), 'verified');
  expect(await screen.findByText('Ines')).toBeTruthy();
  expect(api.asked('GET /v2/agency/moss/profiles')).toMatchObject([
    { reviewStatus: 'verified', offset: '0' },
  ]);
  expect(api.asked('GET /v2/agency/moss/review-status-counts')).toEqual([]);
  expect(screen.queryByText('Add Talent')).toBeNull();
});

test('an agency whose talents could not be counted still has them', async () => {
  const api = show(owner, 'verified');
  api.on('GET /v2/agency/moss/review-status-counts', new ApiError(undefined, undefined, { url: '' }));
  expect(await screen.findByText('Ines')).toBeTruthy();
  expect(screen.queryByText('No talent added yet')).toBeNull();
});

test('an agency takes somebody off its roster, once it is sure', async () => {
  const api = show(owner, 'verified');
  expect(await screen.findByText('You have talent to review')).toBeTruthy();
  fireEvent.click(await screen.findByRole('button', { name: 'More: Ines' }));
  fireEvent.click(await screen.findByText('Remove from Roster'));
  expect(api.received('POST /v2/agency/moss/profiles/remove/ines')).toEqual([]);

  api.on('GET /v2/agency/moss/profiles', { agencyCreativeProfile: [createEntry(9, 'Otto', 'verified')] });
  fireEvent.click(await screen.findByRole('button', { name: 'Remove' }));
  await waitFor(() => expect(screen.queryByText('Ines')).toBeNull());
  expect(screen.getByText('Otto')).toBeTruthy();
});

test('an answer to somebody counts once, and leaves no other meanwhile', async () => {
  const api = show(owner, 'unverified', { reviewStatus: 'unverified' });
  const answer = createDelayedAnswer();
  api.on('POST /v2/agency/moss/profiles/verify/ines', answer.answer);
  const accept = await screen.findByRole('button', { name: 'Accept: Ines' });
  api.on('GET /v2/agency/moss/profiles', { agencyCreativeProfile: [createEntry(9, 'Otto', 'unverified')] });
  fireEvent.click(accept);
  fireEvent.click(accept);
  expect(takesTouches(screen.getByRole('button', { name: 'Decline: Ines' }))).toBe(false);
  await act(async () => answer.resolve({}));
  await waitFor(() => expect(screen.queryByText('Ines')).toBeNull());
  expect(api.received('POST /v2/agency/moss/profiles/verify/ines')).toHaveLength(1);
  expect(screen.getByText(/claim to be represented/)).toBeTruthy(); // Otto still waits
});

test('a talent whom a colleague has confirmed meanwhile is not declined', async () => {
  const api = show(owner, 'unverified', { reviewStatus: 'unverified' });
  api.on('GET /v2/agency/moss/profiles/ines', { agencyProfile: [{ reviewStatus: 'verified' }] });
  const button = await screen.findByRole('button', { name: 'Decline: Ines' });
  api.on('GET /v2/agency/moss/profiles', { agencyCreativeProfile: [createEntry(9, 'Otto', 'unverified')] });
  fireEvent.click(button);
  await screen.findByText(/^A colleague has decided about this/);
  expect(screen.queryByText('Ines')).toBeNull();
  expect(api.received('POST /v2/agency/moss/profiles/reject/ines')).toEqual([]);

  api.on('GET /v2/agency/moss/profiles/otto', { agencyProfile: [{ reviewStatus: 'unverified' }] });
  api.on('POST /v2/agency/moss/profiles/reject/otto', {});
  fireEvent.click(screen.getByRole('button', { name: 'Decline: Otto' }));
  await waitFor(() => expect(screen.queryByText('Otto')).toBeNull());
});

test('who has answered everybody on the first page gets the next ones', async () => {
  const api = show(owner, 'unverified', { reviewStatus: 'unverified' });
  for (const name of ['Ines', 'Otto']) {
    api.on(`POST /v2/agency/moss/profiles/verify/${name.toLowerCase()}`, {});
    const accept = await screen.findByRole('button', { name: `Accept: ${name}` });
    api.on('GET /v2/agency/moss/profiles', { agencyCreativeProfile: [createEntry(10, 'Una', 'unverified')] });
    fireEvent.click(accept);
  }
  expect(await screen.findByRole('button', { name: 'Accept: Una' })).toBeTruthy();
});

test('a link may lead to some of the talents only', async () => {
  const api = show(createSession(), 'verified', { specialtyName: 'Model', sort: 'default' });
  expect(await screen.findByText('No results')).toBeTruthy();
  expect(api.asked('GET /v2/agency/moss/profiles')).toEqual([]);
  const [query] = api.asked('GET /v2/agency/moss/search-profiles');
  expect(query).toMatchObject({ specialtyNames: 'Model', agencyStatus: 'verified', sort: 'alphabetical' });
  expect(query).not.toHaveProperty('excludeSpecialtyNames');
});

test('who names the agency while its list is being read shows up on it, and is counted', async () => {
  const [LIST, COUNTS] = ['GET /v2/agency/moss/profiles', 'GET /v2/agency/moss/review-status-counts'];
  const api = show(owner, 'unverified', { reviewStatus: 'unverified' });
  await screen.findByText('Ines');
  const comeBack = () =>
    act(async () => {
      setAppVisible(false);
      setAppVisible(true);
    });
  const [early, earlyCounts] = [createDelayedAnswer(), createDelayedAnswer()];
  api.on(LIST, early.answer).on(COUNTS, earlyCounts.answer);
  await comeBack();
  api
    .on(LIST, { agencyCreativeProfile: [createEntry(10, 'Una', 'unverified')] })
    .on(COUNTS, { statusCounts: [{ unverified: 1 }] });
  await comeBack();
  await act(async () => {
    early.resolve({ agencyCreativeProfile: [] });
    earlyCounts.resolve({ statusCounts: [{ unverified: 0 }] });
  });
  expect(await screen.findByText('Una')).toBeTruthy();
  expect(screen.getByText(/claim to be represented/)).toBeTruthy();
});
