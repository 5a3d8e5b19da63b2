import { act } from '@testing-library/react';

import { getLastLoginInfo } from '@/core/session/lastLogin';
import type { LoggedInSession } from '@/core/session/session';
import * as tracking from '@/core/tracking/tracking';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import * as steps from './useHandleNextOnboardingStep';
import { type LoginCompleteInfo, useLoginComplete } from './useLoginComplete';

const person = createSession();
const withInvite = (submissionId: number | null): LoggedInSession => ({
  ...person,
  account: { ...person.account, signupInvite: { token: 'token', submissionId } },
});

afterEach(() => void vi.restoreAllMocks());

function renderLogin(answer: object) {
  const handleNextStep = vi.fn(async () => {});
  vi.spyOn(steps, 'useHandleNextOnboardingStep').mockReturnValue(handleNextStep);
  const trackEvent = vi.spyOn(tracking, 'trackEvent').mockResolvedValue();
  const app = {} as { complete: ReturnType<typeof useLoginComplete> };
  function Screen() {
    app.complete = useLoginComplete();
    return null;
  }
  const apiClient = new PretendApi().on('GET /v2/app-session', { session: [answer] });
  renderInApp(<Screen />, { apiClient, session: {} as LoggedInSession });
  const complete = (info: Partial<LoginCompleteInfo> = {}) =>
    act(() =>
      app.complete({
        type: 'signup',
        method: 'email',
        source: '',
        target: '/vela',
        conversionBeforeEventType: 'viewedStartPage',
        inviteClaimed: false,
        inviteRecipientProfileId: null,
        viaWelcomeBack: false,
        ...info,
      }),
    );
  return { complete, handleNextStep, trackEvent };
}

test.each<{
  session: LoggedInSession;
  info?: Partial<LoginCompleteInfo>;
  track: string | null;
  source?: string;
}>([
  { session: person, track: 'default' },
  { session: person, info: { source: 'startSubmission' }, track: 'submitter', source: 'startSubmission' },
  { session: withInvite(5), info: { inviteRecipientProfileId: 7 }, track: 'submissionInvite' },
  { session: withInvite(null), info: { inviteRecipientProfileId: 7 }, track: 'profileInvite' },
  { session: withInvite(null), info: { inviteClaimed: 'token' }, track: 'contactInvite', source: 'invite' },
  { session: withInvite(5), info: { type: 'login' }, track: null },
])('a signup is followed by its kind: $track', async ({ session, info, track, source = 'unknown' }) => {
  const { complete, handleNextStep, trackEvent } = renderLogin(session);
  await complete(info);
  expect(handleNextStep).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      currentStep: info?.type === 'login' ? 'loginComplete' : 'signupComplete',
      signupTrack: track,
      source,
      target: '/vela',
      inviteClaimed: info?.inviteClaimed ?? false,
    }),
  );
  expect(trackEvent.mock.calls[0]?.[1].data).toMatchObject({ source, signupTrack: track });
});

test.each<Pick<LoginCompleteInfo, 'method'> & { loginMethod: string; email: string | null }>([
  { method: 'password-reset', loginMethod: 'password', email: 'ana@example.com' },
  { method: 'google', loginMethod: 'google', email: null },
])('the phone remembers a login by $method', async ({ method, loginMethod, email }) => {
  await renderLogin(person).complete({ method });
  expect(await getLastLoginInfo()).toEqual({ profileId: 7, fullName: 'Ana Prado', loginMethod, email });
});

test('without a new session nothing goes on', async () => {
  const { complete, handleNextStep, trackEvent } = renderLogin({});
  await expect(complete()).rejects.toThrow('Missing session after login');
  expect(handleNextStep).not.toHaveBeenCalled();
  expect(trackEvent).not.toHaveBeenCalled();
});
