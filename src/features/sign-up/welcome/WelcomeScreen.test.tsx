import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import { getValue, setValue } from '@/core/storage/storage';
import * as steps from '@/features/auth/onboarding/useHandleNextOnboardingStep';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { WelcomeScreen } from './WelcomeScreen';

afterEach(() => void vi.restoreAllMocks());

function renderWelcome(session: Session, params = {}, apiClient = new PretendApi()) {
  const handleNextStep = vi.fn(async () => {});
  vi.spyOn(steps, 'useHandleNextOnboardingStep').mockReturnValue(handleNextStep);
  const replace = vi.fn();
  const route = { name: 'welcome', params };
  renderInApp(<WelcomeScreen />, { apiClient, route, router: { replace }, session });
  return { handleNextStep, replace };
}

test.each([
  { securityLevel: 30, publicWorkCount: undefined, line: /add photos/ },
  { securityLevel: 30, publicWorkCount: 2, line: /amazing new opportunities/ },
  { securityLevel: 20, publicWorkCount: 2, line: /are reviewed/ },
  { securityLevel: 35, publicWorkCount: 2, line: /are reviewed/ },
])('at level $securityLevel with $publicWorkCount photos', ({ securityLevel, publicWorkCount, line }) => {
  const session = createSession({ fullName: ' Ana  Prado ', securityLevel });
  renderWelcome({ ...session, detail: { publicWorkCount } });
  expect(screen.getByText('Welcome, Ana!')).toBeTruthy();
  expect(screen.getByText(line)).toBeTruthy();
});

test('Continue ends the way in, once', () => {
  const { handleNextStep } = renderWelcome(createSession());
  fireEvent.click(screen.getByText('Continue'));
  fireEvent.click(screen.getByText('Continue'));
  expect(handleNextStep).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ currentStep: 'welcome', source: 'unknown', target: '', method: '' }),
  );
});

test('who founded an organisation starts another one next time', async () => {
  const org = { ...ana, id: 8, slug: 'vela', profileType: 'organization' as const, securityLevel: 20 };
  const session = {
    ...createSession(),
    detail: { managedReps: [{ id: 1, title: 'Owner', managedProfile: org }] },
  };
  const key = `pelgraAddProfileWizardTempBusinessData_${session.profile.id}`;
  await setValue(key, { addedSlug: 'vela' });
  const account = { session: [{ profile: org, detail: {}, account: {} }] };
  const apiClient = new PretendApi().on('GET /v2/profiles/vela/account', account);
  const { handleNextStep } = renderWelcome(session, { orgSlug: 'vela' }, apiClient);

  fireEvent.click(await screen.findByText('Continue'));
  await waitFor(() => expect(handleNextStep).toHaveBeenCalledOnce());
  expect(await getValue(key)).toMatchObject({ addedSlug: null });
});

test('a visitor is sent to the start, with what they wanted', () => {
  const { replace } = renderWelcome({}, { source: 'feed', target: '/vela' });
  expect(replace).toHaveBeenCalledExactlyOnceWith({
    routeName: 'start',
    params: { source: 'feed', target: '/vela' },
  });
});
