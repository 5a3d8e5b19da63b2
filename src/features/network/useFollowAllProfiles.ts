import { getOwn } from '@/core/store/keyedRecord';
import type { FollowedSet } from '@/domain/profile/followedState';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';

interface FollowAllInputs {
  readonly profiles: readonly Profile[];
  readonly viewerProfileId: number | null | undefined;
  readonly followedSet: FollowedSet;
}

/** Whom a button that follows everyone would follow, and whether that is done. */
export function useFollowAllProfiles({ profiles, viewerProfileId, followedSet }: FollowAllInputs) {
  const followableProfiles = profiles.filter(
    (profile) =>
      profile.id !== viewerProfileId &&
      !profile.blockStatus &&
      !(profile.collabed && canProfileFollow(profile)),
  );
  const isFollowed = ({ id }: Profile) => getOwn(followedSet, id) === true;
  return {
    followableProfiles,
    allFollowed: followableProfiles.every(isFollowed),
    allFollowedBack: followableProfiles.every(
      (profile) => profile.followedBack || (isFollowed(profile) && !canProfileFollow(profile)),
    ),
  };
}
