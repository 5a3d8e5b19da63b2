import * as reporting from '@/core/tracking/reportError';
import * as tracking from '@/core/tracking/tracking';

import { createNetworkError, createUserError } from '../../../../test/renderForVisitor';
import { getLoginErrorMessage, handleFailedLogin, LoginError } from './loginFailures';
import { SignupError } from './signup/signupFailures';

const WRONG = 'Email or password were incorrect. Try again.';

test.each([
  {
    error: createUserError('formError'),
    tracked: WRONG,
    isReported: false,
    shown: 'Password incorrect. Please try again.',
  },
  {
    error: new LoginError('Enter a password'),
    tracked: 'LoginError: Enter a password',
    isReported: false,
    shown: 'Enter a password',
  },
  {
    error: createNetworkError(),
    tracked: 'ApiNetworkError: Network Connection Error',
    isReported: true, // reports leave these out by themselves
    shown: 'Login failed. Please try again.',
  },
  { error: 'a text', tracked: 'Unknown error', isReported: false, shown: 'a text' },
  { error: 7, tracked: 'Unknown error', isReported: false, shown: 'Login failed. Please try again.' },
])('$error is tracked as "$tracked" and shows "$shown"', ({ error, tracked, isReported, shown }) => {
  const trackEvent = vi.spyOn(tracking, 'trackEvent').mockResolvedValue();
  const reportError = vi.spyOn(reporting, 'reportError').mockReturnValue();

  handleFailedLogin({ session: null, error, method: 'email' });
  const data = { error: tracked, method: 'email' };
  expect(trackEvent.mock.lastCall).toEqual([{}, { type: 'failedLogin', data }]);
  expect(reportError).toHaveBeenCalledTimes(isReported ? 1 : 0);
  expect(getLoginErrorMessage(error)).toBe(shown);
  vi.restoreAllMocks();
});

test('what a signup says to the visitor is shown as it is', () => {
  expect(getLoginErrorMessage(new SignupError('Enter a valid email'))).toBe('Enter a valid email');
});
