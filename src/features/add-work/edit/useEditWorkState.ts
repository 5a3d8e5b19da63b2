import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import type { Collaborator } from '@/domain/profile/collaborator';
import { fetchProfileAccount, fetchProfileRecentCollaborators } from '@/domain/profile/profileApi';

const COLLABORATOR_LIMIT = 25;

interface EditWorkState {
  readonly forProfileSlug: string | null;
  /** The profile on whose behalf works are added or edited, with its private side. */
  readonly forProfileSession: LoggedInSession | null;
  readonly editorSession: LoggedInSession;
  /** Null until they are known; nobody when they could not be loaded. */
  readonly collabs: readonly Collaborator[] | null;
}

/** What every editor of works needs before it starts. The last profile's data stay until all of the next one's are there. */
export function useEditWorkState({
  forProfileSlug,
}: {
  readonly forProfileSlug: string | null;
}): EditWorkState {
  const editorSession = useLoggedInSession();
  const { req } = useFetcher(
    fetchForProfile,
    { slug: forProfileSlug ?? '' },
    { enabled: Boolean(forProfileSlug) },
  );
  if (req.error) throw req.error;

  const { forProfileSession = null, collabs = null } = req.data ?? {};
  return { forProfileSlug, forProfileSession, editorSession, collabs };
}

async function fetchForProfile(apiClient: ApiClient, { slug }: { readonly slug: string }) {
  const [forProfileSession, collabs] = await Promise.all([
    fetchProfileAccount(apiClient, { slug }),
    fetchProfileRecentCollaborators(apiClient, { slug, limit: COLLABORATOR_LIMIT }).catch(() => []),
  ]);
  return { forProfileSession, collabs };
}
