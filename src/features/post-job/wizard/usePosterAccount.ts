import { isGoneError } from '@/core/errors';
import { getSelectableProfiles } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import type { JobPost } from '@/domain/jobs/jobPost';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';

/**
 * Whom the job is for: a post that was begun tells. Without one, a member who acts for nobody else needs no choice; the others
 * have none until they choose.
 */
export function usePosterAccount(session: LoggedInSession, chosenSlug: string | null, post: JobPost | null) {
  const isAlone = getSelectableProfiles(session).length === 1;
  const begunFor = chosenSlug === null && !isAlone ? post?.posterProfile : undefined;
  const isOwn = begunFor?.id === session.profile.id;
  const slug = isOwn ? null : (begunFor?.slug ?? chosenSlug);
  const { account, loading, ...request } = useProfileAccountFetcher(session, slug, {
    useViewer: true,
    defaultValueFromStore: true,
  });
  const isFetched = slug !== null && account?.profile.slug === slug;
  // A team that has let the member go may have been their only one: what was meant for it isn't begun in their own name.
  const isRefused = isGoneError(request.error);
  return {
    ...request,
    loading: loading || slug !== null,
    account: isFetched ? account : (isAlone && !isRefused) || isOwn ? session : null,
  };
}
