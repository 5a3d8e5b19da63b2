import { useApiClient } from '@/core/AppContext';
import { retryWhileWanted } from '@/core/requests/retryWhileWanted';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { isConnectionsOnly } from '@/domain/profile/permissions';
import { useRedirectIfLoggedOut } from '@/features/auth/useRedirectIfLoggedOut';
import { invalidateProfileWorksStoreState } from '@/features/feed/workCollectionStore';
import type { Profile } from '@/features/profile/profile';
import {
  declineFollowBackProfile,
  followMultipleProfiles,
  unfollowMultipleProfiles,
} from '@/features/profile/profileNetworkApi';

import type { FollowedSet } from './followedState';

export type ProfilesToFollow = Profile | readonly Profile[] | null;

const ALWAYS_DECLINED = { markFollowBackDeclined: true };

/** Whom of these profiles the member follows, and the ways to change that. What they chose shows at once, everywhere. */
export function useProfilesFollowed(profilesOrOne: ProfilesToFollow) {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSession();
  const redirect = useRedirectIfLoggedOut();
  const chosenFollows = useStoreStateSelector((state) => state.profilesFollowedSet);
  const chosenDeclines = useStoreStateSelector((state) => state.profilesDeclinedSet);
  const profiles = toList(profilesOrOne);

  const choose = (ids: readonly number[], isFollowed: boolean) =>
    store.setState(({ profilesFollowedSet }) => {
      const next = copyKeyedRecord(profilesFollowedSet);
      for (const id of ids) next[id] = isFollowed;
      return { profilesFollowedSet: next };
    });
  /** Those of whom the member still wants it. */
  const getWanted = (ids: readonly number[], isFollowed: boolean) =>
    ids.filter((id) => getOwn(store.getState().profilesFollowedSet, id) === isFollowed);
  const getOthers = (idsOrOne: number | readonly number[]) =>
    toList(idsOrOne).filter((id) => !isLoggedIn(session) || id !== session.profile.id);

  const follow = async (idsOrOne: number | readonly number[]) => {
    const ids = getOthers(idsOrOne);
    if (ids.length === 0 || redirect({ source: 'follow' })) return;
    choose(ids, true);
    try {
      await followMultipleProfiles({ apiClient, ids });
      // An accepted invitation opens a profile that only connections see.
      for (const { slug } of profiles.filter(
        (profile) => ids.includes(profile.id) && isOpenedByFollow(profile),
      )) {
        store.setState((state) => invalidateProfileWorksStoreState(state, slug));
      }
      void trackEvent(session, { type: 'followedProfiles', data: { profileCount: ids.length } });
    } catch (error) {
      reportError(error);
      retryWhileWanted(error, {
        send: () => followMultipleProfiles({ apiClient, ids: getWanted(ids, true) }),
        isWanted: () => getWanted(ids, true).length > 0,
      });
    }
  };

  const unfollow = async (
    idsOrOne: number | readonly number[],
    { markFollowBackDeclined }: { readonly markFollowBackDeclined: boolean } = ALWAYS_DECLINED,
  ) => {
    const ids = getOthers(idsOrOne);
    if (ids.length === 0) return;
    choose(ids, false);
    try {
      await unfollowMultipleProfiles({ apiClient, ids, markFollowBackDeclined });
    } catch (error) {
      reportError(error);
      retryWhileWanted(error, {
        send: () =>
          unfollowMultipleProfiles({ apiClient, ids: getWanted(ids, false), markFollowBackDeclined }),
        isWanted: () => getWanted(ids, false).length > 0,
      });
    }
  };

  const decline = async (slug: string) => {
    store.setState(({ profilesDeclinedSet }) => ({
      profilesDeclinedSet: { ...profilesDeclinedSet, [slug]: true },
    }));
    try {
      await declineFollowBackProfile({ apiClient, slug });
    } catch (error) {
      reportError(error);
      retryWhileWanted(error, {
        send: () => declineFollowBackProfile({ apiClient, slug }),
        isWanted: () => getOwn(store.getState().profilesDeclinedSet, slug) === true,
      });
    }
  };

  return {
    followedSet: getFollowedSet(profiles, chosenFollows, session),
    follow,
    unfollow,
    declinedSet: getDeclinedSet(profiles, chosenDeclines),
    decline,
  };
}

function isOpenedByFollow(profile: Profile): boolean {
  return isConnectionsOnly(profile) && profile.followedBack === true;
}

function toList<Item>(items: Item | readonly Item[] | null): readonly Item[] {
  if (items === null) return [];
  return Array.isArray(items) ? (items as readonly Item[]) : [items as Item];
}

function getFollowedSet(
  profiles: readonly Profile[],
  chosen: KeyedRecord<boolean> | null | undefined,
  session: Session,
): FollowedSet {
  const unknown = isLoggedIn(session) ? null : false;
  const followedSet: Record<number, boolean | null> = {};
  for (const { id, followed } of profiles) {
    followedSet[id] ??= getOwn(chosen, id) ?? followed ?? unknown;
  }
  if (isLoggedIn(session)) {
    followedSet[session.profile.id] = true;
    for (const { managedProfile } of session.detail.managedReps ?? []) followedSet[managedProfile.id] = true;
  }
  return followedSet;
}

function getDeclinedSet(profiles: readonly Profile[], chosen: KeyedRecord<boolean> | null | undefined) {
  const declinedSet = copyKeyedRecord<boolean>(null);
  for (const { slug } of profiles) declinedSet[slug] = getOwn(chosen, slug) ?? false;
  return declinedSet as KeyedRecord<boolean>;
}
