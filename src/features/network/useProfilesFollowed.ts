import { useApiClient } from '@/core/AppContext';
import { sendOrRefresh } from '@/core/requests/refusals';
import { sendWish, sendWishes } from '@/core/requests/sendWish';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import type { FollowedSet } from '@/domain/profile/followedState';
import { isConnectionsOnly } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import {
  declineFollowBackProfile,
  followMultipleProfiles,
  unfollowMultipleProfiles,
} from '@/domain/profile/profileNetworkApi';
import { invalidateProfileWorksStoreState } from '@/domain/works/workCollectionStore';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { useDoubleTapShield } from '@/ui/dialogs/DoubleTapShield';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';

export type ProfilesToFollow = Profile | readonly Profile[] | null;

const ALWAYS_DECLINED = { markFollowBackDeclined: true };

/** Whom of these profiles the member follows, and the ways to change that. What they chose shows at once, everywhere. */
export function useProfilesFollowed(profilesOrOne: ProfilesToFollow) {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSession();
  const redirect = useRedirectIfLoggedOut();
  const coverTap = useDoubleTapShield();
  const chosenFollows = useStoreStateSelector((state) => state.profilesFollowedSet);
  const chosenDeclines = useStoreStateSelector((state) => state.profilesDeclinedSet);
  const profiles = toList(profilesOrOne);

  const getOthers = (idsOrOne: number | readonly number[]) =>
    toList(idsOrOne).filter((id) => !isLoggedIn(session) || id !== session.profile.id);

  const findOnly = (ids: readonly number[]) =>
    ids.length === 1 ? profiles.find(({ id }) => id === ids[0]) : undefined;

  /** Somebody who refuses may have blocked the member meanwhile: every view of theirs then says so. */
  const readAgain = async (ids: readonly number[]) => {
    const profile = findOnly(ids);
    if (!profile) return;
    const latest = await fetchProfileDetail({ apiClient, slug: profile.slug });
    store.setState((state) => updateProfilesBySlugStoreState(state, [latest], 'latest'));
  };

  /** What is chosen shows at once. A second tap on it must neither take it back nor reach what takes its place. */
  const choose = (
    ids: readonly number[],
    followed: boolean,
    send: (ids: readonly number[]) => Promise<void>,
  ) => {
    coverTap();
    store.setState((state) => ({ profilesFollowedSet: mark(state.profilesFollowedSet, ids, followed) }));
    return sendWishes('follow', ids, {
      send,
      onSent: (sentIds) =>
        store.setState((state) => ({
          profilesFollowedSentSet: mark(state.profilesFollowedSentSet, sentIds, followed),
        })),
      // As by somebody who has blocked the member meanwhile: nobody was invited, and the screen must not say so.
      onRefused(error, refusedIds) {
        store.setState(({ profilesFollowedSet: chosen, profilesFollowedSentSet: taken }) => ({
          profilesFollowedSet: takeBack(chosen, taken, refusedIds),
        }));
        const refusing = getOwn(store.getState().profilesBySlug, findOnly(refusedIds)?.slug ?? '');
        if (refusing?.blockStatus === 'blockedByOther') {
          void showAlertDialog({ title: t('youAreBlocked') });
          return;
        }
        const { title, message } = getFriendlyErrorInfo(error);
        reportError(error);
        void showAlertDialog({ title, message: message ?? undefined });
      },
    });
  };

  const follow = async (idsOrOne: number | readonly number[]) => {
    const others = getOthers(idsOrOne);
    if (others.length === 0 || redirect({ source: 'follow' })) return;
    await choose(others, true, async (ids) => {
      await sendOrRefresh(
        () => followMultipleProfiles({ apiClient, ids }),
        () => readAgain(ids),
      );
      // An invitation may have been withdrawn meanwhile: then this was none that was accepted, but a new one.
      if (findOnly(ids)?.followedBack) void readAgain(ids).catch(console.log);
      // An accepted invitation opens a profile that only connections see.
      for (const { slug } of profiles.filter(
        (profile) => ids.includes(profile.id) && isOpenedByFollow(profile),
      )) {
        store.setState((state) => invalidateProfileWorksStoreState(state, slug));
      }
      void trackEvent(session, { type: 'followedProfiles', data: { profileCount: ids.length } });
    });
  };

  const unfollow = async (
    idsOrOne: number | readonly number[],
    { markFollowBackDeclined }: { readonly markFollowBackDeclined: boolean } = ALWAYS_DECLINED,
  ) => {
    const others = getOthers(idsOrOne);
    if (others.length === 0) return;
    await choose(others, false, (ids) =>
      unfollowMultipleProfiles({ apiClient, ids, markFollowBackDeclined }),
    );
  };

  const decline = (slug: string) => {
    coverTap();
    store.setState(({ profilesDeclinedSet }) => ({
      profilesDeclinedSet: { ...profilesDeclinedSet, [slug]: true },
    }));
    return sendWish(`decline/${slug}`, { send: () => declineFollowBackProfile({ apiClient, slug }) });
  };

  return {
    followedSet: getFollowedSet(profiles, chosenFollows, session),
    follow,
    unfollow,
    declinedSet: getDeclinedSet(profiles, chosenDeclines),
    decline,
  };
}

function mark(
  marks: KeyedRecord<boolean> | null | undefined,
  ids: readonly number[],
  followed: boolean,
): KeyedRecord<boolean> {
  return { ...marks, ...Object.fromEntries(ids.map((id) => [id, followed])) };
}

/** Leaves of refused choices what the service has taken before; without that, its records tell. */
function takeBack(
  chosen: KeyedRecord<boolean> | null | undefined,
  taken: KeyedRecord<boolean> | null | undefined,
  refusedIds: readonly number[],
): KeyedRecord<boolean> {
  const others = Object.entries(chosen ?? {}).filter(([id]) => !refusedIds.includes(Number(id)));
  const known = refusedIds.flatMap((id) => {
    const followed = getOwn(taken, id);
    return followed === undefined ? [] : [[id, followed] as const];
  });
  return Object.fromEntries([...others, ...known]);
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
