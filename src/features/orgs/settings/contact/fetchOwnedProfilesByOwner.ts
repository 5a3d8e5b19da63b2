import type { ApiClient } from '@/core/api/ApiClient';
import type { AccountOwner, Profile } from '@/domain/profile/profile';
import { fetchOwnedProfiles } from '@/domain/profile/profileApi';

/** What else belongs to each owner of an account, by the owner's id. */
export async function fetchOwnedProfilesByOwner(
  apiClient: ApiClient,
  owners: readonly Pick<AccountOwner, 'id' | 'ownerProfileId'>[],
): Promise<ReadonlyMap<number, readonly Profile[]>> {
  const load = async ({ id, ownerProfileId }: (typeof owners)[number]) =>
    [id, await fetchOwnedProfiles(apiClient, { id: ownerProfileId })] as const;
  return new Map(await Promise.all(owners.map(load)));
}
