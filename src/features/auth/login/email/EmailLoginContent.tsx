import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { EmailLookupResult } from '@/features/auth/authApi';
import type { LoginCompleteInfo } from '@/features/auth/onboarding/useLoginComplete';
import type { Invite } from '@/features/network/invite';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

import { LoginErrorMessage } from '../LoginErrorMessage';
import type { StartOrigin } from '../useStartParams';
import { NoPasswordLoginForm } from './NoPasswordLoginForm';
import { PasswordLoginForm } from './PasswordLoginForm';
import { useEmailLogin } from './useEmailLogin';

interface EmailLoginContentProps extends StartOrigin {
  readonly initialEmail?: string | null;
  readonly initialLookupResult: EmailLookupResult | null;
  /** The invite that the visitor came with; a login claims it. */
  readonly sessionInvite: Invite | null;
  readonly viaWelcomeBack: boolean;
  readonly showHeading?: boolean;
  /** For visitors who have no account yet. */
  readonly onSignup?: (email: string) => void;
  readonly onComplete: (info: LoginCompleteInfo) => Promise<void>;
}

/** Logs in with an e-mail address: with its password, or with a link that goes there. */
export function EmailLoginContent(props: EmailLoginContentProps) {
  const { initialEmail, initialLookupResult, sessionInvite, viaWelcomeBack } = props;
  const { showHeading = true, onSignup, onComplete, source, target, inviteRecipientProfileId } = props;
  const origin = { source, target, inviteRecipientProfileId };

  const complete = (login: Pick<LoginCompleteInfo, 'type' | 'method' | 'inviteClaimed'>) =>
    onComplete({ ...login, ...origin, viaWelcomeBack });

  const { loginState, email, getTypedEmail, noteTypedEmail, submit, cancel } = useEmailLogin({
    initialEmail: initialEmail ?? '',
    initialLookupResult,
    onLogin: () => complete({ type: 'login', method: 'email', inviteClaimed: sessionInvite?.token ?? false }),
  });
  const { error, loading, lookupResult } = loginState;

  if (lookupResult?.hasEmail) {
    return (
      <NoPasswordLoginForm
        {...origin}
        email={email}
        invite={sessionInvite}
        loginState={loginState}
        onCancel={cancel}
        onComplete={(type, method, inviteClaimed) =>
          complete({ type, method, inviteClaimed: sessionInvite?.token ?? inviteClaimed })
        }
      />
    );
  }

  return (
    <View>
      {showHeading ? (
        <Text accessibilityRole="header" center size={24} style={styles.heading} weight={600}>
          {t('logInWithEmail')}
        </Text>
      ) : null}
      {error && !loading ? (
        <SlideIn delay={16} style={styles.error}>
          <LoginErrorMessage error={error} showHelp />
          {error.name === 'EmailAccountNotFound' && onSignup ? (
            <SimpleButton
              customStyle={styles.createAccount}
              height={28}
              onPress={() => onSignup(getTypedEmail())}
              style="outline"
              textSize={14}
            >
              {t('createAccount')}
            </SimpleButton>
          ) : null}
        </SlideIn>
      ) : null}
      <PasswordLoginForm
        {...origin}
        initialEmail={email}
        loading={loading}
        onChangeEmail={noteTypedEmail}
        onSignup={onSignup}
        onSubmit={(credentials) => void submit(credentials)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 30 },
  error: { alignItems: 'center', gap: 15, marginBottom: 20 },
  createAccount: { width: 160 },
});
