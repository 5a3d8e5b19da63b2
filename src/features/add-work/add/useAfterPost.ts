import { useApiClient } from '@/core/AppContext';
import { useSessionContext } from '@/core/session/SessionProvider';
import { isProfileOwner } from '@/domain/profile/profileRules';
import { getPostedRoute, isApproved } from '@/domain/works/getPostedRoute';
import { fetchTopUnclaimedTeam } from '@/features/network/fetchTopUnclaimedTeam';
import { everyoneOnTeamSentInviteRecently } from '@/features/network/inviteRules';
import { getInviteTeamRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';

import type { PostedWorks } from './usePostPortfolioWork';

/** Gives what leads on from a post: to the colleagues who are not here yet, or to the new photos. */
export function useAfterPost() {
  const apiClient = useApiClient();
  const router = useRouter();
  const { refreshSession } = useSessionContext();

  return async ({ forProfileSession: { profile }, editorSession }: PostedWorks) => {
    const team = await fetchTopUnclaimedTeam(apiClient, {
      forProfileSlug: profile.slug,
      viewerSlug: editorSession.profile.slug,
      sort: 'workPosted',
    }).catch((error: unknown) => {
      console.log('Failed to look for a team to invite', error); // the photos are posted all the same
      return null;
    });
    if (!router.isFocused()) return; // who left meanwhile stays where they went
    if (team && !everyoneOnTeamSentInviteRecently(team)) {
      router.navigate(getInviteTeamRoute({ slug: profile.slug }));
      return;
    }
    // New photos may have sent the profile to its review.
    if (isProfileOwner(profile, editorSession) && !isApproved(editorSession)) await refreshSession();
    if (!router.isFocused()) return;
    router.navigate(getPostedRoute(editorSession, profile));
  };
}
