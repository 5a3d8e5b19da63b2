import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import { TEAMS } from '@/core/session/profileThing';
import type { CityDetail } from '@/domain/places/citySearch';

interface RepId {
  readonly repId: number;
}

export async function addRep(
  apiClient: ApiClient,
  rep: {
    readonly repProfileId: number;
    /** The organisation. */
    readonly managedProfileId: number;
    readonly displayPublicly: boolean;
    readonly sendNotifications: boolean;
  },
): Promise<void> {
  await change(`${TEAMS}/new`, () => apiClient.post('/v2/reps', rep));
}

export interface NewRepProfile {
  readonly fullName: string;
  readonly title: string | null;
  readonly email: string;
  readonly defaultSpecialtyName: string;
  readonly city: CityDetail;
}

/** Makes a whole member at once; only staff may. */
export async function createRepProfile(
  apiClient: ApiClient,
  { slug, values }: { readonly slug: string; readonly values: NewRepProfile },
): Promise<void> {
  const path = apiPath`/v2/profiles/${slug}/reps/add`;
  await change(`${TEAMS}/new`, () => apiClient.post(path, values));
}

export async function removeRep(apiClient: ApiClient, { repId }: RepId): Promise<void> {
  const path = apiPath`/v2/reps/${repId}`;
  await change(`${TEAMS}/${repId}`, () => apiClient.delete(path));
}

/** The account belongs to this member of the team from now on. */
export async function addOwner(apiClient: ApiClient, { repId }: RepId): Promise<void> {
  const path = apiPath`/v2/account-owner/${repId}`;
  await change(`${TEAMS}/${repId}`, () => apiClient.post(path));
}

export async function removeOwner(apiClient: ApiClient, { repId }: RepId): Promise<void> {
  const path = apiPath`/v2/account-owner/${repId}`;
  await change(`${TEAMS}/${repId}`, () => apiClient.delete(path));
}
