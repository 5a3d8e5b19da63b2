import { isKnownSince } from '@/core/requests/changes';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import type { StoreState } from '@/core/store/storeState';
import { UnclaimedLevel } from '@/core/vocabulary/enums';

import { canProfileFollow } from './permissions';
import type { Profile } from './profile';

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

type Marks = Pick<StoreState, 'profilesFollowedSet' | 'profilesFollowedSentSet'>;

/** What the service says of follows wins over what was chosen here before it was asked, such as after a block. */
export function addFreshFollows(state: StoreState, profiles: readonly Profile[], askedAt: number): Marks {
  const { profilesFollowedSet: chosen, profilesFollowedSentSet: sent } = state;
  const news = profiles.flatMap(({ id, followed }) => {
    const choice = getOwn(chosen, id);
    const isOld =
      choice !== undefined && choice === getOwn(sent, id) && isKnownSince(askedAt, `follow/${id}`);
    return isOld && followed !== undefined && followed !== choice ? [[id, followed] as const] : [];
  });
  if (news.length === 0) return {};
  const marks = Object.fromEntries(news);
  return {
    profilesFollowedSet: { ...chosen, ...marks },
    profilesFollowedSentSet: { ...sent, ...marks },
  };
}

/** News that somebody follows the member: they have asked to connect, or accepted. */
export function addFollowerToStoreState(state: StoreState, slug: string): Partial<StoreState> | null {
  const profile = getOwn(state.profilesBySlug, slug);
  if (!profile || profile.followedBack) return null;
  return updateProfilesBySlugStoreState(state, [{ ...profile, followedBack: true }], 'latest');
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

/** What the viewer's follow has come to: among creatives it is an invitation first, then a connection. */
export function getFollowStatus({
  canFollowBack = false,
  followedBack = false,
}: Partial<Pick<FollowedState, 'canFollowBack' | 'followedBack'>>): 'followed' | 'pending' | 'connected' {
  if (!canFollowBack) return 'followed';
  return followedBack ? 'connected' : 'pending';
}
