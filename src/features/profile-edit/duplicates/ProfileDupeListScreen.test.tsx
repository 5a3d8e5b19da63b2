import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { navigateToPath } from '@/navigation/paths/navigateToPath';

import { setAppVisible } from '../../../../test/appVisibility';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createNetworkError, press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileDupeListScreen } from './ProfileDupeListScreen';

vi.mock('@/navigation/paths/navigateToPath', () => ({ navigateToPath: vi.fn() }));
vi.mock('@/features/photos/rows/ProfileWorkFeedHorizontal', () => ({
  ProfileWorkFeedHorizontal: () => null,
}));

const DUPES = 'GET /v2/profiles/ana/search-duplicates';
const MERGE = 'POST /v2/request-profile-multi-merge';
const LOGIN = 'POST /v2/linked-account-login';
const MAIL = 'POST /v2/profiles/old/send-ownership-verification-email';

function createDupe(slug: string, changes: Partial<ProfileDupe> = {}): ProfileDupe {
  return {
    profile: { ...ana, id: slug.length + 20, slug, fullName: `Ana ${slug}`, securityLevel: 30 },
    confidenceScore: 0.5,
    reasonsCantBeMerged: [],
    mustBeDestinationToMerge: false,
    loginMethods: {},
    publicWorkCount: 1,
    collabCount: 1,
    finishedSubmissionCount: 1,
    ...changes,
  };
}

interface Wizard {
  readonly dupes?: readonly ProfileDupe[];
  readonly params?: Readonly<Record<string, string>>;
  readonly session?: LoggedInSession;
  readonly apiClient?: PretendApi;
}

function open({ dupes = [], params = {}, session, apiClient = new PretendApi() }: Wizard) {
  vi.mocked(navigateToPath).mockClear();
  apiClient.on(DUPES, { profileDupe: dupes });
  const navigate = vi.fn();
  const route = { name: 'profile-dupe-list', params };
  renderInApp(<ProfileDupeListScreen />, { apiClient, route, router: { navigate }, session });
  return { apiClient, navigate };
}

const old = createDupe('old');
const toProve = createDupe('old', { reasonsCantBeMerged: ['ownershipVerificationRequired'] });
const toIdentify = createDupe('new', { reasonsCantBeMerged: ['missingIdentityVerification'] });
const linked = createSession();
const everythingLinked: LoggedInSession = {
  ...linked,
  account: { ...linked.account, facebookAuthorized: true, googleAuthorized: true, appleAuthorized: true },
};

test.each([
  { dupes: [old], step: 'merge' },
  { dupes: [toProve], step: 'verifyEmail' },
  { dupes: [toProve, toIdentify], step: 'verifyIdentity' },
  { dupes: [toIdentify], session: everythingLinked, step: 'merge' }, // nothing is left to ask for
])('what has to be proven leads to $step', async ({ dupes, session, step }) => {
  const { navigate } = open({ dupes, session });
  await press(dupes.length > 1 ? 'These Are Me' : 'This Is Me');
  const slugs = ['ana', ...dupes.map(({ profile }) => profile.slug)].join(',');
  expect(navigate).toHaveBeenCalledWith({
    routeName: 'profile-dupe-list',
    params: expect.objectContaining({ step, slugs, signup: false }),
  });
});

test('the profiles go on in the order of choosing', async () => {
  const { navigate } = open({ dupes: [old, createDupe('older')] });
  const first = await screen.findByRole('checkbox', { name: 'Ana older' });
  fireEvent.click(first);
  fireEvent.click(first);
  await press('These Are Me');
  const slugs = navigate.mock.calls[0]?.[0]?.params.slugs;
  expect(slugs.split(',').at(-1)).toBe('older');
});

test('who recognises nobody goes back to where they came from', async () => {
  open({ dupes: [old], params: { target: '/settings/account' } });
  fireEvent.click(await screen.findByRole('checkbox', { name: 'Ana old' }));
  await press('Not Me, Continue');
  expect(navigateToPath).toHaveBeenCalledExactlyOnceWith('/settings/account');
});

test('who has chosen already is asked before they leave', async () => {
  open({ dupes: [old], params: { step: 'merge', slugs: 'ana,old' } });
  await press('Cancel');
  await press('Back');
  await waitFor(() => expect(screen.queryByText('Back')).toBeNull());
  expect(navigateToPath).not.toHaveBeenCalled();
  await press('Cancel');
  await press('Cancel Merge');
  await waitFor(() => expect(navigateToPath).toHaveBeenCalledWith('/my-profile'));
});

