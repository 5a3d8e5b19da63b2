/*
 * Turns the error of a signup into one of three views: a plain message, a way to the login for an
 * address that is taken, or a general error with a button for support. The kind of error is tested
 * first, then the service's code, and what is left falls through to the last view.
 */
import { StyleSheet, View } from 'react-native';

import { getApiUserErrorCode } from '@/core/api/ApiError';
import { t } from '@/core/texts/translations';
import { getContactRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { NiceError } from '@/ui/loading/NiceError';

import { LoginErrorMessage } from '../LoginErrorMessage';
import { UnfinishedLoginError } from '../loginFailures';
import { SignupError } from './signupFailures';

interface EmailSignupFailureProps {
  readonly error: Error;
  readonly onLogin: () => void;
}

/** Why there is no account yet, and what the visitor can do about it. */
export function EmailSignupFailure({ error, onLogin }: EmailSignupFailureProps) {
  const router = useRouter();

  // Trying again in the form can help with both: the input can be put right, or the steps after an
  // accepted signup repeated.
  if (error instanceof SignupError || error instanceof UnfinishedLoginError)
    return <LoginErrorMessage error={error} showHelp />;

  if (getApiUserErrorCode(error) === 'emailAlreadyInUse') {
    return (
      <View style={styles.known}>
        <LoginErrorMessage error={t('youAlreadyHaveAnAccount')} />
        <SimpleButton customStyle={styles.logIn} height={32} onPress={onLogin} style="outline" textSize={14}>
          {t('logIn')}
        </SimpleButton>
      </View>
    );
  }

  // The error's message goes into the subject: "Timeout" would give "Problem signing up
  // (Timeout)".
  const contactSupport = () =>
    router.navigate(getContactRoute({ subject: `Problem signing up (${error.message})` }));
  return (
    <NiceError buttonLabel={t('contactSupport')} error={error} onButtonPress={contactSupport} sendReport />
  );
}

const styles = StyleSheet.create({
  known: { alignItems: 'center', gap: 15 },
  logIn: { width: 85 },
});
