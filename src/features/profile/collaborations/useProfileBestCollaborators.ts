import { useEffect, useEffectEvent } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords } from '@/core/api/apiRecords';
import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';

import { type Collaborator, saysYes } from '../collaborator';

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
  const apiClient = useApiClient();
  const store = useStore();
  const stored = useStoreStateSelector((state) =>
    slug ? getOwn(state.profileBestCollaboratorsBySlug, slug) : undefined,
  );

  const load = useEffectEvent(async (profileSlug: string) => {
    if (revalidate === false && stored) return;
    const list = await fetchProfileBestCollaborators(apiClient, {
      slug: profileSlug,
      limit,
      deboostSensitive,
    });
    // A request that failed gives nobody too; nobody loses everyone they worked with.
    if (list.length === 0 && stored?.length) return;
    store.setState(({ profileBestCollaboratorsBySlug }) => ({
      profileBestCollaboratorsBySlug: { ...profileBestCollaboratorsBySlug, [profileSlug]: list },
    }));
  });
  useEffect(() => {
    if (slug) void load(slug);
  }, [slug]);

  return stored ?? null;
}
