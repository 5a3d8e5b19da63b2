/*
 * Runs the whole reset screen against a PretendApi, from the request for a mail to the password
 * that is saved. A test sets the answers per route, renders the screen with route params, and then
 * presses, types and reads as a person would; answers can be replaced between two presses.
 * Finishing the login is mocked, so these tests see what is handed to it and not what it does. The
 * later cases deal with answers that are lost or late, where the state of the link decides what is
 * shown.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { createDelayedAnswer, PretendApi } from '../../../../../test/PretendApi';
import {
  createNetworkError,
  createUserError,
  press,
  renderForVisitor,
} from '../../../../../test/renderForVisitor';
import { ResetPasswordScreen } from './ResetPasswordScreen';

/**
 * vi.mock is moved above the imports, so the function that it returns has to be hoisted as well,
 * or it would not exist yet.
 */
const completeLogin = vi.hoisted(() => vi.fn(async () => {}));
vi.mock('@/features/auth/onboarding/useLoginComplete', () => ({ useLoginComplete: () => completeLogin }));

const SEND = 'POST /v2/send-password-reset-email';
const CHECK = 'GET /v2/verify-password-reset-token';
const CHANGE = 'POST /v2/login-and-update-password';

/**
 * Opens the screen on the visitor's route. With a token in params it shows the password form,
 * without one the form that asks for an address.
 */
const open = (apiClient: PretendApi, params: object, navigate = vi.fn()) =>
  renderForVisitor(<ResetPasswordScreen />, {
    apiClient,
    route: { name: 'reset-password', params },
    router: { navigate },
  });

// Nothing is typed here: the address comes from the route's params. Four presses get four answers
// in turn, and the form survives the three errors, so the same address can be sent again.
test('a link is mailed, as soon as the address can be reached', async () => {
  const apiClient = new PretendApi().on(SEND, createUserError('emailSuppressed'));
  open(apiClient, { email: 'ana@example.com' });
  await press('Continue');
  await screen.findByText(/due to a bounce or complaint/);
  apiClient.on(SEND, createNetworkError());
  await press('Continue');
  await screen.findByText('Please check your connection and try again.');
  apiClient.on(SEND, createUserError('emailNotFound'));
  await press('Continue');
  await screen.findByText('No account found with that email');
  apiClient.on(SEND, {});
  await press('Continue');
  await screen.findByText('Check your email');
  expect(apiClient.received(SEND).at(-1)).toMatchObject({ email: 'ana@example.com', invite: null });
});

test('a bad link says so, and leads back to the login', async () => {
  const navigate = vi.fn();
  open(
    new PretendApi().on(CHECK, createUserError('invalidToken')),
    { token: 'old', source: 'menu' },
    navigate,
  );
  // The form is shown while the check is still out; the bad link replaces it when the answer
  // arrives.
  screen.getByText('Choose a Password');
  await screen.findByText('Invalid Link');
  await press('Go Back');
  expect(navigate).toHaveBeenCalledWith({ routeName: 'start', params: { source: 'invalidResetLink' } });
});

// Three tries with one link. After the first, the check finds the link good, so the reason is
// shown. After the second, the check gets no answer, which counts as good, so the form stays.
// After the third, the check refuses the token and the form gives way.
test('a refused password is told with its reason, and the link still serves for another one', async () => {
  const reason = 'Your password needs at least 6 characters.';
  const apiClient = new PretendApi()
    .on(CHECK, {})
    .on(CHANGE, createUserError('formError', { message: reason }));
  open(apiClient, { token: 'good' });
  const choose = async (password: string) => {
    fireEvent.change(screen.getByPlaceholderText('New password'), { target: { value: password } });
    await press('Change Password');
  };
  await choose('abc');
  await screen.findByText(reason);
  apiClient.on(CHANGE, createNetworkError()).on(CHECK, createNetworkError());
  await choose('secret');
  await screen.findByText('Login failed. Please try again.');
  apiClient.on(CHANGE, createUserError('userError')).on(CHECK, createUserError('invalidToken'));
  await choose('secret');
  await screen.findByText('Invalid Link');
});

// The first press spends the token, and then completeLogin fails. The check that was sent on
// opening is refused after that and must not bring up the invalid link. The second press repeats
// completeLogin alone: two calls to it, but one request for the change.
test('a new password logs in, whatever a late check of the spent link says', async () => {
  const check = createDelayedAnswer();
  const apiClient = new PretendApi().on(CHECK, check.answer).on(CHANGE, {});
  completeLogin.mockRejectedValueOnce(createNetworkError());
  open(apiClient, { token: 'good' });
  fireEvent.change(screen.getByPlaceholderText('New password'), { target: { value: 'secret' } });
  await press('Change Password');
  await screen.findByText('Login failed. Please try again.');
  check.reject(createUserError('invalidToken'));

  await press('Change Password');
  await waitFor(() => expect(completeLogin).toHaveBeenCalledTimes(2));
  expect(screen.queryByText('Invalid Link')).toBeNull();
  expect(apiClient.received(CHANGE)).toEqual([
    expect.objectContaining({ token: 'good', password: 'secret' }),
  ]);
  expect(completeLogin).toHaveBeenLastCalledWith(
    expect.objectContaining({ method: 'password-reset', source: 'passwordReset', inviteClaimed: false }),
  );
});

// Both rows lose the answer to the first change and have the link refused after the second. In the
// first row the link was seen to be good before, and the same password was sent, so the refusal
// means that the first try had saved it. In the second row no check had ever succeeded, so the
// refusal proves nothing and the link is called invalid.
test.each([
  { link: 'a good', firstCheck: {}, lastAnswer: createUserError('userError'), isSaved: true }, // the first try came through
  { link: 'an old', firstCheck: createNetworkError(), lastAnswer: createNetworkError(), isSaved: false },
])(
  'a member whose line breaks off over $link link hears whether the new password counts: $isSaved',
  async ({ firstCheck, lastAnswer, isSaved }) => {
    const apiClient = new PretendApi().on(CHECK, firstCheck).on(CHANGE, createNetworkError());
    const back = vi.fn();
    renderForVisitor(<ResetPasswordScreen />, {
      apiClient,
      route: { name: 'reset-password-logged-in', params: { token: 't' } },
      router: { back, isFocused: () => true },
    });
    // The check on opening has to go out under firstCheck, before its answer is replaced below.
    await waitFor(() => expect(apiClient.asked(CHECK)).toHaveLength(1));
    fireEvent.change(screen.getByPlaceholderText('New password'), { target: { value: 'secret' } });
    apiClient.on(CHECK, createNetworkError());
    await press('Change Password');
    await screen.findByText('Please check your connection and try again.');

    apiClient.on(CHANGE, lastAnswer).on(CHECK, createUserError('invalidToken'));
    await press('Change Password');
    if (isSaved) await waitFor(() => expect(back).toHaveBeenCalled());
    else await screen.findByText('Invalid Link');
    // The unsaved row must not leave the screen at all, hence the count of 0.
    expect(back).toHaveBeenCalledTimes(isSaved ? 1 : 0);
  },
);
