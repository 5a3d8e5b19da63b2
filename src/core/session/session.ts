import type { ApiClient } from '@/core/api/ApiClient';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { platformOS } from '@/core/settings/thisPlatform';
import type { Profile, ProfileAccount, ProfileDetail } from '@/domain/profile/profile';
import type { Invite } from '@/features/network/invite';

/** Who uses the app: a visitor, or a member with a profile. */
export type Session = LoggedOutSession | LoggedInSession;

interface LoggedOutSession {
  readonly profile?: undefined;
  /** The invite that the visitor's token names. */
  readonly invite?: Invite | null;
}

export interface LoggedInSession {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly account: ProfileAccount;
  /** The service asks this device to upgrade its login. */
  readonly legacySession?: boolean;
}

/** Describes the device to the service. Phones have none. */
export interface FingerprintData {
  readonly visitorId: string;
}

export function isLoggedIn(session: Session | null | undefined): session is LoggedInSession {
  return Boolean(session?.profile);
}

/** The profile of whoever uses the app; a visitor has none. */
export function getViewerProfile(session: Session | null | undefined): Profile | null {
  return session?.profile ?? null;
}

interface SessionQuery {
  readonly inviteToken?: string | null;
}

export async function fetchSession(apiClient: ApiClient, query: SessionQuery = {}): Promise<Session> {
  return (await fetchSessionWithSetCookie(apiClient, query)).session;
}

export async function fetchSessionWithSetCookie(apiClient: ApiClient, { inviteToken }: SessionQuery = {}) {
  const path = `/v2/app-session?invite=${encodeURIComponent(inviteToken ?? '')}`;
  const { apiResponse, fetchResponse } = await apiClient.request(path);
  const session = extractRecord<Session>(apiResponse, 'session');
  if (!session) throw new InvariantError('Missing session');
  return { session, setCookie: fetchResponse.headers.get('set-cookie') };
}

/** The service forgets the invite that the visitor came with; refresh the session afterwards. */
export async function clearSessionInvite(apiClient: ApiClient): Promise<void> {
  await apiClient.post('/v2/clear-session-invite');
}

/** What a login tells of the device that it comes from. */
export function describeDevice(fingerprintData: FingerprintData | null) {
  return { appPlatform: platformOS, fingerprintData, fingerprint: fingerprintData?.visitorId };
}

export async function loadAndGetFingerprintData(): Promise<FingerprintData | null> {
  return null;
}
