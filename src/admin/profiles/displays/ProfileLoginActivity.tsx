import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { ProfileSlug } from '@/domain/profile/profile';
import { LoginActivityModal } from '@/features/auth/sessions/LoginActivityModal';
import { fetchProfileLoginSessions, type LoginSession } from '@/features/auth/sessions/loginSessionApi';
import { useToggleState } from '@/ui/controls/useToggleState';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { PanelButton } from './PanelButton';

interface ProfileLoginActivityProps {
  /** Of the member whom staff look at. */
  readonly session: LoggedInSession;
  readonly refreshSession: () => void;
}

/** When and where the member was last here. */
export function ProfileLoginActivity({ session, refreshSession }: ProfileLoginActivityProps) {
  const { colors } = useTheme();
  const [isOpen, toggle, , close] = useToggleState(false);
  const { slug } = session.profile;
  const { data } = useFetcher(fetchNewestLogin, { slug }).req;
  const login = data?.slug === slug ? data.login : undefined;
  const loginText = useAsTimePasses(() => (login ? getLoginText(login) : '—'));

  return (
    <View style={styles.lines}>
      <Text>
        <NiceDate date={session.account.lastActiveDate} time />
      </Text>
      <Text color={colors.semiMuted} size={13}>
        {loginText}
      </Text>
      <PanelButton onPress={toggle}>{t('viewLogins')}</PanelButton>
      {isOpen ? (
        <LoginActivityModal onClose={close} refreshSession={refreshSession} session={session} />
      ) : null}
    </View>
  );
}

async function fetchNewestLogin(apiClient: ApiClient, { slug }: ProfileSlug) {
  const [login] = await fetchProfileLoginSessions(apiClient, { slug, offset: 0, limit: 1 });
  return { slug, login };
}

/** "android · 3h · Lisbon, Portugal" */
function getLoginText({ userAgent, dateLastActive }: LoginSession): string {
  const place = userAgent.city?.displayName ?? t('unknownLocation').toLowerCase();
  const facts = [userAgent.appPlatform, timeAgo({ date: dateLastActive, suffix: '' }), place];
  return facts.filter(Boolean).join(' · ');
}

const styles = StyleSheet.create({ lines: { gap: 4 } });
