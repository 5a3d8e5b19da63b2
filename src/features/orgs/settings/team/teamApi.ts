import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import { removeOnce } from '@/core/requests/refusals';
import { TEAMS } from '@/core/session/profileThing';
import type { CityDetail } from '@/domain/places/citySearch';
import { fetchProfileAccount } from '@/domain/profile/profileApi';

interface RepId {
  readonly repId: number;
}

export interface TeamEntry extends RepId {
  readonly orgSlug: string;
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

/** A colleague may have done it already. */
export async function removeRep(apiClient: ApiClient, { repId, orgSlug }: TeamEntry): Promise<void> {
  const path = apiPath`/v2/reps/${repId}`;
  const findRep = async () => {
    const { detail } = await fetchProfileAccount(apiClient, { slug: orgSlug });
    return detail.reps?.some(({ id }) => id === repId);
  };
  await removeOnce(() => change(`${TEAMS}/${repId}`, () => apiClient.delete(path)), findRep);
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
