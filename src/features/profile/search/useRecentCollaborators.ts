import { useEffect, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { Collaborator } from '@/features/profile/collaborator';
import { fetchProfileRecentCollaborators } from '@/features/profile/profileApi';

interface LoadedCollaborators {
  readonly slug: string;
  readonly collaborators: readonly Collaborator[];
}

/** Who worked with a profile lately: null until that is known, and nobody when it cannot be found out. */
export function useRecentCollaborators(slug: string | null | undefined): readonly Collaborator[] | null {
  const apiClient = useApiClient();
  const [loaded, setLoaded] = useState<LoadedCollaborators | null>(null);

  useEffect(() => {
    if (!slug) return undefined;
    let isCurrent = true;
    void fetchProfileRecentCollaborators(apiClient, { slug, limit: 25 })
      .catch(() => [])
      .then((collaborators) => {
        if (isCurrent) setLoaded({ slug, collaborators });
      });
    return () => {
      isCurrent = false;
    };
  }, [apiClient, slug]);

  return loaded && (!slug || loaded.slug === slug) ? loaded.collaborators : null;
}
