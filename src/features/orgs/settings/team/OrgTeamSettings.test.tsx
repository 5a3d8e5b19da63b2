import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError, TransferError } from '@/core/api/ApiError';
import type { LoggedInSession } from '@/core/session/session';
import type { ProfileRep } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../../test/members';
import { createRep, vela } from '../../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { OrgTeamSettings } from './OrgTeamSettings';

const staff = createSession({ securityLevel: 35 });

function render(reps: readonly ProfileRep[], viewer = createSession()) {
  const apiClient = new PretendApi()
    .on('GET /v2/profile-search/by-name', { profile: [] })
    .on('POST /v2/unclaimed-profiles', {
      profile: [{ ...ana, id: 99, fullName: 'Noa Lind', securityLevel: 0 }],
    })
    .on('POST /v2/reps', {})
    .on('POST /v2/profiles/ana/create-invite', {});
  const onRefresh = vi.fn();
  const session: LoggedInSession = { profile: vela, detail: { reps }, account: { email: null } };
  renderInApp(<OrgTeamSettings onRefresh={onRefresh} session={session} />, { apiClient, session: viewer });
  return { apiClient, onRefresh };
}

test.each([
  { who: 'staff', viewer: staff, hasOwner: false, offers: ['Set Owner', 'Set Owner'] },
  { who: 'staff', viewer: staff, hasOwner: true, offers: ['Remove Owner'] },
  { who: 'a rep', viewer: createSession(), hasOwner: false, offers: [] },
])('$who of a team with an owner: $hasOwner may $offers', async ({ viewer, hasOwner, offers }) => {
  render([createRep('Ida', { isOwner: hasOwner }), createRep('Jonas')], viewer);
  await act(async () => {});
  const buttons = screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(buttons.filter((text) => text?.endsWith('Owner'))).toEqual(offers);
  expect(screen.getAllByRole('button', { name: /^Remove Team Member/ })).toHaveLength(hasOwner ? 1 : 2);
  expect(Boolean(screen.queryByText('Create a rep profile'))).toBe(viewer === staff);
});

async function add(name: string) {
  const field = screen.getByRole('textbox', { name: 'Type a name to search...' });
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: name } });
  fireEvent.click(await screen.findByText(new RegExp(name), {}, { timeout: 3000 }));
}

test('somebody who is no member yet joins the team and is invited', async () => {
  const fetch = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response()); // of the invite's picture
  onTestFinished(() => fetch.mockRestore());
  const { apiClient, onRefresh } = render([]);
  await add('Noa Lind');

  await waitFor(() =>
    expect(apiClient.received('POST /v2/reps')).toEqual([
      { repProfileId: 99, managedProfileId: vela.id, displayPublicly: true, sendNotifications: true },
    ]),
  );
  expect(apiClient.received('POST /v2/unclaimed-profiles')).toEqual([
    { fullName: 'Noa Lind', instagramUrl: null, defaultSpecialtyName: 'Publisher Rep' },
  ]);
  expect(onRefresh).toHaveBeenCalled();
  const invite = 'POST /v2/profiles/ana/create-invite';
  await waitFor(() => expect(apiClient.received(invite)).toMatchObject([{ forProfileSlug: 'vela' }]));
  expect(await screen.findByRole('dialog')).toBeTruthy();

  await add('Noa Lind'); // another one
  await waitFor(() => expect(apiClient.received('POST /v2/unclaimed-profiles')).toHaveLength(2));
});

test.each([
  { why: 'the answer got lost', answer: new TransferError() },
  {
    why: 'a colleague was faster',
    answer: new ApiError(new Response(), { status: 'userError' }, { url: '' }),
  },
])('who joined is in the team, though $why', async ({ answer }) => {
  const { apiClient, onRefresh } = render([]);
  const rep = createRep('Ida Moe');
  apiClient
    .on('POST /v2/unclaimed-profiles', { profile: [rep.repProfile] })
    .on('POST /v2/reps', answer)
    .on('GET /v2/profiles/vela/account', { session: [{ detail: { reps: [rep] } }] });
  await add('Ida Moe');
  await waitFor(() => expect(onRefresh).toHaveBeenCalled());
  expect(screen.queryByText(/went wrong/i)).toBeNull();
});

test('whom a colleague has removed a moment before is gone, and nothing went wrong', async () => {
  const { apiClient, onRefresh } = render([createRep('Jonas', { id: 5 })]);
  const missing = new ApiError(new Response(), { status: 'notFound' }, { url: '' });
  apiClient
    .on('DELETE /v2/reps/5', missing)
    .on('GET /v2/profiles/vela/account', { session: [{ detail: { reps: [] } }] });
  fireEvent.click(screen.getByRole('button', { name: 'Remove Team Member: Jonas' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Remove Team Member' }));
  await waitFor(() => expect(onRefresh).toHaveBeenCalled());
  expect(screen.queryByText(/went wrong/i)).toBeNull();
});

test('a failed removal is told, and the team loaded again; who writes meanwhile goes on', async () => {
  const { apiClient, onRefresh } = render([createRep('Jonas', { id: 5 })]);
  const answer = createDelayedAnswer();
  apiClient.on('DELETE /v2/reps/5', answer.answer);
  fireEvent.click(screen.getByRole('button', { name: 'Remove Team Member: Jonas' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Remove Team Member' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Edit: Jonas' }));
  await screen.findByText('Edit Team Member');

  await act(async () => answer.reject(new Error('No line')));
  expect(await screen.findByText(/went wrong/i)).toBeTruthy();
  expect(onRefresh).toHaveBeenCalled();
  expect(screen.getByText('Edit Team Member')).toBeTruthy();
});

test('a new colleague’s mails go to an address', async () => {
  render([], staff);
  fireEvent.click(screen.getByText('Create a rep profile'));
  const field = await screen.findByPlaceholderText('Email address');
  for (const { email, isWrong } of [
    { email: 'noa@vela', isWrong: true },
    { email: 'noa@vela.example', isWrong: false }, // what else is missing keeps the form open
  ]) {
    fireEvent.change(field, { target: { value: email } });
    await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Create' })));
    expect(field.getAttribute('aria-invalid') === 'true').toBe(isWrong);
  }
});
