import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LoginSessionCard } from './LoginSessionCard';
import { useLoginActivity } from './useLoginActivity';

interface LoginActivityModalProps {
  /** Whose logins these are. */
  readonly session: LoggedInSession;
  readonly refreshSession: () => void;
  readonly onClose: () => void;
}

/** The devices that a member is logged in on, each with the way out. */
export function LoginActivityModal({ session, refreshSession, onClose }: LoginActivityModalProps) {
  const viewerSession = useLoggedInSession();
  const { colors } = useTheme();
  const { req, isLoading, hasMore, fetchMore, logOut, logOutAll } = useLoginActivity(session, () => {
    refreshSession();
    onClose();
  });

  return (
    <ContentModal header={<SheetTitle>{t('loginActivity')}</SheetTitle>} onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.all}>
          <SimpleButton height={32} onPress={() => void logOutAll()} style="outline" textSize={13}>
            {t('logOutAll')}
          </SimpleButton>
        </View>
        <LoadingContent req={req}>
          {(sessions) => (
            <View style={styles.list}>
              {sessions.length === 0 ? <Text color={colors.semiMuted}>{t('none')}</Text> : null}
              {sessions.map((login) => (
                <LoginSessionCard
                  key={login.id}
                  onLogOut={() => void logOut(login)}
                  session={login}
                  showDetails={isStaffAdmin(viewerSession)}
                />
              ))}
              {hasMore ? (
                <SimpleButton loading={isLoading} onPress={fetchMore} style="outline">
                  {t('showMore')}
                </SimpleButton>
              ) : null}
            </View>
          )}
        </LoadingContent>
      </View>
      <BottomNavSpacer />
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 14, padding: 16 },
  all: { alignSelf: 'flex-end', width: 180 },
  list: { gap: 10 },
});
