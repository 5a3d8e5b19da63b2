/*
 * Collects an address and a password, makes an account of them, and then waits for onComplete to
 * lead away. submit checks the input and runs signUp as a request; signUp goes through
 * useLoginAttempt, which ties the call to the service to what follows it. Failures are sorted and
 * recorded on their way out, and end in req.error, which EmailSignupFailure shows. Both ways to
 * the login hand over the address as typed so far.
 */
import { StyleSheet, View } from 'react-native';

import { getApiUserErrorCode } from '@/core/api/ApiError';
import { useAppContext } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useSession } from '@/core/session/SessionProvider';
import { isValidEmail } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { signupWithEmail } from '@/features/auth/authApi';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

import { CredentialFields } from '../CredentialFields';
import { UnfinishedLoginError } from '../loginFailures';
import { LoginSubmitButton } from '../LoginSubmitButton';
import { SignupTermsText } from '../SignupTermsText';
import { StartIntentToggle } from '../StartIntentToggle';
import { useCredentials } from '../useCredentials';
import { useLoginAttempt } from '../useLoginAttempt';
import { getSessionInvite, useSignupContext } from '../useSignupContext';
import type { StartOrigin } from '../useStartParams';
import { EmailSignupFailure } from './EmailSignupFailure';
import { handleFailedSignup, SignupError } from './signupFailures';

/**
 * The origin says where the visitor came from; the whole props go to useSignupContext, so what is
 * passed here can end up in the signup request.
 */
interface EmailSignupFormProps extends StartOrigin {
  readonly initialEmail?: string | null;
  /** For visitors who have an account already. */
  readonly onLogin: (email: string) => void;
  /** Follows a signup; the form stays busy until it leads away, or fails. */
  readonly onComplete: (inviteClaimed: string | false) => Promise<void>;
}

/** Makes an account of an e-mail address and a password. */
export function EmailSignupForm(props: EmailSignupFormProps) {
  const { onLogin, onComplete } = props;
  const { apiClient } = useAppContext();
  const invite = getSessionInvite(useSession());
  const readContext = useSignupContext(props);
  const credentials = useCredentials(props.initialEmail ?? '');
  const [req, send, { fail, reset }] = useSubmitRequest();
  const attempt = useLoginAttempt({ onComplete, onReturn: reset });

  async function signUp() {
    // The fields are read again after this check, not before, so the signup sends what they hold
    // once it is over.
    await credentials.checkEmail();
    const { email, password } = credentials.read();
    // The address marks the attempt. When the signup went through and onComplete failed, another
    // submit with the same address goes on with onComplete and makes no second account.
    return attempt(email, async () => {
      const context = await readContext();
      const result = await signupWithEmail(apiClient, { ...context, email, password, hcaptchaToken: '' });
      // This is what onComplete receives. The session's invite comes first, then the one that the
      // service names: "a" and "b" give "a", and with neither of them it is false.
      return invite?.token ?? (result?.inviteClaimed || false);
    });
  }

  async function submit() {
    if (req.loading) return; // the keyboard's own key is never disabled
    const { email, password } = credentials.read();
    // The address is judged before the password, so with both fields empty the visitor is told
    // about the address. Nothing is sent, and the error is set without passing handleFailedSignup.
    if (!isValidEmail(email) || !password) {
      fail(new SignupError(t(isValidEmail(email) ? 'enterAPassword' : 'enterEmail')));
      return;
    }
    await send(() =>
      signUp().catch((failure: unknown) => {
        // The service's code is turned into a SignupError, whose message is shown as it is;
        // otherwise the visitor would be sent to support for a box that was left unticked.
        const isCaptchaMissing = getApiUserErrorCode(failure) === 'captchaRequired';
        const error = isCaptchaMissing ? new SignupError(t('missingCaptcha')) : normalizeError(failure);
        // The account exists in this case, so it is not recorded as a failed signup; the cause is
        // reported, as that is what went wrong after it.
        if (error instanceof UnfinishedLoginError) reportError(error.cause);
        else handleFailedSignup({ error, method: 'email' });
        // Thrown on so that the request fails too: req.error is filled from here.
        throw error;
      }),
    );
  }

  return (
    <View>
      <Text accessibilityRole="header" center size={24} style={styles.heading} weight={600}>
        {t('signUpWithEmail')}
      </Text>
      {req.error && !req.loading ? (
        <SlideIn delay={16} style={styles.error}>
          <EmailSignupFailure error={req.error} onLogin={() => onLogin(credentials.read().email)} />
        </SlideIn>
      ) : null}
      <View style={[styles.form, req.loading && styles.busy]}>
        <CredentialFields
          {...credentials.fieldProps}
          isLocked={req.loading}
          isNew
          onSubmit={() => void submit()}
        />
        <View style={styles.terms}>
          <SignupTermsText />
        </View>
        <LoginSubmitButton loading={req.loading} onPress={() => void submit()}>
          {t('createAccount')}
        </LoginSubmitButton>
      </View>
      <View style={styles.toggle}>
        <StartIntentToggle intent="signup" onToggle={() => onLogin(credentials.read().email)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 30 },
  error: { marginBottom: 20 },
  form: { gap: 20 },
  terms: { marginBottom: -20 }, // it brings room of its own
  busy: { pointerEvents: 'none' },
  toggle: { marginTop: 30 },
});
