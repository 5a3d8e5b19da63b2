import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';

/** Shows Facebook's login; false when the member gives it up. */
export async function logIn(permissions: string[]): Promise<boolean> {
  Settings.initializeSDK(); // not at the start of the app: most members never need it
  const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
  return !isCancelled;
}

/** Forgets an earlier login on this phone, so that the member can choose another account. */
export function logOut() {
  Settings.initializeSDK();
  LoginManager.logOut();
}

/** The token of the current login. */
export async function getAccessToken(): Promise<string | null> {
  const token = await AccessToken.getCurrentAccessToken();
  return token?.accessToken ?? null;
}
