import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { unverifyInstagram, verifyInstagram } from '@/domain/profile/accountApi';
import type { ProfileSlug } from '@/domain/profile/profile';

import type { GoogleProof } from '../authApi';
import type { AppleAuthResult } from '../providers/appleSignIn';
import type { FacebookAuthResult } from '../providers/facebookLogin';
import type { InstagramAuthResult } from './instagramLogin';

/** Accounts elsewhere that a member's login can hold on to. */
export type ConnectedApp = 'instagram' | 'google' | 'apple' | 'facebook';

export interface LinkedProfiles extends ProfileSlug {
  /** Second profiles of the member, to be linked to the same account. */
  readonly profileSlugsToLink?: readonly string[];
}

export async function linkGoogle(
  apiClient: ApiClient,
  { slug, profileSlugsToLink }: LinkedProfiles,
  {
    authCode,
    authMode,
    idToken,
    redirectUri,
    codeVerifier,
    isFake,
  }: GoogleProof & { readonly isFake?: boolean },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/link-google`, {
    authCode,
    authMode,
    idToken,
    redirectUri,
    codeVerifier,
    profileSlugsToLink,
    isFakeData: isFake,
  });
}

export async function linkApple(
  apiClient: ApiClient,
  { slug, profileSlugsToLink }: LinkedProfiles,
  { appId, token, isFake }: AppleAuthResult,
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/link-apple`, {
    appId,
    identityToken: token,
    profileSlugsToLink,
    isFakeData: isFake,
  });
}

export async function linkFacebook(
  apiClient: ApiClient,
  { slug, profileSlugsToLink }: LinkedProfiles,
  { token, isFake }: FacebookAuthResult,
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/link-facebook`, {
    token,
    profileSlugsToLink,
    isFakeData: isFake,
  });
}

export async function linkInstagram(
  apiClient: ApiClient,
  { slug, profileSlugsToLink = [] }: LinkedProfiles,
  { code, redirectUri }: InstagramAuthResult,
): Promise<void> {
  if (!code || !redirectUri) throw new Error('Auth code missing from Instagram OAuth response');
  await verifyInstagram(apiClient, { slug, profileSlugsToLink, authCode: code, redirectUri });
}

export async function unlinkApp(
  apiClient: ApiClient,
  { slug, app }: ProfileSlug & { readonly app: ConnectedApp },
): Promise<void> {
  if (app === 'instagram') await unverifyInstagram(apiClient, { slug });
  else await apiClient.post(apiPath`/v2/profiles/${slug}/unlink-${app}`);
}
