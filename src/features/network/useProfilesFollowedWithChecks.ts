import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { useTheme } from '@/ui/theme/themes';

import { showDisconnectConfirmDialog } from './showDisconnectConfirmDialog';
import { type ProfilesToFollow, useProfilesFollowed } from './useProfilesFollowed';

interface FollowWithChecksInputs {
  readonly profiles: ProfilesToFollow;
  /** Says from where a visitor logs in. */
  readonly loginSource?: string;
  readonly onFollowed?: (id: number) => void;
  readonly onUnfollowed?: (id: number) => void;
}

/** Follows only for who may, and asks before an unfollow. The caller draws `limitedMemberInfoModal`. */
export function useProfilesFollowedWithChecks(inputs: FollowWithChecksInputs) {
  const { profiles, loginSource, onFollowed, onUnfollowed } = inputs;
  const { colors } = useTheme();
  const redirect = useRedirectIfLoggedOut();
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();
  const { followedSet, declinedSet, decline, ...actions } = useProfilesFollowed(profiles);
  const find = (id: number) =>
    profiles && ([profiles].flat() as readonly Profile[]).find((profile) => profile.id === id);

  const follow = (id: number) => {
    const source = find(id)?.profileType === 'organization' ? 'orgFollow' : 'follow';
    if (redirect({ source: loginSource ?? source })) return;
    check({
      source,
      onSuccess: () => {
        void actions.follow(id);
        onFollowed?.(id);
      },
    });
  };

  const unfollow = async (id: number) => {
    const profile = find(id);
    if (!profile) return;
    const isSure = await showDisconnectConfirmDialog({
      canFollowBack: canProfileFollow(profile),
      followedBack: profile.followedBack ?? false,
      collabed: profile.collabed ?? false,
      colors,
    });
    if (!isSure) return;
    void actions.unfollow(id);
    onUnfollowed?.(id);
  };

  return { followedSet, declinedSet, decline, follow, unfollow, limitedMemberInfoModal };
}
