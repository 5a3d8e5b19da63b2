import { config } from '@/core/settings/config';

import { PretendApi } from '../../../test/PretendApi';
import {
  fetchEmailLookup,
  loginWithEmail,
  parseEmailLookupResult,
  sendLoginEmail,
  signUpWithGoogle,
  signupWithApple,
  signupWithFacebook,
} from './authApi';

const context = {
  trackingSession: null,
  fingerprintData: null,
  conversionEventType: null,
  conversionSource: 'feed',
  conversionPath: '/vela',
  inviteRecipientProfileId: null,
  inviteAlreadyClaimed: false,
};
const sentContext = { ...context, appPlatform: 'android' };
const none = {
  hasEmail: false,
  isVerified: false,
  hasAccount: false,
  hasPassword: false,
  hasFacebookAuth: false,
  hasAppleAuth: false,
  hasGoogleAuth: false,
};

test('a login tells the device, and no fingerprint where there is none', async () => {
  const apiClient = new PretendApi().on('POST /v2/email-login', {});
  await loginWithEmail(apiClient, { email: 'ana@example.com', password: 'pelgra', fingerprintData: null });
  expect(apiClient.received('POST /v2/email-login')).toEqual([
    { email: 'ana@example.com', password: 'pelgra', fingerprintData: null, appPlatform: 'android' },
  ]);
});

test('a mail leads back to the app of its stage', async () => {
  const apiClient = new PretendApi().on('POST /v2/send-login-email', {});
  const email = {
    email: 'ana@example.com',
    source: '',
    target: '',
    invite: null,
    inviteRecipientProfileId: null,
  };
  await sendLoginEmail(apiClient, email);
  expect(apiClient.received('POST /v2/send-login-email')).toEqual([{ ...email, baseUrl: config.appUrl }]);
});

test('each provider signs up with its own credentials', async () => {
  const signupResult = { isNewProfile: true, inviteClaimed: 'token' };
  const apiClient = new PretendApi()
    .on('POST /v2/google-signup', { signupResult: [signupResult] })
    .on('POST /v2/facebook-signup', {});
  const google = { type: 'success', authMode: 'native', authCode: 'code', redirectUri: '/start' } as const;

  expect(await signUpWithGoogle(apiClient, { ...context, intent: 'signup', result: google })).toEqual(
    signupResult,
  );
  const { inviteAlreadyClaimed: _, ...googleContext } = sentContext;
  expect(apiClient.received('POST /v2/google-signup')).toEqual([
    { ...googleContext, intent: 'signup', authMode: 'native', authCode: 'code', redirectUri: '/start' },
  ]);

  const facebook = { ...context, intent: 'login', claimProfileSlug: 'ana', result: { token: 'fb' } } as const;
  expect(await signupWithFacebook(apiClient, facebook)).toBeNull();
  expect(apiClient.received('POST /v2/facebook-signup')).toEqual([
    { ...sentContext, intent: 'login', claimProfileSlug: 'ana', token: 'fb' },
  ]);

  const apple = { ...context, intent: 'login', result: { type: 'cancel' } } as const;
  await expect(signupWithApple(apiClient, apple)).rejects.toThrow('Apple auth not successful');
});

test.each([
  { answer: { emailLookupResult: [] }, gives: none },
  { answer: { emailLookupResult: [none] }, gives: none },
  {
    answer: { emailLookupResult: [{ ...none, hasEmail: null, hasPassword: true }] },
    gives: { ...none, hasEmail: true, hasPassword: true },
  },
])('the lookup answer $answer counts as $gives', async ({ answer, gives }) => {
  const apiClient = new PretendApi().on('POST /v2/email-lookup', answer);
  expect(await fetchEmailLookup(apiClient, 'ana@example.com')).toEqual(gives);
});

test('a route gives the flags of a lookup, as values or as texts', () => {
  const params = { hasEmail: true, hasPassword: 'true', hasAccount: 'false', isVerified: 1 };
  expect(parseEmailLookupResult(params)).toEqual({ ...none, hasEmail: true, hasPassword: true });
});
