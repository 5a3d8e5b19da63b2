import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { distinctBy } from '@/core/lists';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useSessionLogout } from '@/member/login/logout';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';
import { useTheme } from '@/ui/theme/themes';

import {
  fetchProfileLoginSessions,
  invalidateAllLoginSessions,
  invalidateLoginSession,
  type LoginSession,
} from './loginSessionApi';

const PAGE_SIZE = 10;

/** A member's logins, page by page, and how they end. Who ends their own one leaves the app. */
export function useLoginActivity({ profile }: LoggedInSession, onAllLoggedOut: () => void) {
  const { slug, id } = profile;
  const apiClient = useApiClient();
  const viewerSession = useLoggedInSession();
  const { theme } = useTheme();
  const leaveApp = useSessionLogout({ confirm: false });
  const isOwn = id === viewerSession.profile.id;
  const { req, complete, fetchMore, refresh } = usePaginatedFetcher<LoginSession>({
    fetchKey: slug,
    fetchLimit: PAGE_SIZE,
    async fetchData({ offset, limit }) {
      const data = await fetchProfileLoginSessions(apiClient, { slug, offset, limit });
      return { data, complete: data.length < limit };
    },
    mergeData: ({ prevData, nextData }) =>
      distinctBy([...(prevData ?? []), ...nextData], ({ id: loginId }) => loginId),
  });
  /** When those ended that were logged out here. */
  const [ends, setEnds] = useState<Readonly<Record<number, number>>>({});
  const [failure, setFailure] = useState<unknown>(null);

  async function logOut({ id: sessionId, isCurrent }: LoginSession) {
    if (!(await showConfirmDialog({ confirmLabel: t('logOut'), theme }))) return;
    if (isCurrent && isOwn) return void leaveApp();
    try {
      await invalidateLoginSession(apiClient, { slug, sessionId });
      setEnds((old) => ({ ...old, [sessionId]: Date.now() }));
    } catch (error) {
      setFailure(error);
    }
  }

  async function logOutAll() {
    const question = { confirmLabel: t('logOutAll'), message: t('logOutAllDescription'), theme };
    if (!(await showConfirmDialog(question))) return;
    try {
      await invalidateAllLoginSessions(apiClient, { slug });
    } catch (error) {
      setFailure(error);
      return;
    }
    if (isOwn) return void leaveApp();
    onAllLoggedOut();
  }

  function retry() {
    setFailure(null);
    if (req.error) fetchMore();
    else void refresh();
  }

  const withEnd = (login: LoginSession): LoginSession => ({
    ...login,
    dateInvalidated: ends[login.id] ?? login.dateInvalidated,
  });
  return {
    req: {
      data: req.data && req.data.map(withEnd),
      error: failure ?? req.error,
      refresh: retry,
    },
    isLoading: req.loading,
    hasMore: !complete,
    fetchMore,
    logOut,
    logOutAll,
  };
}
