import { StyleSheet, View } from 'react-native';

import { useAppContext } from '@/core/AppContext';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { sendLoginEmail } from '@/features/auth/authApi';
import { useProviderButtonLook } from '@/features/auth/providers/providerButton';
import { ThirdPartyLoginButtons } from '@/features/auth/providers/ThirdPartyLoginButtons';
import type { OnLoggedIn } from '@/features/auth/providers/useThirdPartyLogin';
import type { Invite } from '@/features/network/invite';
import { LoginButton } from '@/ui/controls/LoginButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LoginErrorMessage } from '../LoginErrorMessage';
import { MailSent } from '../MailSent';
import type { StartOrigin } from '../useStartParams';
import type { LoginState } from './useEmailLogin';

interface NoPasswordLoginFormProps extends StartOrigin {
  readonly email: string;
  readonly invite: Invite | null;
  readonly loginState: LoginState;
  readonly onCancel: () => void;
  readonly onComplete: OnLoggedIn;
}

/** The ways in that an address has without a password: a mailed link, and accounts elsewhere. */
export function NoPasswordLoginForm(props: NoPasswordLoginFormProps) {
  const { email, invite, loginState, onCancel, onComplete, ...origin } = props;
  const { apiClient } = useAppContext();
  const { colors } = useTheme();
  const look = useProviderButtonLook();
  const [mailReq, submit] = useSubmitRequest<true>();
  const [providerReq, providerActions] = useRequestReducer<unknown>();
  const { hasGoogleAuth, hasFacebookAuth, hasAppleAuth } = loginState.lookupResult ?? {};

  async function sendMail() {
    if (!email) return;
    const token = invite?.token ?? null;
    await submit(async () => {
      await sendLoginEmail(apiClient, { ...origin, email, invite: token });
      return true;
    });
  }

  if (mailReq.data) {
    return (
      <MailSent helpSubject="Help with login link" message={t('checkYourEmailLoginLink')}>
        <UnderlineButton onPress={onCancel}>{t('cancel')}</UnderlineButton>
      </MailSent>
    );
  }

  return (
    <SlideIn amount={20} delay={100} direction="left" duration={200}>
      <Text accessibilityRole="header" center size={20} weight={600}>
        {getHeading(loginState)}
      </Text>
      <Text center color={colors.semiMuted} size={18} style={styles.email} weight={500}>
        {email}
      </Text>
      <View style={[styles.options, (mailReq.loading || providerReq.loading) && styles.busy]}>
        {hasGoogleAuth || hasFacebookAuth || hasAppleAuth ? (
          <ThirdPartyLoginButtons
            {...origin}
            intent="login"
            onLoggedIn={onComplete}
            req={providerReq}
            reqActions={providerActions}
            showApple={hasAppleAuth}
            showFacebook={hasFacebookAuth}
            showGoogle={hasGoogleAuth}
            showHelpOnError
          />
        ) : null}
        {mailReq.error && !mailReq.loading ? <LoginErrorMessage error={mailReq.error} showHelp /> : null}
        <LoginButton
          {...look}
          disabled={mailReq.loading}
          icon={<EmailIcon color={look.color ?? colors.fg} size={22} />}
          loading={mailReq.loading}
          onPress={() => void sendMail()}
        >
          {t('emailLoginLink')}
        </LoginButton>
        <View style={styles.cancel}>
          <UnderlineButton onPress={onCancel}>{t('cancel')}</UnderlineButton>
        </View>
      </View>
    </SlideIn>
  );
}

function getHeading({ submitType, lookupResult, error }: LoginState): string {
  if (submitType === 'password' && lookupResult?.hasAccount && error?.name === 'NoPasswordError')
    return 'Your account does not\nhave a password set';
  return t(lookupResult?.hasAccount === false ? 'claimYourAccount' : 'logInWithoutPassword');
}

const styles = StyleSheet.create({
  email: { marginTop: 10, marginBottom: 30 },
  options: { gap: 10 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
  cancel: { marginTop: 10 },
});
