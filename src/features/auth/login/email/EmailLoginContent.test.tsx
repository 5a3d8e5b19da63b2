import { fireEvent, screen, waitFor } from '@testing-library/react';

import { PretendApi } from '../../../../../test/PretendApi';
import {
  createNetworkError,
  createUserError,
  press,
  renderForVisitor,
} from '../../../../../test/renderForVisitor';
import { EmailLoginContent } from './EmailLoginContent';

const LOOKUP = 'POST /v2/email-lookup';
const LOGIN = 'POST /v2/email-login';
const MAIL = 'POST /v2/send-login-email';
const known = { hasEmail: true, hasAccount: true, hasPassword: true };

const onComplete = vi.fn(async () => {});
beforeEach(() => onComplete.mockReset());

function openForm(apiClient: PretendApi, props: { onSignup?: (email: string) => void } = {}) {
  renderForVisitor(
    <EmailLoginContent
      initialLookupResult={null}
      inviteRecipientProfileId={null}
      onComplete={onComplete}
      sessionInvite={null}
      source=""
      target="/jobs"
      viaWelcomeBack={false}
      {...props}
    />,
    { apiClient },
  );
}

const write = (field: string, text: string) =>
  fireEvent.change(screen.getByPlaceholderText(field), { target: { value: text } });

async function logIn(email: string, password = '', button = 'Log In') {
  write('Email', email);
  write('Password', password);
  await press(button);
}

test.each([
  { email: 'ana', says: 'Enter a valid email' },
  { email: 'ana@example.com', lookup: { hasEmail: false }, says: 'No account found with that email' },
  { email: 'ana@example.com', lookup: known, says: 'Enter a password' },
  {
    email: 'ana@example.com',
    password: 'wrong',
    lookup: known,
    says: 'Password incorrect. Please try again.',
  },
])('$email with the password "$password" says: $says', async ({ email, password, lookup, says }) => {
  const apiClient = new PretendApi()
    .on(LOOKUP, { emailLookupResult: [lookup] })
    .on(LOGIN, createUserError('formError'));
  openForm(apiClient);
  await logIn(email, password);
  await screen.findByText(says);
  expect(onComplete).not.toHaveBeenCalled();
});

test('without an answer the form says so and works again', async () => {
  const apiClient = new PretendApi().on(LOOKUP, createNetworkError());
  openForm(apiClient);
  await logIn('ana@example.com ', 'secret'); // keyboards add a blank after an address
  await screen.findByText('Login failed. Please try again.');

  apiClient.on(LOOKUP, { emailLookupResult: [known] }).on(LOGIN, {});
  onComplete.mockRejectedValueOnce(createNetworkError());
  await press('Log In');
  await waitFor(() => expect(onComplete).toHaveBeenCalledOnce());
  await screen.findByText('Login failed. Please try again.');

  // The login itself stands: only what follows it is tried again.
  await press('Log In');
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(2));
  expect(apiClient.received(LOGIN)).toEqual([
    expect.objectContaining({ email: 'ana@example.com', password: 'secret' }),
  ]);
  expect(onComplete).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'login', method: 'email', inviteClaimed: false, target: '/jobs' }),
  );
});

test('an unknown address can be signed up with', async () => {
  const onSignup = vi.fn();
  openForm(new PretendApi().on(LOOKUP, { emailLookupResult: [{ hasEmail: false }] }), { onSignup });
  await logIn('ana@example.com');
  await press('Create Account');
  expect(onSignup).toHaveBeenCalledWith('ana@example.com');
});

test.each([
  { lookup: { ...known, hasPassword: false }, button: 'Log In', heading: /does not\s+have a password set/ },
  {
    lookup: { ...known, hasPassword: false, hasAccount: false },
    button: 'Log In',
    heading: 'Claim your account',
  },
  { lookup: known, button: 'Log in without password', heading: 'Log in without password' },
])('"$button" leads to "$heading", and a link can be mailed', async ({ lookup, button, heading }) => {
  const apiClient = new PretendApi()
    .on(LOOKUP, { emailLookupResult: [{ ...lookup, hasAppleAuth: true }] })
    .on(MAIL, createNetworkError());
  openForm(apiClient);
  await logIn('ana@example.com', 'secret', button);
  await press('Email a Login Link');
  screen.getByText(heading);
  await screen.findByText('Login failed. Please try again.');

  apiClient.on(MAIL, {});
  await press('Email a Login Link');
  await screen.findByText('Check your email');
  expect(apiClient.received(MAIL)[1]).toMatchObject({
    email: 'ana@example.com',
    target: '/jobs',
    invite: null,
  });

  await press('Cancel');
  expect(screen.getByPlaceholderText('Email')).toHaveProperty('value', 'ana@example.com');
  expect(screen.getByPlaceholderText('Password')).toHaveProperty('value', '');
});

test('an address that was mistyped is put right in the field, too, each time', async () => {
  const apiClient = new PretendApi().on(LOOKUP, { emailLookupResult: [{ hasEmail: false }] });
  openForm(apiClient);
  for (const _try of [1, 2]) {
    await logIn('ana@gmial.com');
    await press('ana@gmail.com');
    await screen.findByText('No account found with that email');
    expect(screen.getByPlaceholderText('Email')).toHaveProperty('value', 'ana@gmail.com');
  }
  expect(apiClient.received(LOOKUP)).toEqual([{ email: 'ana@gmail.com' }, { email: 'ana@gmail.com' }]);
});
