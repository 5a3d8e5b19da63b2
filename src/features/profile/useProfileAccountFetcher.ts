import { useEffect, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { getViewerProfile, isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import { useSessionActions } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { useLatestRef } from '@/core/useLatestRef';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/features/profile/profile';
import { fetchProfileAccount } from '@/features/profile/profileApi';

interface ProfileAccountFetcherOptions {
  /** Fetch even when an account for the slug is already held. True unless given. */
  readonly revalidate?: boolean;
  /** Start from the viewer's own session when the slug is theirs. */
  readonly useViewer?: boolean;
  readonly skipPermissionsCheck?: boolean;
  /** Start from the store's copy, and share what was fetched there. */
  readonly defaultValueFromStore?: boolean;
}

/** Loads the private side of a profile for the viewer. The last account stays until the next one has come. */
export function useProfileAccountFetcher(
  session: Session,
  slug: string | null | undefined,
  options: ProfileAccountFetcherOptions = {},
) {
  const apiClient = useApiClient();
  const store = useStore();
  const { refreshSession } = useSessionActions();
  const initialAccount = getInitialAccount(session, slug, options, store.getState());
  const [{ data, loading, error }, actions] = useRequestReducer(initialAccount);
  const latestRef = useLatestRef({ session, slug, options });
  const heldSlugRef = useRef(data?.profile.slug);
  const loadRef = useRef(0); // only the answer of the latest load counts
  const viewerId = getViewerProfile(session)?.id ?? null;

  const [refresh] = useState(() => async ({ revalidate = true }: { revalidate?: boolean } = {}) => {
    const viewer = latestRef.current.session;
    const { slug: currentSlug, options: currentOptions } = latestRef.current;
    if (!isLoggedIn(viewer) || !currentSlug || (!revalidate && heldSlugRef.current === currentSlug)) return;

    const load = (loadRef.current += 1);
    actions.start();
    try {
      const account = await fetchProfileAccount(apiClient, { slug: currentSlug });
      if (loadRef.current !== load) return;
      if (!currentOptions.skipPermissionsCheck && !canViewAccount(viewer, account.profile)) {
        throw new Error('You do not have permission to view these settings');
      }

      heldSlugRef.current = account.profile.slug;
      if (currentOptions.defaultValueFromStore) {
        const profile = { ...account.profile, detail: account.detail, account: account.account };
        store.setState((state) => updateProfilesBySlugStoreState(state, [profile]));
      }
      if (account.profile.id === viewer.profile.id) void refreshSession();
      actions.success(account);
    } catch (failure) {
      if (loadRef.current === load) actions.fail(normalizeError(failure));
    }
  });

  useEffect(() => {
    void refresh({ revalidate: latestRef.current.options.revalidate });
    return () => {
      // What is under way belongs to another profile now.
      loadRef.current += 1;
      actions.success();
    };
  }, [actions, latestRef, refresh, slug, viewerId]);

  return { account: data, loading, error, refresh };
}

function getInitialAccount(
  session: Session,
  slug: string | null | undefined,
  { useViewer, defaultValueFromStore }: ProfileAccountFetcherOptions,
  state: StoreState,
): LoggedInSession | null {
  if (!slug) return null;
  if (useViewer && isLoggedIn(session) && session.profile.slug === slug) return session;

  const profile = defaultValueFromStore ? getOwn(state.profilesBySlug, slug) : undefined;
  return profile?.detail && profile.account
    ? { profile, detail: profile.detail, account: profile.account }
    : null;
}

function canViewAccount(session: LoggedInSession, profile: Profile): boolean {
  return profile.id === session.profile.id || isRep(session, profile) || isStaffAdmin(session);
}
