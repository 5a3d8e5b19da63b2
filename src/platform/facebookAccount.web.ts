import { chooseAccount } from './browserAccounts.web';

let accessToken: string | null = null;

export async function logIn(_permissions: string[]): Promise<boolean> {
  accessToken = chooseAccount('facebook', 'browser-facebook-token');
  return accessToken !== null;
}

export function logOut() {
  accessToken = null;
}

export async function getAccessToken(): Promise<string | null> {
  return accessToken;
}
