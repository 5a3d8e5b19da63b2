import { screen, waitFor } from '@testing-library/react';

import { setValue } from '@/core/storage/storage';
import * as facebookAccount from '@/platform/facebookAccount';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createNetworkError, press, renderForVisitor } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { ClaimProfileModal } from './ClaimProfileModal';
import { LoggedOutClaimRequestForm } from './LoggedOutClaimRequestForm';

vi.mock('@/platform/facebookAccount', () => ({
  logOut: vi.fn(),
  logIn: vi.fn(async () => true),
  getAccessToken: async () => 'token',
}));
vi.mock('./claimApi', async (importOriginal) => {
  const api = await importOriginal<typeof import('./claimApi')>();
  return {
    ...api,
    // without the pause for the member's eyes
    requestMerge: (client: PretendApi) =>
      client.getRecord('/merge', 'mergeResult').then((result) => result ?? Promise.reject(new Error('None'))),
  };
});

const MERGE = 'GET /merge';
const LINK = 'POST /v2/profiles/ana/link-facebook';
const unclaimed = { ...ana, id: 20, slug: 'second', securityLevel: 0 };
const route = { name: 'profile', params: { slug: 'second' } };

beforeEach(() => setValue('mergeRequests', null));

function open(apiClient: PretendApi, isIdentityKnown = false) {
  const session = createSession();
  const account = { ...session.account, googleAuthorized: isIdentityKnown };
  apiClient.on('GET /v2/app-session', { session: [{ ...session, account }] });
  const onClose = vi.fn();
  renderInApp(<ClaimProfileModal onClose={onClose} profile={unclaimed} />, {
    apiClient,
    route,
    router: {},
    session: { ...session, account },
  });
  return onClose;
}

test.each([
  { status: 'requested', says: 'Request Submitted', offers: ['OK'] },
  { status: 'failed', says: 'Merge In Progress', offers: ['OK'] },
  { status: 'merged', says: 'Merge Complete', offers: ['View Your Profile'] },
  { status: 'declined', says: 'Merge Declined', offers: ['Contact Support', 'Dismiss'] },
  { status: 'unheard-of', says: 'Something went wrong', offers: [] },
])('a claim that is $status says "$says"', async ({ status, says, offers }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const apiClient = new PretendApi().on(MERGE, { mergeResult: [{ profileId: 20, status }] });
  open(apiClient, true); // asks for no further proof
  await press('Yes, this is me');
  await screen.findByText(says);
  for (const label of offers) expect(screen.getByText(label)).toBeTruthy();
  vi.mocked(console.error).mockRestore();
});

test('an account that can’t be connected stands in no one’s way, and nothing is asked twice', async () => {
  const apiClient = new PretendApi()
    .on(LINK, createNetworkError())
    .on(MERGE, { mergeResult: [{ profileId: 20, status: 'requested' }] });
  open(apiClient);
  await press('Yes, this is me');
  await press('Connect Facebook');
  await screen.findByText('Request Submitted');
  expect(apiClient.received(MERGE)).toHaveLength(1);
  expect(facebookAccount.logIn).toHaveBeenCalled();
});

test('a manual review starts only once the member is sure', async () => {
  const apiClient = new PretendApi().on(MERGE, createNetworkError());
  open(apiClient);
  await press('Yes, this is me');
  await press('Skip');
  await press('Back to Verification');
  await waitFor(() => expect(screen.queryByText('Back to Verification')).toBeNull());
  expect(apiClient.received(MERGE)).toEqual([]);
  await press('Skip');
  await press('Request Manual Review');
  await screen.findByRole('alert');
  expect(apiClient.received(MERGE)).toHaveLength(1);
});

test('a visitor signs up as the person whom others have credited', async () => {
  const SIGNUP = 'POST /v2/facebook-signup';
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/second', { profile: [unclaimed] })
    .on(SIGNUP, createNetworkError());
  const props = { session: {}, profile: unclaimed, conversionBeforeEventType: 'startedClaimProfile' };
  renderForVisitor(<LoggedOutClaimRequestForm {...props} onComplete={() => {}} />, {
    apiClient,
    route,
    router: {},
  });
  await press('Yes, this is me');
  await press('Continue with Facebook');
  await waitFor(() =>
    expect(apiClient.received(SIGNUP)).toMatchObject([{ claimProfileSlug: 'second', intent: 'signup' }]),
  );
  await screen.findByText('Contact Support');
});
