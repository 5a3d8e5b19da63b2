import { act, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import * as lateRoutes from '@/navigation/navigateOnceThere';
import * as paths from '@/navigation/paths/navigateToPath';
import { onFollowedLink } from '@/navigation/waitingLinks';

import { wait } from '../../../../test/drag';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { type FinishedOnboardingStep, useHandleNextOnboardingStep } from './useHandleNextOnboardingStep';

const push = vi.hoisted(() => ({
  getPermission: vi.fn(),
  getNativeToken: vi.fn(async () => ({ type: 'android', data: 'native' })),
  getPushToken: vi.fn(async () => 'token'),
}));
vi.mock('@/platform/push', async (importOriginal) => ({ ...(await importOriginal<object>()), ...push }));

const GET_SESSION = 'GET /v2/app-session';
const REGISTER = 'POST /v2/current-profile/register-device';
const offline = new ApiError(undefined, undefined, { url: '' }, new Error('no network'));

const step: FinishedOnboardingStep = {
  currentStep: 'loginComplete',
  updatedProfile: ana,
  source: 'feed',
  target: '/vela',
  method: 'email',
  orgSlug: null,
};

beforeEach(() => push.getPermission.mockResolvedValue({ status: 'granted' }));

afterEach(() => void vi.restoreAllMocks());

function renderStep({
  apiClient = new PretendApi(),
  session,
}: { apiClient?: PretendApi; session?: Session } = {}) {
  apiClient.on(GET_SESSION, { session: [createSession()] }).on(REGISTER, {});
  const navigate = vi.fn();
  const app = {} as { finish: (finished?: Partial<FinishedOnboardingStep>) => Promise<void> };
  function Screen() {
    const handle = useHandleNextOnboardingStep();
    const { onboardingStatus, sessionRequest } = useSessionContext();
    app.finish = (finished) => handle({ ...step, ...finished });
    return `${isLoggedIn(sessionRequest.data) ? 'member' : 'visitor'}, ${onboardingStatus}`;
  }
  renderInApp(<Screen />, { apiClient, session: session ?? createSession(), router: { navigate } });
  const finish = (finished?: Partial<FinishedOnboardingStep>) => act(() => app.finish(finished));
  return { apiClient, navigate, finish, start: (finished = {}) => act(() => void app.finish(finished)) };
}

test('a login with a finished profile leads straight into the app, and registers the phone', async () => {
  const { apiClient, navigate, finish } = renderStep({ session: {} });
  await finish();
  expect(screen.getByText('member, complete')).toBeTruthy();
  expect(apiClient.received(REGISTER)).toMatchObject([{ token: 'token', nativeToken: 'native' }]);
  expect(navigate).not.toHaveBeenCalled();
});

test('while the way in goes on, a new member keeps the screens of a visitor', async () => {
  push.getPermission.mockResolvedValue({ status: 'denied' });
  const { navigate, finish } = renderStep({ session: {} });
  await finish({ inviteClaimed: 'invite', signupTrack: null });
  expect(screen.getByText('member, incomplete')).toBeTruthy();
  const login = { inviteClaimed: 'invite', signupTrack: null };
  const params = { source: 'feed', target: '/vela', method: 'email', ...login };
  expect(navigate).toHaveBeenCalledWith({ routeName: 'notifications-prompt', params });
});

test('nobody waits for a phone that gives no token', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  vi.spyOn(console, 'log').mockReturnValue();
  push.getNativeToken.mockReturnValueOnce(new Promise(() => {}));
  const { start } = renderStep({ session: {} });
  start();
  await wait(5100);
  expect(screen.getByText('member, complete')).toBeTruthy();
});

test.each([
  { profile: {}, inviteClaimed: false, routeName: null },
  { profile: {}, inviteClaimed: 'invite', routeName: 'accept-invite-logged-in' },
  { profile: { securityLevel: 10 }, inviteClaimed: 'invite', routeName: 'accept-invite-logged-in' },
  { profile: {}, inviteClaimed: 'invite', signupTrack: 'profileInvite', routeName: 'finish-profile' },
  { profile: { cityName: null }, inviteClaimed: false, routeName: 'finish-profile' },
] as const)(
  'after the notifications, $profile with the invite $inviteClaimed goes on to $routeName',
  async ({ profile, inviteClaimed, routeName, signupTrack = null }) => {
    const { navigate, finish } = renderStep();
    const navigateOnceThere = vi.spyOn(lateRoutes, 'navigateOnceThere').mockReturnValue();
    vi.spyOn(paths, 'navigateToPath').mockReturnValue(true);
    const updatedProfile = { ...ana, ...profile };
    await finish({ currentStep: 'notificationsPrompt', updatedProfile, inviteClaimed, signupTrack });
    const getOpened = () => [
      ...navigate.mock.calls.map(([route]) => route.routeName),
      ...navigateOnceThere.mock.calls.map(([name]) => name),
    ];
    await waitFor(() => expect(getOpened()).toEqual(routeName ? [routeName] : []));
  },
);

