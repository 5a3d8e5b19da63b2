import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useSessionLogout } from '@/features/auth/logout';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import {
  fetchProfileLoginSessions,
  invalidateAllLoginSessions,
  invalidateLoginSession,
  type LoginSession,
} from './loginSessionApi';
import { LoginSessionCard } from './LoginSessionCard';

const PAGE_SIZE = 10;

interface LoginActivityModalProps {
  /** Whose logins these are. */
  readonly session: LoggedInSession;
  readonly refreshSession: () => void;
  readonly onClose: () => void;
}

/** The devices that a member is logged in on, each with the way out. */
export function LoginActivityModal({ session, refreshSession, onClose }: LoginActivityModalProps) {
  const apiClient = useApiClient();
  const viewerSession = useLoggedInSession();
  const { colors, theme } = useTheme();
  const leaveApp = useSessionLogout({ confirm: false });
  const { slug, id } = session.profile;
  const { req, complete, fetchMore, refresh } = usePaginatedFetcher<LoginSession>({
    fetchKey: slug,
    fetchLimit: PAGE_SIZE,
    async fetchData({ offset, limit }) {
      const data = await fetchProfileLoginSessions(apiClient, { slug, offset, limit });
      return { data, complete: data.length < limit };
    },
    mergeData: ({ prevData, nextData }) => mergeById(prevData ?? [], nextData),
  });
  /** When those ended that were logged out here. */
  const [ends, setEnds] = useState<Readonly<Record<number, number>>>({});
  const [failure, setFailure] = useState<unknown>(null);

  async function logOut({ id: sessionId, isCurrent }: LoginSession) {
    if (!(await showConfirmDialog({ confirmLabel: t('logOut'), theme }))) return;
    if (isCurrent) return void leaveApp();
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
    if (id === viewerSession.profile.id) return void leaveApp();
    refreshSession();
    onClose();
  }

  function retry() {
    setFailure(null);
    if (req.error) fetchMore();
    else void refresh();
  }

  return (
    <ContentModal
      header={
        <Text accessibilityRole="header" center color={colors.fg} size={18} style={styles.title} weight={600}>
          {t('loginActivity')}
        </Text>
      }
      onClose={onClose}
    >
      <View style={styles.content}>
        <View style={styles.all}>
          <SimpleButton height={32} onPress={() => void logOutAll()} style="outline" textSize={13}>
            {t('logOutAll')}
          </SimpleButton>
        </View>
        <LoadingContent req={{ data: req.data, error: failure ?? req.error, refresh: retry }}>
          {(sessions) => (
            <View style={styles.list}>
              {sessions.length === 0 ? <Text color={colors.semiMuted}>{t('none')}</Text> : null}
              {sessions.map((login) => (
                <LoginSessionCard
                  key={login.id}
                  onLogOut={() => void logOut(login)}
                  session={{ ...login, dateInvalidated: ends[login.id] ?? login.dateInvalidated }}
                  showDetails={isStaffAdmin(viewerSession)}
                />
              ))}
              {complete ? null : (
                <SimpleButton loading={req.loading} onPress={fetchMore} style="outline">
                  {t('showMore')}
                </SimpleButton>
              )}
            </View>
          )}
        </LoadingContent>
      </View>
      <BottomNavSpacer />
    </ContentModal>
  );
}

function mergeById(held: readonly LoginSession[], page: readonly LoginSession[]): readonly LoginSession[] {
  const ids = new Set(held.map(({ id }) => id));
  return [...held, ...page.filter(({ id }) => !ids.has(id))];
}

const styles = StyleSheet.create({
  title: { paddingVertical: 8 },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 14, padding: 16 },
  all: { alignSelf: 'flex-end', width: 180 },
  list: { gap: 10 },
});
