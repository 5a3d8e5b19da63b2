import { screen, waitFor } from '@testing-library/react';

import * as appleAccount from '@/platform/appleAccount';

import { press, renderForVisitor } from '../../../../test/renderForVisitor';
import { AppleAuthButton } from './AppleAuthButton';

vi.mock('@/platform/appleAccount', () => ({ preload: vi.fn(async () => {}), signIn: vi.fn() }));

const idle = { loading: false, data: null, error: null };

test.each([
  { answer: { error: 'popup_closed_by_user' }, error: null },
  { answer: { error: 'no connection' }, error: 'no connection' },
  { answer: 7, error: 'Unknown Apple auth error: 7' },
  { answer: new Error('broken'), error: 'broken' },
])('the sign-in that ends with $answer reports the error $error', async ({ answer, error }) => {
  vi.mocked(appleAccount.signIn).mockRejectedValue(answer);
  const onStateChange = vi.fn();
  renderForVisitor(<AppleAuthButton onStateChange={onStateChange} />);
  expect(onStateChange).toHaveBeenCalledWith(idle, null);

  await press('Continue with Apple');
  await waitFor(() => expect(onStateChange).toHaveBeenCalledTimes(3)); // with the login under way between them
  const [last] = onStateChange.mock.lastCall!;
  expect(last).toEqual(error === null ? idle : { ...idle, error: new Error(error) });
});

test('where nothing can be prepared, the button says so', async () => {
  vi.mocked(appleAccount.preload).mockRejectedValue(new Error('not here'));
  const onStateChange = vi.fn();
  renderForVisitor(<AppleAuthButton onStateChange={onStateChange} />);
  await waitFor(() => expect(appleAccount.preload).toHaveBeenCalled());
  await press('Continue with Apple');
  await screen.findByText('Not Available');
  expect(onStateChange).toHaveBeenCalledOnce();
});
