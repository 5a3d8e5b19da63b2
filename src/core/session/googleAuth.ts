import { useEffect, useRef } from 'react';

import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { config } from '@/core/settings/config';
import { reportError } from '@/core/tracking/reportError';
import {
  checkPlayServices,
  configure,
  getTokens,
  isCancel,
  isSignedIn,
  signIn,
  signOut,
} from '@/platform/googleAccount';

interface GoogleAuthCode {
  readonly type: 'success';
  readonly authMode: 'native';
  readonly authCode: string | null;
  readonly redirectUri: string;
}

interface GoogleAuthTokens {
  readonly type: 'success';
  readonly authMode: 'web';
  readonly accessToken: string;
  readonly idToken: string;
}

type GoogleAuthSuccessResult = GoogleAuthCode | GoogleAuthTokens;
export type GoogleAuthResult = GoogleAuthSuccessResult | { readonly type: 'cancel' };

const DEFAULT_SCOPES = [
  'https://www.googleapis.com/auth/userinfo.email',
  'https://www.googleapis.com/auth/userinfo.profile',
];

/** Signs in with the Google account of the device. */
export function useGoogleAuth({ scopes = DEFAULT_SCOPES }: { scopes?: readonly string[] } = {}) {
  const [authReq, submit, { fail, reset }] = useSubmitRequest<GoogleAuthResult>();
  const isConfiguredRef = useRef(false);
  const scopeNames = scopes.join(' '); // callers write their list anew on each drawing

  useEffect(() => {
    try {
      prepare(scopeNames.split(' '));
      isConfiguredRef.current = true;
    } catch (error) {
      reportError(error);
    }
  }, [scopeNames]);

  async function prompt(getResult: () => Promise<GoogleAuthSuccessResult>) {
    reset();
    if (!isConfiguredRef.current) {
      fail(new Error('GoogleSignin must be configured before signing in'));
      return;
    }
    await submit(() => getResult().catch(readCancel));
  }

  return {
    authReq,
    authenticationPrompt: () => prompt(readAuthCode),
    accessPrompt: () => prompt(readTokens),
    /** The client is configured before anybody can press a button. */
    loaded: true,
    /** Only a web page shows the button that Google draws. */
    googleSignInButton: null,
  };
}

export async function signOutGoogleUser(): Promise<void> {
  try {
    if (!isSignedIn()) return;
    prepare(DEFAULT_SCOPES);
    await signOut();
  } catch (error) {
    reportError(error);
  }
}

function readCancel(error: unknown): GoogleAuthResult {
  if (isCancel(error)) return { type: 'cancel' };
  throw error;
}

/** The phone has nothing to prepare. */
export async function preloadGoogle(): Promise<void> {}

export function isGoogleAuthSuccessResult(
  result: GoogleAuthResult | null | undefined,
): result is GoogleAuthSuccessResult {
  return result?.type === 'success';
}

function prepare(scopes: readonly string[]) {
  // Offline access brings the code with which the service completes the login.
  configure({
    scopes: [...scopes],
    webClientId: config.googleNativeClientId,
    offlineAccess: true,
  });
}

async function readAuthCode(): Promise<GoogleAuthCode> {
  await checkPlayServices();
  const { serverAuthCode } = await signIn();
  return {
    type: 'success',
    authMode: 'native',
    authCode: serverAuthCode,
    redirectUri: `${config.appUrl}/start`,
  };
}

async function readTokens(): Promise<GoogleAuthTokens> {
  return { type: 'success', authMode: 'web', ...(await getTokens()) };
}
