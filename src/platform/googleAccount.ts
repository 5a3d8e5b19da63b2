import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';

import type { GoogleOptions } from './googleAccount.types';

class CancelledError extends Error {}

export function configure(options: GoogleOptions) {
  GoogleSignin.configure(options);
}

/** Rejects on phones without Google's services, after offering to install them. */
export async function checkPlayServices(): Promise<void> {
  await GoogleSignin.hasPlayServices();
}

/** Lets the member choose an account. Rejects when they don't; see `isCancel`. */
export async function signIn(): Promise<{ serverAuthCode: string | null }> {
  const { data } = await GoogleSignin.signIn();
  if (!data) throw new CancelledError('The member chose no Google account');
  return { serverAuthCode: data.serverAuthCode };
}

export function getTokens(): Promise<{ accessToken: string; idToken: string }> {
  return GoogleSignin.getTokens();
}

export function isSignedIn(): boolean {
  return GoogleSignin.hasPreviousSignIn();
}

export async function signOut(): Promise<void> {
  await GoogleSignin.signOut();
}

export function isCancel(error: unknown): boolean {
  return (
    error instanceof CancelledError ||
    (isErrorWithCode(error) && error.code === statusCodes.SIGN_IN_CANCELLED)
  );
}
