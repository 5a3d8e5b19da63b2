import { chooseAccount } from './browserAccounts.web';
import type { GoogleOptions } from './googleAccount.types';

class CancelledError extends Error {}

let signedIn = false;

export function configure(_options: GoogleOptions) {}

export async function checkPlayServices(): Promise<void> {}

export async function signIn(): Promise<{ serverAuthCode: string | null }> {
  const serverAuthCode = chooseAccount('google', 'browser-google-code');
  if (!serverAuthCode) throw new CancelledError('The member chose no Google account');
  signedIn = true;
  return { serverAuthCode };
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

export function isCancel(error: unknown): boolean {
  return error instanceof CancelledError;
}
