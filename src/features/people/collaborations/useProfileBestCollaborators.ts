import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords } from '@/core/api/apiRecords';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { type Collaborator, saysYes } from '@/domain/profile/collaborator';
import { usePageRefresh } from '@/navigation/usePageRefresh';

interface BestCollaboratorsParams {
  readonly slug: string;
  readonly limit: number;
  /** Puts those whose works are mostly sensitive further down. */
  readonly deboostSensitive?: boolean;
}

/** With whom a profile worked most. A request that fails gives nobody. */
export async function fetchProfileBestCollaborators(
  apiClient: ApiClient,
  { slug, limit, deboostSensitive }: BestCollaboratorsParams,
): Promise<readonly Collaborator[]> {
  try {
    const path = apiPath`/v2/profiles/${slug}/best-collaborators`;
    const answer = await apiClient.get(path, { offset: 0, limit, deboostSensitive });
    const collaborators = saysYes(answer) && extractRecords<Collaborator>(answer, 'collaborator');
    return collaborators || [];
  } catch {
    return [];
  }
}

interface BestCollaboratorsOptions extends Partial<Omit<BestCollaboratorsParams, 'slug'>> {
  /** `false` is content with a stored list. */
  readonly revalidate?: boolean;
}

/** The same people from the store, which is filled as needed; null until they are known. */
export function useProfileBestCollaborators(
  slug: string | null | undefined,
  { revalidate, limit = 6, deboostSensitive }: BestCollaboratorsOptions = {},
): readonly Collaborator[] | null {
  const { data, refresh } = useStoredFetcher({
    subject: slug || null,
    revalidate,
    read: ({ profileBestCollaboratorsBySlug }, profileSlug) =>
      getOwn(profileBestCollaboratorsBySlug, profileSlug),
    async load(apiClient, profileSlug) {
      const list = await fetchProfileBestCollaborators(apiClient, {
        slug: profileSlug,
        limit,
        deboostSensitive,
      });
      return ({ profileBestCollaboratorsBySlug: stored }) => {
        // A request that failed gives nobody too; nobody loses everyone they worked with.
        if (list.length === 0 && getOwn(stored, profileSlug)?.length) return null;
        return { profileBestCollaboratorsBySlug: { ...stored, [profileSlug]: list } };
      };
    },
  });
  usePageRefresh(refresh);
  return data;
}
