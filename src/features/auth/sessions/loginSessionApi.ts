import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { ProfileSlug } from '@/domain/profile/profile';

/** One device that a member logged in on. */
export interface LoginSession {
  readonly id: number;
  /** The one that asks. */
  readonly isCurrent: boolean;
  readonly dateLastActive: number;
  readonly dateInvalidated: number | null;
  readonly userAgent: {
    readonly userAgent: string;
    readonly appPlatform: string;
    readonly loginMethod: string;
    readonly city: { readonly displayName: string } | null;
    readonly ip: string;
    readonly fingerprint: string;
  };
}

/** Of a device that has not told of itself yet: it does so after its login. */
const UNKNOWN_DEVICE: LoginSession['userAgent'] = {
  userAgent: '',
  appPlatform: '',
  loginMethod: '',
  city: null,
  ip: '',
  fingerprint: '',
};

export async function fetchProfileLoginSessions(
  apiClient: ApiClient,
  { slug, offset, limit }: ProfileSlug & { readonly offset: number; readonly limit: number },
): Promise<LoginSession[]> {
  const path = apiPath`/v2/profiles/${slug}/login-sessions`;
  const sessions = await apiClient.getRequiredRecords<
    Omit<LoginSession, 'userAgent'> & Partial<Record<'userAgent', LoginSession['userAgent'] | null>>
  >(path, 'loginSession', { offset, limit });
  return sessions.map((session) => ({ ...session, userAgent: session.userAgent ?? UNKNOWN_DEVICE }));
}

export async function invalidateLoginSession(
  apiClient: ApiClient,
  { slug, sessionId }: ProfileSlug & { readonly sessionId: number },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/invalidate-login-sessions/${sessionId}`);
}

export async function invalidateAllLoginSessions(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/invalidate-login-sessions`);
}
