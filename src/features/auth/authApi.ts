import type { ApiClient } from '@/core/api/ApiClient';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { describeDevice } from '@/core/session/session';
import type { FingerprintData } from '@/core/session/session';
import { config } from '@/core/settings/config';
import type { ClientTrackingSession } from '@/core/tracking/trackingSession';
import type { RouteParams } from '@/navigation/routeNames';
import type { AppleSignIn } from '@/platform/appleAccount';

import type { StartOrigin } from './login/useStartParams';

/** What became of a signup, or of a login that could have been one. */
export interface SignupResult {
  readonly isNewProfile: boolean;
  /** The token of the invite that it claimed. */
  readonly inviteClaimed?: string | false | null;
}

const lookupFlags = [
  'hasEmail',
  'isVerified',
  'hasAccount',
  'hasPassword',
  'hasFacebookAuth',
  'hasAppleAuth',
  'hasGoogleAuth',
] as const;

/** What the service knows about an e-mail address, and which ways of logging in it has. */
export type EmailLookupResult = { readonly [Flag in (typeof lookupFlags)[number]]: boolean };

interface PasswordLogin {
  readonly password: string;
  readonly fingerprintData: FingerprintData | null;
}

interface AuthEmail extends StartOrigin {
  readonly email: string;
  /** The invite that the visitor's session holds. */
  readonly invite: string | null;
}

/** What every signup tells: who was invited, and what brought the visitor here. */
interface SignupContext {
  readonly trackingSession: ClientTrackingSession | null;
  readonly fingerprintData: FingerprintData | null;
  /** What the visitor looked at before the sign-up. */
  readonly conversionEventType: string | null;
  readonly conversionSource: string;
  readonly conversionPath: string;
  readonly inviteRecipientProfileId: number | null;
}

interface InviteSignupContext extends SignupContext {
  readonly inviteAlreadyClaimed: boolean;
}

export type AuthIntent = 'login' | 'signup';

interface ProviderSignup<Result> {
  readonly intent: AuthIntent;
  readonly result: Result & { readonly isFake?: boolean };
  /** The unclaimed profile that the visitor says is theirs. */
  readonly claimProfileSlug?: string | null;
}

/** What Google's sign-in gives, by the way it went. */
export interface GoogleProof {
  readonly authMode: string;
  readonly authCode?: string | null;
  readonly idToken?: string;
  readonly redirectUri?: string;
  readonly codeVerifier?: string;
}

export async function loginWithEmail(
  apiClient: ApiClient,
  { email, password, fingerprintData }: PasswordLogin & { readonly email: string },
): Promise<void> {
  await apiClient.post('/v2/email-login', { email, password, ...describeDevice(fingerprintData) });
}

export async function loginWithTokenAndUpdatePassword(
  apiClient: ApiClient,
  { token, password, fingerprintData }: PasswordLogin & { readonly token: string },
): Promise<void> {
  await apiClient.post('/v2/login-and-update-password', {
    token,
    password,
    ...describeDevice(fingerprintData),
  });
}

/** The same for somebody who is logged in here, perhaps with another account: they stay so. */
export async function updatePasswordWithToken(
  apiClient: ApiClient,
  { token, password, fingerprintData }: PasswordLogin & { readonly token: string },
): Promise<void> {
  const body = JSON.stringify({ token, password, ...describeDevice(fingerprintData) });
  await apiClient.request('/v2/login-and-update-password', { method: 'POST', body, isApart: true });
}

export async function sendLoginEmail(apiClient: ApiClient, email: AuthEmail): Promise<void> {
  await apiClient.post('/v2/send-login-email', { ...email, baseUrl: config.appUrl });
}

export async function sendPasswordResetEmail(apiClient: ApiClient, email: AuthEmail): Promise<void> {
  await apiClient.post('/v2/send-password-reset-email', { ...email, baseUrl: config.appUrl });
}

/** Fails for a token that is spent or too old. */
export function verifyPasswordResetToken(apiClient: ApiClient, token: string) {
  return apiClient.get('/v2/verify-password-reset-token', { token });
}

export async function fetchEmailLookup(apiClient: ApiClient, email: string): Promise<EmailLookupResult> {
  const answer = await apiClient.post('/v2/email-lookup', { email });
  const result = extractRecord<EmailLookupResult>(answer, 'emailLookupResult');
  if (!result) return readLookupFlags(() => false);
  return { ...result, hasEmail: typeof result.hasEmail === 'boolean' ? result.hasEmail : true };
}

/** The same from a route, where flags may have become texts. */
export function parseEmailLookupResult(params: RouteParams): EmailLookupResult {
  return readLookupFlags((flag) => String(params[flag]) === 'true');
}

function readLookupFlags(read: (flag: string) => boolean): EmailLookupResult {
  return Object.fromEntries(lookupFlags.map((flag) => [flag, read(flag)])) as EmailLookupResult;
}

export function signupWithEmail(
  apiClient: ApiClient,
  signup: InviteSignupContext & {
    readonly email: string;
    readonly password: string;
    readonly hcaptchaToken: string;
  },
): Promise<SignupResult | null> {
  return signUp(apiClient, '/v2/email-signup', { ...signup, hcaptchaVersion: '2' });
}

export function signupWithToken(
  apiClient: ApiClient,
  signup: InviteSignupContext & { readonly token: string },
): Promise<SignupResult | null> {
  return signUp(apiClient, '/v2/token-signup', signup);
}

export function signUpWithGoogle(
  apiClient: ApiClient,
  { result, ...signup }: SignupContext & ProviderSignup<GoogleProof>,
): Promise<SignupResult | null> {
  const { authMode, authCode, idToken, redirectUri, codeVerifier, isFake } = result;
  return signUp(apiClient, '/v2/google-signup', {
    ...signup,
    authMode,
    authCode,
    idToken,
    redirectUri,
    codeVerifier,
    isFakeData: isFake,
    inviteAlreadyClaimed: undefined, // callers share one context between the providers; this one takes no such field
  });
}

export function signupWithFacebook(
  apiClient: ApiClient,
  { result, ...signup }: InviteSignupContext & ProviderSignup<{ readonly token: string }>,
): Promise<SignupResult | null> {
  const { token, isFake } = result;
  return signUp(apiClient, '/v2/facebook-signup', { ...signup, token, isFakeData: isFake });
}

export async function signupWithApple(
  apiClient: ApiClient,
  { result, ...signup }: InviteSignupContext & ProviderSignup<AppleSignIn & { readonly fullName?: unknown }>,
): Promise<SignupResult | null> {
  const { type, appId, token, fullName, isFake } = result;
  if (type !== 'success') throw new InvariantError('Apple auth not successful');
  return signUp(apiClient, '/v2/apple-signup', {
    ...signup,
    appId,
    identityToken: token,
    fullName,
    isFakeData: isFake,
  });
}

/** The answer may lack its record; the member is logged in all the same. */
async function signUp<Signup extends SignupContext>(
  apiClient: ApiClient,
  path: string,
  { fingerprintData, ...fields }: Signup,
): Promise<SignupResult | null> {
  const answer = await apiClient.post(path, { ...fields, ...describeDevice(fingerprintData) });
  return extractRecord<SignupResult>(answer, 'signupResult');
}
