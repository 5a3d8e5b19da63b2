import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import * as steps from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { pressBack } from '@/platform/backButton.web';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { NotificationsPromptScreen } from './NotificationsPromptScreen';

const push = vi.hoisted(() => ({
  askPermission: vi.fn(),
  getNativeToken: async () => ({ type: 'android', data: 'native' }),
  getPushToken: async () => 'token',
}));
vi.mock('@/platform/push', async (importOriginal) => ({ ...(await importOriginal<object>()), ...push }));

const REGISTER = 'POST /v2/current-profile/register-device';

afterEach(() => void vi.restoreAllMocks());

function renderPrompt(session: Session = createSession()) {
  const handleNextStep = vi.fn(async () => {});
  vi.spyOn(steps, 'useHandleNextOnboardingStep').mockReturnValue(handleNextStep);
  vi.spyOn(console, 'log').mockReturnValue();
  const apiClient = new PretendApi();
  const navigate = vi.fn();
  const route = { name: 'notifications-prompt', params: { source: 'feed', inviteClaimed: 'true' } };
  renderInApp(<NotificationsPromptScreen />, { apiClient, route, router: { navigate }, session });
  return { apiClient, handleNextStep, navigate };
}

test.each([
  { answer: 'Turn On Notifications', status: 'granted', registrations: 1 }, // refused: nothing answers them
  { answer: 'Turn On Notifications', status: 'denied', registrations: 0 },
  { answer: 'Not Now', status: 'granted', registrations: 0 },
])('"$answer" leads on when the permission is $status', async ({ answer, status, registrations }) => {
  push.askPermission.mockResolvedValue({ status });
  const { apiClient, handleNextStep } = renderPrompt();
  fireEvent.click(screen.getByText(answer));
  fireEvent.click(screen.getByText('Not Now'));
  await waitFor(() => expect(handleNextStep).toHaveBeenCalled());
  expect(handleNextStep).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      currentStep: 'notificationsPrompt',
      updatedProfile: ana,
      source: 'feed',
      inviteClaimed: true,
    }),
  );
  expect(apiClient.received(REGISTER)).toHaveLength(registrations);
});

test('the back button leads nowhere, and a visitor starts again', () => {
  const { navigate } = renderPrompt({});
  expect(pressBack()).toBe(true);
  expect(navigate).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Not Now'));
  expect(navigate).toHaveBeenCalledWith({ routeName: 'start', params: { source: 'badSession' } });
});
