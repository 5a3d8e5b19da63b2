import { fireEvent, screen, waitFor } from '@testing-library/react';

import { saveLastLoginInfo } from '@/core/session/lastLogin';
import type { Session } from '@/core/session/session';
import type { Submission } from '@/domain/submissions/submission';

import { createInvite, createRecipient } from '../../../../test/invites';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createNetworkError, renderForVisitor } from '../../../../test/renderForVisitor';
import { createWork } from '../../../../test/works';
import { StartScreen } from './StartScreen';

const SESSION = 'GET /v2/app-session';
const ben = createRecipient();
const zoe = createRecipient({ profile: { id: 21, slug: 'zoe', fullName: 'Zoe Lund' } });
const verified = createRecipient({
  profile: { id: 22, slug: 'kai', fullName: 'Kai Moss', securityLevel: 30 },
});
const vela = { ...ana, id: 50, slug: 'vela', fullName: 'Vela', profileType: 'organization' as const };

const navigate = vi.fn();
const replace = vi.fn();
const replaceParams = vi.fn();

beforeEach(() => {
  localStorage.clear();
  vi.clearAllMocks();
});

interface Options {
  readonly session?: Session;
  readonly apiClient?: PretendApi;
}

const openStart = (params: object = {}, options: Options = {}) =>
  renderForVisitor(<StartScreen />, {
    route: { name: 'start', params },
    router: { navigate, replace, replaceParams },
    ...options,
  });

const follow = (invite: ReturnType<typeof createInvite>, params: object = {}) =>
  openStart({ invite: invite.token, ...params }, { session: { invite } });

test.each([
  { params: {}, shows: 'Sign up for Pelgra' },
  { params: { source: 'inboxPage' }, shows: 'Log in to Pelgra' },
  { params: { source: 'inboxPage', intent: 'signup' }, shows: 'Sign up for Pelgra' },
  { params: { from: '/jobs' }, shows: 'Sign up to continue' },
  { params: { target: '/', from: '/jobs' }, shows: 'Sign up for Pelgra' },
])('$params asks "$shows"', async ({ params, shows }) => {
  openStart(params);
  await screen.findByText(shows);
});

const submission = { submitter: ana, category: { owner: vela }, statusDate: 1 } as unknown as Submission;
const submissionWorks = [{ work: createWork(), order: 1, deletedDate: null }];
const step = (recipientId: number | null) => ({
  inviteStep: 'confirmIdentity',
  inviteRecipientProfileId: recipientId,
});

test.each([
  {
    to: 'a contact',
    invite: createInvite({ recipients: [] }),
    shows: 'Connect with me on Pelgra!',
    press: 'Continue',
    next: { inviteComplete: true, intent: 'signup' },
  },
  {
    to: 'one person',
    invite: createInvite(),
    shows: 'Claim your profile on Pelgra and connect with me!',
    press: 'Continue',
    next: step(null),
  },
  {
    to: 'one person, asked for the name',
    invite: createInvite(),
    params: step(null),
    shows: 'Is this you?',
    press: 'This is me, but there’s a typo',
    next: { inviteComplete: true, intent: 'signup', inviteRecipientProfileId: 20 },
  },
  {
    to: 'three people, asked for the name',
    invite: createInvite({ recipients: [ben, zoe, verified] }),
    params: step(null),
    shows: 'Already verified',
    press: 'Zoe Lund',
    next: step(21),
  },
  {
    to: 'somebody who has an account by now',
    invite: createInvite({ recipients: [ben, verified] }),
    params: step(22),
    shows: 'Is this you?',
    press: 'Yes, this is me',
    next: { inviteComplete: true, intent: 'login', inviteRecipientProfileId: 22 },
  },
  {
    to: 'the team of a submission',
    invite: createInvite({ recipients: [ben, zoe], submission, submissionWorks }),
    shows: 'My name is not here',
    press: 'Ben Ito',
    next: { inviteComplete: true, intent: 'signup', inviteRecipientProfileId: 20 },
  },
  {
    to: 'somebody who is to speak for a magazine',
    invite: createInvite({ recipients: [{ ...ben, managedReps: [{ managedProfile: vela }] }] }),
    shows: /join the team for Vela/,
    press: 'Continue',
    next: step(null),
  },
])('an invite to $to shows "$shows", and goes on', async ({ invite, params = {}, shows, press, next }) => {
  follow(invite, params);
  await screen.findByText(shows);
  fireEvent.click(screen.getByText(press));
  const changed = { invite: 'token', ...params, ...next };
  expect(navigate).toHaveBeenCalledExactlyOnceWith({ routeName: 'start', params: changed });
});

