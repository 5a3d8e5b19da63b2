// The stand-in for the service knows this account.
const ACCESS_TOKEN = 'browser-facebook-token';

let loggedIn = false;

export async function logIn(_permissions: string[]): Promise<boolean> {
  loggedIn = true;
  return true;
}

export function logOut() {
  loggedIn = false;
}

export async function getAccessToken(): Promise<string | null> {
  return loggedIn ? ACCESS_TOKEN : null;
}
