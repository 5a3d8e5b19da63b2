import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { Collaborator } from '@/domain/profile/collaborator';
import { fetchProfileRecentCollaborators } from '@/domain/profile/profileApi';

/** Who worked with a profile lately: null until that is known, and nobody when it cannot be found out. */
export function useRecentCollaborators(slug: string | null | undefined): readonly Collaborator[] | null {
  const { data } = useFetcher(fetchCollaborators, slug ?? '', { enabled: Boolean(slug) }).req;
  return data && (!slug || data.slug === slug) ? data.collaborators : null;
}

async function fetchCollaborators(apiClient: ApiClient, slug: string) {
  const collaborators = await fetchProfileRecentCollaborators(apiClient, { slug, limit: 25 }).catch(() => []);
  return { slug, collaborators };
}
