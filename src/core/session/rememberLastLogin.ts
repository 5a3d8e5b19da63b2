import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import { getLastLoginInfo, saveLastLoginInfo, type LoginMethod } from './lastLogin';
import type { LoggedInSession } from './session';

/** How the service names the methods, and how the device remembers them. */
const loginMethods: ReadonlyMap<unknown, LoginMethod> = new Map([
  ['email', 'password'],
  ['facebook', 'facebook'],
  ['apple', 'apple'],
  ['google', 'google'],
]);

/** Notes who is about to leave and how they came, unless that is known. Never fails. */
export async function rememberLastLogin(apiClient: ApiClient, { profile, account }: LoggedInSession) {
  try {
    const known = await getLastLoginInfo();
    const isKnown =
      known?.profileId === profile.id && known.fullName === profile.fullName && known.email === account.email;
    if (isKnown) return;

    const path = apiPath`/v2/profiles/${profile.slug}/last-login-method`;
    const record = await apiClient.getRecord<{ loginMethod?: unknown }>(path, 'loginMethod');
    const loginMethod = loginMethods.get(record?.loginMethod);
    if (!loginMethod) return;

    await saveLastLoginInfo({
      profileId: profile.id,
      fullName: profile.fullName,
      loginMethod,
      email: loginMethod === 'password' ? account.email : null,
    });
  } catch {
    console.log('Failed to check last login info');
  }
}
