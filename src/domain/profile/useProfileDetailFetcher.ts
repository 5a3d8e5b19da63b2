import { useEffect, useEffectEvent } from 'react';

import { noteChange, takeMoment } from '@/core/requests/changes';
import { useNewName } from '@/core/requests/useNewName';
import { type StoredFetcherResult, useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { readAccount } from '@/core/session/accountChanges';
import { TEAMS } from '@/core/session/profileThing';
import { useSessionActions } from '@/core/session/SessionProvider';
import { findAccountInStoreState } from '@/core/store/accountStore';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';

import { addFreshFollows } from './followedState';
import type { Profile } from './profile';
import { fetchProfileDetail } from './profileApi';

interface ProfileDetailFetcherOptions {
  /** `false` is content with a stored profile that has its detail. */
  readonly revalidate?: boolean;
  /** For the viewer's own profile: the session holds a copy of it. */
  readonly updateViewerSession?: boolean;
  /** Whether the view counts its connections: after a change of them it is read again. */
  readonly countsConnections?: boolean;
  /** For somebody's page: it is read again when the member is back in the app. */
  readonly catchesUp?: boolean;
  /** Called with the new slug of a profile that was renamed. */
  readonly onSlugChange?: (slug: string) => void;
}

// All else that is changed here shows already. (A list that is put together while drawing would make `refresh` anew, too.)
const SHOWN_THINGS = [TEAMS];
const THINGS_WITH_CONNECTIONS = [TEAMS, 'follow'];

/** A profile by its slug: what the store has of it at once, then the full record. */
export function useProfileDetailFetcher(
  shownSlug: string | null | undefined,
  initialProfile?: Profile | null,
  options: ProfileDetailFetcherOptions = {},
): StoredFetcherResult<Profile> {
  const { revalidate, updateViewerSession, countsConnections, catchesUp, onSlugChange } = options;
  const store = useStore();
  const { refreshSession } = useSessionActions();
  const [newSlug, tellSlug] = useNewName(shownSlug);

  const { data, ...request } = useStoredFetcher({
    subject: shownSlug || null,
    revalidate,
    catchesUp,
    about: countsConnections ? THINGS_WITH_CONNECTIONS : SHOWN_THINGS,
    read: (state, slug) => (newSlug && findProfile(state, newSlug)) || findProfile(state, slug),
    isEnough: (profile) => Boolean(profile.detail),
    async load(apiClient, slug) {
      const ask = () => fetchProfileDetail({ apiClient, slug });
      // What was changed here shows already: no older answer takes it back.
      const askedAt = takeMoment();
      const isAccount = findAccountInStoreState(store.getState(), slug) !== null;
      const profile = await (isAccount ? readAccount(ask) : ask());
      tellSlug({ asked: slug, name: profile.slug });
      // They have accepted the member's invitation, or ended the connection: more than their record hangs on it.
      const before = findProfile(store.getState(), slug)?.followedBack;
      const { id, followedBack = before } = profile;
      if (before !== undefined && before !== followedBack) noteChange(`follow/${id}`);
      if (updateViewerSession) void refreshSession();
      return (state) => ({
        ...updateProfilesBySlugStoreState(state, [profile], 'latest'),
        ...addFreshFollows(state, [profile], askedAt),
      });
    },
  });

  const tellNewSlug = useEffectEvent((slug: string) => {
    if (onSlugChange) onSlugChange(slug);
    else console.warn('Profile slug mismatch', { slugToFetch: shownSlug, slugReceived: slug });
  });
  useEffect(() => {
    if (newSlug) tellNewSlug(newSlug);
  }, [newSlug]);

  return { data: data ?? initialProfile ?? null, ...request };
}

function findProfile({ profilesBySlug }: StoreState, slug: string): Profile | null {
  const profile = getOwn(profilesBySlug, slug);
  return profile?.slug === slug ? profile : null;
}