test.each([
  { publicWorkCount: 3, source: 'feed', routeName: 'profile-dupe-list-logged-out' },
  { publicWorkCount: 0, source: 'feed', routeName: 'start-add-work' },
  { publicWorkCount: 3, source: 'startSubmission', routeName: null }, // they have something to do
])('a second profile with $publicWorkCount photos leads $source to $routeName', async (second) => {
  const { publicWorkCount, source, routeName } = second;
  const dupe = { profile: { ...ana, securityLevel: 0 }, reasonsCantBeMerged: [], confidenceScore: 0.1 };
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/search-duplicates', {
    profileDupe: [{ ...dupe, publicWorkCount, collabCount: 0, finishedSubmissionCount: 0 }],
  });
  vi.spyOn(paths, 'navigateToPath').mockReturnValue(true);
  const { navigate, finish } = renderStep({ apiClient });
  await finish({ currentStep: 'finishProfile', source });
  expect(navigate.mock.calls[0]?.[0]?.routeName ?? null).toBe(routeName);
});

test('who has been asked about a second profile is not asked again', async () => {
  const { apiClient, navigate, finish } = renderStep();
  await finish({ currentStep: 'checkDupes' });
  expect(navigate).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'start-add-work' }));
  expect(apiClient.asked('GET /v2/profiles/ana/search-duplicates')).toEqual([]);
});

test('the last step opens what the member came for, also without a network', async () => {
  const navigateToPath = vi.spyOn(paths, 'navigateToPath').mockReturnValue(true);
  const { apiClient, finish } = renderStep();
  apiClient.on(GET_SESSION, offline);
  await finish({ currentStep: 'welcome', source: 'postJobPage' });
  expect(navigateToPath).toHaveBeenLastCalledWith('/jobs');
  await finish({ currentStep: 'welcome' });
  expect(navigateToPath).toHaveBeenLastCalledWith('/feed');
});

test('whose login has ended elsewhere meanwhile logs in again, for the same page', async () => {
  const { apiClient, navigate, finish } = renderStep();
  apiClient.on(GET_SESSION, { session: [{}] });
  await finish({ currentStep: 'notificationsPrompt', signupTrack: null });
  expect(screen.getByText(/visitor/)).toBeTruthy();
  expect(navigate).toHaveBeenCalledExactlyOnceWith({
    routeName: 'start',
    params: { source: 'feed', target: '/vela' },
  });
});

test.each([
  { currentStep: 'notificationsPrompt', source: 'menu', opens: ['/vela'] }, // a login
  { currentStep: 'welcome', source: 'orgFollow', opens: ['/vela'] },
  { currentStep: 'welcome', source: 'menu', opens: [] }, // a signup that was about nothing special
] as const)('after $currentStep, who came from $source finds $opens', async ({ opens, ...finished }) => {
  push.getPermission.mockResolvedValue({ status: 'denied' });
  const follow = vi.fn();
  onTestFinished(onFollowedLink(follow));
  const { finish } = renderStep({ session: {} });
  await finish({ signupTrack: null });
  await finish({ ...finished, signupTrack: null });
  expect(screen.getByText('member, complete')).toBeTruthy();
  expect(follow.mock.calls.flat()).toEqual(opens);
});

test.each([{ isLost: true }, { isLost: false }])(
  'a login whose second answer does not come (an error: $isLost) goes on with the first',
  async ({ isLost }) => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const late = createDelayedAnswer();
    const { apiClient, start } = renderStep({ session: {} });
    apiClient.on(GET_SESSION, late.answer);
    start({ session: createSession() });
    if (isLost) late.reject(offline);
    await wait(5100);
    expect(screen.getByText('member, complete')).toBeTruthy();
  },
);
