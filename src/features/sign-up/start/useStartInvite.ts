import { useEffect } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { InvariantError, isGoneError, normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { clearSessionInvite, isLoggedIn, type Session } from '@/core/session/session';
import { useSession, useSessionContext, useSessionRef } from '@/core/session/SessionProvider';
import { getSessionInvite } from '@/features/auth/login/useSignupContext';
import type { Invite } from '@/features/network/invite';
import { fetchInvite } from '@/features/network/inviteApi';
import { useRefocused } from '@/navigation/focus';

/**
 * The invite of a link. A visitor's session holds it as well, and the next signup claims it; one that it holds from
 * another link doesn't count.
 */
export function useStartInvite(token: string | null) {
  const apiClient = useApiClient();
  const { refreshSession } = useSessionContext();
  const sessionRef = useSessionRef();
  const [req, actions] = useRequestReducer<Invite>(getHeldInvite(useSession(), token));

  async function findInvite(inviteToken: string): Promise<Invite | null> {
    if (!isLoggedIn(sessionRef.current)) {
      const session = await refreshSession({ inviteToken });
      if (!session) throw new ApiError(undefined, undefined, { url: '' });
      if (!isLoggedIn(session)) return getSessionInvite(session);
    }
    return fetchInvite(apiClient, { inviteToken });
  }

  async function load() {
    if (!token) return;
    actions.start();
    try {
      const invite = await findInvite(token);
      if (invite) actions.success(invite);
      else actions.fail(new InvariantError('Invite not found'));
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  }

  const isMissing = token !== null && !req.data && !req.loading && !req.error;
  useEffect(() => {
    if (isMissing) void load();
    // One load for each time that the invite is missing.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isMissing]);

  // On another screen the visitor may have declined it. Back at its link, they may think again.
  useRefocused(() => {
    const session = sessionRef.current;
    if (!isLoggedIn(session) && !getHeldInvite(session, token)) actions.reset();
  });

  return {
    invite: req.data,
    isLoading: req.loading || isMissing,
    /** Why there is none. */
    error: req.data ? null : req.error,
    /** The link itself is bad: trying again changes nothing. */
    isGone: req.error instanceof InvariantError || isGoneError(req.error),
    load,
    /** Goes on without an invite. */
    forget: () => actions.success(null),
    /** Lets the service forget it too, so that no signup claims it. */
    async clear() {
      await clearSessionInvite(apiClient);
      if (!(await refreshSession())) throw new ApiError(undefined, undefined, { url: '' });
      actions.success(null);
    },
  };
}

function getHeldInvite(session: Session, token: string | null): Invite | null {
  const held = getSessionInvite(session);
  return held && (!token || held.token === token) ? held : null;
}
