import type { GoogleOptions } from './googleAccount.types';

// The stand-in for the service knows this account.
const AUTH_CODE = 'browser-google-code';

let signedIn = false;

export function configure(_options: GoogleOptions) {}

export async function checkPlayServices(): Promise<void> {}

export async function signIn(): Promise<{ serverAuthCode: string | null }> {
  signedIn = true;
  return { serverAuthCode: AUTH_CODE };
}

export async function getTokens(): Promise<{ accessToken: string; idToken: string }> {
  return { accessToken: 'browser-google-access-token', idToken: 'browser-google-id-token' };
}

export function isSignedIn(): boolean {
  return signedIn;
}

export async function signOut(): Promise<void> {
  signedIn = false;
}

export function isCancel(_error: unknown): boolean {
  return false;
}
