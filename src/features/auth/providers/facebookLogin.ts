import { getAccessToken, logIn, logOut } from '@/platform/facebookAccount';

export interface FacebookAuthResult {
  readonly token: string;
  readonly isFake?: boolean;
}

type FacebookLoginResult = ({ readonly type: 'success' } & FacebookAuthResult) | { readonly type: 'cancel' };

// The phone has nothing to prepare, neither for the button nor for the login itself.
export async function preloadFacebook(): Promise<void> {}
export async function initFacebook(): Promise<void> {}

/** Lets the member choose a Facebook account, whoever used this phone before. */
export async function loginWithFacebook(): Promise<FacebookLoginResult> {
  logOut();
  if (!(await logIn(['public_profile', 'email']))) return { type: 'cancel' };

  const token = await getAccessToken();
  if (!token) throw new Error('Missing access token');
  return { type: 'success', token };
}
