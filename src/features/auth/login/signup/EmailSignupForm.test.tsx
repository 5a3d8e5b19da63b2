/*
 * Renders the signup form by itself with a PretendApi and mocked callbacks, and checks what is
 * sent, what is shown and what the callbacks receive. The signUp helper fills in the form and
 * presses the button once; a test that needs a second try presses again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { PretendApi } from '../../../../../test/PretendApi';
import {
  createNetworkError,
  createUserError,
  press,
  renderForVisitor,
} from '../../../../../test/renderForVisitor';
import { EmailSignupForm } from './EmailSignupForm';

const SIGNUP = 'POST /v2/email-signup';
const onComplete = vi.fn(async () => {});
const onLogin = vi.fn();
// Clears the calls and a queued rejection, so that the counts in a test are its own.
beforeEach(() => onComplete.mockReset());

/**
 * The address goes in as initialEmail and the password is typed. The session may hold an invite,
 * and recipientId is the profile that the form was opened for.
 */
async function signUp(
  apiClient: PretendApi,
  email: string,
  password: string,
  session = {},
  recipientId: number | null = null,
) {
  renderForVisitor(
    <EmailSignupForm
      initialEmail={email}
      inviteRecipientProfileId={recipientId}
      onComplete={onComplete}
      onLogin={onLogin}
      source=""
      target=""
    />,
    { apiClient, session },
  );
  fireEvent.change(screen.getByPlaceholderText('Password'), { target: { value: password } });
  await press('Create Account');
}

// The first two rows fail in the form before anything is sent, so they expect 0 requests; the two
// with an error come from the service and expect 1. A field that a row leaves out gets a valid
// default.
test.each([
  { email: '', says: 'Enter a valid email' },
  { email: 'ana@example.com', password: '', says: 'Enter a password' },
  { error: createUserError('captchaRequired'), says: 'Please complete the "I am human" check' },
  { error: createNetworkError(), says: 'Contact Support' },
])('a signup that fails says: $says', async ({ error, says, ...typed }) => {
  const apiClient = new PretendApi().on(SIGNUP, error ?? {});
  const { email = 'ana@example.com', password = 'secret' } = typed;
  await signUp(apiClient, email, password);
  await screen.findByText(says);
  expect(apiClient.requests).toHaveLength(error ? 1 : 0);
});

test('whoever has an account is led to the login', async () => {
  await signUp(
    new PretendApi().on(SIGNUP, createUserError('emailAlreadyInUse')),
    'ana@example.com',
    'secret',
  );
  await screen.findByText('You already have an account');
  await press('Log In');
  expect(onLogin).toHaveBeenCalledWith('ana@example.com');
});

// The account is made, then onComplete fails once. The second press calls onComplete again but
// sends no second signup. The session's invite "a" wins over the "b" in the answer.
test('an account is made once, also when what follows has to be tried again', async () => {
  const apiClient = new PretendApi().on(SIGNUP, {
    signupResult: [{ isNewProfile: true, inviteClaimed: 'b' }],
  });
  onComplete.mockRejectedValueOnce(createNetworkError());
  await signUp(apiClient, 'ana@example.com', 'secret', { invite: { token: 'a', recipients: [] } });
  await screen.findByText('Login failed. Please try again.');
  await press('Create Account');
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(2));
  expect(onComplete).toHaveBeenLastCalledWith('a');
  expect(apiClient.received(SIGNUP)).toEqual([
    expect.objectContaining({ email: 'ana@example.com', hcaptchaToken: '', inviteAlreadyClaimed: false }),
  ]);
});

// The form is opened for profile 20 both times. It is claimed while the session's invite lists it
// as a recipient; without an invite, null is sent instead.
test.each([
  { invite: { token: 'a', recipients: [{ profile: { id: 20 } }] }, claims: 20 },
  { invite: null, claims: null }, // declined meanwhile
])('with the invite $invite a visitor takes over the profile $claims', async ({ invite, claims }) => {
  const apiClient = new PretendApi().on(SIGNUP, { signupResult: [{ isNewProfile: true }] });
  await signUp(apiClient, 'ana@example.com', 'secret', { invite }, 20);
  await waitFor(() =>
    expect(apiClient.received(SIGNUP)).toMatchObject([{ inviteRecipientProfileId: claims }]),
  );
});
