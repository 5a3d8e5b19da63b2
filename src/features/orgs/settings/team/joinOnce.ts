import type { ApiClient } from '@/core/api/ApiClient';
import { makeOnce } from '@/core/requests/makeOnce';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileAccount } from '@/domain/profile/profileApi';

interface Joining {
  /** The organisation. */
  readonly slug: string;
  /** Tells this new member of the team from others. */
  readonly name: string | number;
  readonly isMeant: (profile: Profile) => boolean;
  readonly join: () => Promise<void>;
}

/** Takes somebody into a team, and never a second time because an answer got lost. */
export async function joinOnce(apiClient: ApiClient, { name, join, ...member }: Joining): Promise<void> {
  await makeOnce(`rep/${member.slug}/${name}`, {
    make: () => join().then(() => true),
    before: null,
    find: async () => (await isInTeam(apiClient, member)) || null,
  });
}

export async function isInTeam(
  apiClient: ApiClient,
  { slug, isMeant }: Pick<Joining, 'slug' | 'isMeant'>,
): Promise<boolean> {
  const { detail } = await fetchProfileAccount(apiClient, { slug });
  return detail.reps?.some(({ repProfile }) => isMeant(repProfile)) ?? false;
}