test.each([
  { kind: 'a profile', invite: {}, intent: 'signup', says: /^Create a Pelgra account/ },
  { kind: 'a profile', invite: {}, intent: 'login', says: 'Log in to Pelgra' },
  {
    kind: 'credits',
    invite: { submission, submissionWorks },
    intent: 'signup',
    says: /^Create a free account/,
  },
  {
    kind: 'credits',
    invite: { submission, submissionWorks },
    intent: 'login',
    says: 'Ben, log in to verify',
  },
])('whom an invite to $kind brought to the $intent reads $says', async ({ invite, intent, says }) => {
  follow(createInvite(invite), { inviteComplete: true, inviteRecipientProfileId: 20, intent });
  await screen.findByText(says);
});

test('the invite of the link counts, not one that the visitor followed before', async () => {
  const [old, next] = [createInvite({ token: 'old' }), createInvite({ token: 'new', recipients: [] })];
  const apiClient = new PretendApi().on(SESSION, { session: [{ invite: next }] });
  openStart({ invite: 'new' }, { apiClient, session: { invite: old } });
  await screen.findByText('Connect with me on Pelgra!');
  expect(apiClient.asked(SESSION)).toEqual([{ invite: 'new' }]);
});

test('a visitor without a network tries again; a bad link is told and left behind', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const apiClient = new PretendApi().on(SESSION, createNetworkError());
  openStart({ invite: 'gone' }, { apiClient });
  const retry = await screen.findByText('Retry');
  apiClient.on(SESSION, { session: [{}] });
  fireEvent.click(retry);
  await screen.findByText('Oops!');
  fireEvent.click(screen.getByText('Continue'));
  expect(replaceParams).toHaveBeenCalledWith({ invite: null, inviteRecipientProfileId: null });
});

test('a declined invite is forgotten, here and at the service; a refusal leaves it', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const CLEAR = 'POST /v2/clear-session-invite';
  const apiClient = new PretendApi().on(CLEAR, createNetworkError()).on(SESSION, { session: [{}] });
  openStart({}, { apiClient, session: { invite: createInvite() } });
  fireEvent.click(await screen.findByText('Decline Invite'));
  await waitFor(() => expect(apiClient.received(CLEAR)).toHaveLength(1));

  apiClient.on(CLEAR, {});
  fireEvent.click(screen.getByText('Decline Invite'));
  await screen.findByText('Sign up for Pelgra');
});

test('an organisation is led to its own page, once', async () => {
  const apiClient = new PretendApi().on('POST /v2/clear-session-invite', {}).on(SESSION, { session: [{}] });
  const invite = createInvite({ recipients: [createRecipient({ profile: { ...vela, securityLevel: 0 } })] });
  openStart({}, { apiClient, session: { invite } });
  await screen.findByText('Sign up for Pelgra');
  expect(apiClient.received('POST /v2/clear-session-invite')).toHaveLength(1);
});

test('a returning member is greeted before any invite, and may be somebody else', async () => {
  const info = { profileId: 7, fullName: 'Ana Prado', loginMethod: 'google', email: null } as const;
  await saveLastLoginInfo(info);
  follow(createInvite());
  await screen.findByText(/Ana/);
  fireEvent.click(screen.getByText(/not you/i));
  await screen.findByText('Claim your profile on Pelgra and connect with me!');
});

test('a member who follows an invite goes on to accept it', async () => {
  const apiClient = new PretendApi().on('GET /v2/invites/token', { invite: [createInvite()] });
  openStart({ invite: 'token' }, { apiClient, session: createSession() });
  await waitFor(() =>
    expect(replace).toHaveBeenCalledExactlyOnceWith({
      routeName: 'accept-invite-logged-in',
      params: { inviteClaimed: 'token' },
    }),
  );
});
