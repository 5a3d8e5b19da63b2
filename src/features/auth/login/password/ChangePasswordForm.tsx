/*
 * Takes a new password for a mailed link, or shows InvalidLink in place of the form once the link
 * has proved bad. What is typed goes into a ref, submitting hands it to change from
 * usePasswordChange, and the req that comes back drives the error, the lock on the field and the
 * button.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { getApiUserErrorMessage, isUnanswered } from '@/core/api/ApiError';
import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { Input } from '@/ui/controls/Input';
import { Text } from '@/ui/theme/Text';

import { InvalidLink } from '../InvalidLink';
import { LoginErrorMessage } from '../LoginErrorMessage';
import { UnfinishedLoginError } from '../loginFailures';
import { LoginSubmitButton } from '../LoginSubmitButton';
import { type PasswordResetLink, usePasswordChange } from './usePasswordChange';

/** Lets the member choose a new password. */
export function ChangePasswordForm(link: PasswordResetLink) {
  const { req, isLinkBad, change } = usePasswordChange(link);
  const router = useRouter();
  // Typing changes this ref without a render, and submit reads the latest text from it.
  const passwordRef = useRef('');
  const submit = () => void change(passwordRef.current);

  // The service has taken the password by then, so the field stays locked, while the button can
  // still repeat what failed after it.
  const isChanged = req.error instanceof UnfinishedLoginError;
  // A failed change checks the link before its request ends, so isLinkBad can turn true while
  // loading; the form stays until then.
  if (isLinkBad && !req.loading) {
    return (
      <InvalidLink
        helpSubject="Help with invalid reset link"
        message={t('invalidPasswordResetLink')}
        onBack={link.isMember ? router.back : undefined}
        source="invalidResetLink"
        titleSize={24}
      />
    );
  }

  return (
    <View style={styles.form}>
      <Text accessibilityRole="header" center size={24} weight={600}>
        {t('chooseAPassword')}
      </Text>
      {req.error && !req.loading ? (
        <LoginErrorMessage error={getFailure(req.error, link.isMember)} showHelp />
      ) : null}
      <Input
        autoCapitalize="none"
        autoComplete="new-password"
        autoCorrect={false}
        autoFocus
        className={styles.field}
        editable={!req.loading && !isChanged}
        onChange={(text) => {
          passwordRef.current = text;
        }}
        onSubmitEditing={submit}
        placeholder={t('newPassword')}
        returnKeyType="go"
        secureTextEntry
        textContentType="newPassword"
      />
      <LoginSubmitButton loading={req.loading} onPress={submit}>
        {t('changePassword')}
      </LoginSubmitButton>
    </View>
  );
}

/**
 * The service's own reason comes first. Without one, a visitor's error is passed on and worded as
 * a failed login, whereas a member gets a finished text: a lost connection reads "Login failed"
 * for the one and "check your connection" for the other.
 */
function getFailure(error: Error, isMember: boolean): unknown {
  const reason = getApiUserErrorMessage(error);
  if (reason || !isMember) return reason ?? error;
  return t(isUnanswered(error) ? 'checkConnection' : 'somethingWentWrong'); // it was no login
}

const styles = StyleSheet.create({ form: { gap: 20 }, field: { borderRadius: 24 } });