test('the mail to an account goes out once, and its link leads to the merge', async () => {
  const apiClient = new PretendApi().on(MAIL, { verificationEmail: [{ email: 'a•••@example.com' }] });
  open({ apiClient, dupes: [toProve], params: { step: 'verifyEmail', slugs: 'ana,old' } });
  await screen.findByText('a•••@example.com');
  const [sent, ...more] = apiClient.received(MAIL) as { target: string }[];
  expect(more).toEqual([]);
  const target = new URL(sent!.target, 'https://www.pelgra.com');
  expect(target.pathname).toBe('/profile-dupe-list');
  expect(Object.fromEntries(target.searchParams)).toMatchObject({ step: 'merge', slugs: 'ana,old' });
});

test('who goes back and chooses the same again has the mail already', async () => {
  const apiClient = new PretendApi().on(MAIL, { verificationEmail: [{ email: 'a•••@example.com' }] });
  for (const slugs of ['ana,old', 'ana,old']) {
    open({ apiClient, dupes: [toProve], params: { step: 'verifyEmail', slugs } });
    await screen.findByText('a•••@example.com');
    cleanup();
  }
  expect(apiClient.received(MAIL)).toHaveLength(1);
});

test('who read the mail on another device goes on when they come back', async () => {
  const apiClient = new PretendApi()
    .on(MAIL, { verificationEmail: [{}] })
    .on('GET /v2/app-session', { session: [createSession()] });
  open({ apiClient, dupes: [toProve], params: { step: 'verifyEmail', slugs: 'ana,old' } });
  await screen.findByText('Resend Email');
  setAppVisible(false);
  apiClient.on(DUPES, { profileDupe: [old] });
  setAppVisible(true);
  await screen.findByText('Ready to merge your profiles');
});

test('the link of another account’s wizard merges nothing into this one', async () => {
  open({ dupes: [old], params: { step: 'merge', slugs: 'old,ana' } });
  await screen.findByText('Go on in your other account');
  for (const answer of ['This Is Me', 'Merge Profiles']) expect(screen.queryByText(answer)).toBeNull();
});

test('whose account was merged into the other one meanwhile has nothing to merge', async () => {
  const list = createDelayedAnswer();
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/old/search-duplicates', { profileDupe: [createDupe('ana')] })
    .on('GET /v2/app-session', { session: [createSession()] });
  open({ apiClient, session: createSession(old.profile), params: { step: 'merge', slugs: 'ana,old' } });
  await screen.findByText('Go on in your other account');
  apiClient.on(DUPES, list.answer);
  setAppVisible(false);
  setAppVisible(true);
  await waitFor(() => expect(apiClient.asked(DUPES)).toHaveLength(1));
  expect(screen.queryByRole('heading')).toBeNull(); // the old account’s list says nothing about this one
  list.resolve({ profileDupe: [] });
  await screen.findByText('All in one place');
});

test('an account that has to stay takes the others in; the step outlasts the change of account', async () => {
  const answer = createDelayedAnswer();
  const apiClient = new PretendApi()
    .on(LOGIN, {})
    .on('GET /v2/app-session', { session: [createSession(old.profile)] })
    .on('GET /v2/profiles/old/search-duplicates', { profileDupe: [] })
    .on(MERGE, answer.answer);
  const stays = createDupe('old', { mustBeDestinationToMerge: true });
  const other = createDupe('older');
  open({ apiClient, dupes: [stays, other], params: { step: 'merge', slugs: 'ana,old,older' } });
  await press('Merge Profiles');
  await waitFor(() => expect(apiClient.received(MERGE)).toMatchObject([{ slugs: ['ana', 'older'] }]));
  expect(screen.getByText('Ready to merge your profiles')).toBeTruthy();

  const results = [
    { profileId: ana.id, status: 'merged' },
    { profileId: other.profile.id, status: 'failed' },
  ];
  answer.resolve({ mergeResult: results });
  await screen.findByText(/1 profile merged,\s+1 profile to be reviewed/);
});

test.each([
  { apiClient: new PretendApi().on(MERGE, createNetworkError()), step: 'merge' },
  { apiClient: new PretendApi().on(MAIL, createNetworkError()), step: 'verifyEmail' },
  { apiClient: new PretendApi(), step: 'unheard-of' },
])('when "$step" fails there is a way on', async ({ apiClient, step }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  open({ apiClient, dupes: [toProve], params: { step, slugs: 'ana,old' } });
  if (step === 'merge') await press('Merge Profiles');
  await screen.findByText('That didn’t work');
  await press('Continue');
  expect(navigateToPath).toHaveBeenCalledWith('/my-profile');
  vi.mocked(console.error).mockRestore();
});

test('staff see what a member would be offered, and cannot act', async () => {
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/account', { session: [createSession()] });
  const session = createSession({ id: 1, slug: 'staff', securityLevel: 50 });
  open({
    apiClient,
    dupes: [{ ...old, confidenceScore: 0.9 }],
    params: { slug: 'ana', step: 'merge', slugs: 'ana,old' },
    session,
  });
  await screen.findByText(/you can only see this first step/);
  expect(screen.getByRole('button', { name: 'This Is Me' })).toHaveProperty('disabled', true);
});
