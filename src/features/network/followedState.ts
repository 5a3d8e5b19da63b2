import { getOwn } from '@/core/store/keyedRecord';
import type { KeyedRecord } from '@/core/store/keyedRecord';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile } from '@/features/profile/profile';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly connectionRequsetCountsBySlug?: KeyedRecord<number> | null;
    /** By profile id. False after an unfollow. */
    readonly profilesFollowedSet?: KeyedRecord<boolean> | null;
    /** What of it the service has taken. */
    readonly profilesFollowedSentSet?: KeyedRecord<boolean> | null;
    readonly profilesDeclinedSet?: KeyedRecord<boolean> | null;
    readonly showingConnectionFinder?: boolean | null;
  }
}

/** By profile id; null where nobody knows. */
export type FollowedSet = { readonly [profileId: number]: boolean | null };

/** How the viewer and a profile stand to each other. */
export interface FollowedState {
  readonly followed: boolean;
  readonly followedBack: boolean;
  /** A follow from both sides makes a connection. */
  readonly canFollowBack: boolean;
  readonly collabed: boolean;
}

interface FollowedStateParams {
  readonly followedSet: FollowedSet;
  readonly profile: Profile;
}

export function getFollowedState({ followedSet, profile }: FollowedStateParams): FollowedState {
  const canFollowBack = canProfileFollow(profile);
  const collabed = profile.collabed ?? false;
  // Who worked together is connected, as soon as there is somebody to connect with.
  const isCollaborator = collabed && canFollowBack;
  return {
    followed: isCollaborator || getOwn(followedSet, profile.id) === true,
    followedBack: isCollaborator ? profile.securityLevel !== UnclaimedLevel : (profile.followedBack ?? false),
    canFollowBack,
    collabed,
  };
}

export const useFollowedState = getFollowedState;
