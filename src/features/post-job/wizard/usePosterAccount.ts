import { getSelectableProfiles } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';

/** Whom the job is for. A member who acts for nobody else needs no choice; the others have none until they choose. */
export function usePosterAccount(session: LoggedInSession, slug: string | null) {
  const { account, ...request } = useProfileAccountFetcher(session, slug, {
    useViewer: true,
    defaultValueFromStore: true,
  });
  const isAlone = getSelectableProfiles(session).length === 1;
  const isFetched = slug !== null && account?.profile.slug === slug;
  return { ...request, account: isFetched ? account : isAlone ? session : null };
}
