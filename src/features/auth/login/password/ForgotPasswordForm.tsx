/*
 * Asks for an e-mail address and has a reset link sent to it, then gives way to a notice that the
 * mail is on its way. The address lives in a ref that starts with initialEmail and follows the
 * typing; submit reads it and runs the call through useSubmitRequest. The outcome comes back in
 * req: data swaps the form for the notice, an error is put into words by getFailureText.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { getApiUserErrorCode, isUnanswered } from '@/core/api/ApiError';
import { useAppContext } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { sendPasswordResetEmail } from '@/features/auth/authApi';
import type { Invite } from '@/features/network/invite';
import { Input } from '@/ui/controls/Input';
import { SlideIn } from '@/ui/theme/SlideIn';

import { LoginErrorMessage } from '../LoginErrorMessage';
import { LoginNotice } from '../LoginNotice';
import { LoginSubmitButton } from '../LoginSubmitButton';
import { MailSent } from '../MailSent';
import type { StartOrigin } from '../useStartParams';

interface ForgotPasswordFormProps extends StartOrigin {
  readonly initialEmail?: string | null;
  readonly invite: Invite | null;
}

/** Has a link for a new password sent to the member. */
export function ForgotPasswordForm({ initialEmail, invite, ...origin }: ForgotPasswordFormProps) {
  const { apiClient } = useAppContext();
  // Starts with the same address as the field's defaultValue, so a prefilled address can be sent
  // without any typing.
  const emailRef = useRef(initialEmail ?? '');
  const [req, send] = useSubmitRequest<true>();

  async function submit() {
    if (req.loading) return; // the keyboard's own key is never disabled
    // The origin is whatever props remain besides initialEmail and invite, so a field added to
    // StartOrigin is sent along too. Without an invite the token is null.
    const request = { ...origin, invite: invite?.token ?? null };
    await send(async () => {
      await sendPasswordResetEmail(apiClient, { ...request, email: emailRef.current });
      // This value becomes req.data, which is how the render below knows that the mail was sent.
      return true;
    });
  }

  if (req.data) {
    return (
      <MailSent helpSubject="Reset password help" message={t('checkYourEmailPasswordReset')} titleSize={24} />
    );
  }

  return (
    <View style={styles.form}>
      <LoginNotice message={t('enterEmailToResetPassword')} title={t('resetYourPassword')} titleSize={24} />
      {req.error && !req.loading ? (
        <SlideIn delay={16}>
          <LoginErrorMessage error={getFailureText(req.error)} showHelp />
        </SlideIn>
      ) : null}
      <View style={styles.field}>
        <Input
          autoComplete="email"
          defaultValue={initialEmail}
          editable={!req.loading}
          onChange={(text) => {
            emailRef.current = text;
          }}
          onSubmitEditing={() => void submit()}
          placeholder={t('email')}
          returnKeyType="go"
          type="email"
        />
        <LoginSubmitButton loading={req.loading} onPress={() => void submit()}>
          {t('continue')}
        </LoginSubmitButton>
      </View>
    </View>
  );
}

/**
 * The order matters: a network error has no code of the service, so without the first line it
 * would read as "No account found with that email". An answer with emailSuppressed says that the
 * mail can't be sent, and emailNotFound ends at the missing account.
 */
function getFailureText(error: Error): string {
  if (isUnanswered(error)) return t('checkConnection'); // nobody has looked for the account yet
  return t(getApiUserErrorCode(error) === 'emailSuppressed' ? 'unableToSendEmail' : 'noAccountWithEmail');
}

const styles = StyleSheet.create({ form: { gap: 25 }, field: { gap: 10 } });
