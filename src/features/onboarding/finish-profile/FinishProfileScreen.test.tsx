import { fireEvent, screen } from '@testing-library/react';

import { wait } from '../../../../test/drag';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { FinishProfileScreen } from './FinishProfileScreen';

test.each([
  { isFocused: true, next: ['name'], what: 'goes on after a while' },
  { isFocused: false, next: [], what: 'stays on the question that they went back to' },
])('who hears nothing from the service $what', async ({ isFocused, next }) => {
  vi.useFakeTimers();
  const steps: unknown[] = [];
  const apiClient = new PretendApi().on('GET /v2/app-session', () => new Promise(() => {}));
  renderInApp(<FinishProfileScreen />, {
    apiClient,
    session: createSession({ fullName: 'Anonymous Member' }),
    route: { name: 'finish-profile', params: { step: 'profileTitle' } },
    router: {
      isFocused: () => isFocused,
      navigate: ({ params }) => steps.push(params && 'step' in params && params.step),
    },
  });

  fireEvent.click(screen.getByText('Continue'));
  await wait(1000);
  expect(screen.getByRole('button', { name: 'Continue', busy: true })).toBeTruthy();
  expect(steps).toEqual([]);
  await wait(5000);
  expect(steps).toEqual(next);
});
