import { fireEvent, screen } from '@testing-library/react';

import type { Session } from '@/core/session/session';

import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import * as steps from './useHandleNextOnboardingStep';
import { WelcomeScreen } from './WelcomeScreen';

afterEach(() => void vi.restoreAllMocks());

function renderWelcome(session: Session, params = {}) {
  const handleNextStep = vi.fn(async () => {});
  vi.spyOn(steps, 'useHandleNextOnboardingStep').mockReturnValue(handleNextStep);
  const replace = vi.fn();
  const route = { name: 'welcome', params };
  renderInApp(<WelcomeScreen />, { route, router: { replace }, session });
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

test('a visitor is sent to the start, with what they wanted', () => {
  const { replace } = renderWelcome({}, { source: 'feed', target: '/vela' });
  expect(replace).toHaveBeenCalledExactlyOnceWith({
    routeName: 'start',
    params: { source: 'feed', target: '/vela' },
  });
});
