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
export async function joinOnce(apiClient: ApiClient, { slug, name, isMeant, join }: Joining): Promise<void> {
  await makeOnce(`rep/${slug}/${name}`, {
    make: () => join().then(() => true),
    before: null,
    async find() {
      const { detail } = await fetchProfileAccount(apiClient, { slug });
      return detail.reps?.some(({ repProfile }) => isMeant(repProfile)) || null;
    },
  });
}
