import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppContext } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useFingerprintContext } from '@/core/session/FingerprintContext';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { loginWithTokenAndUpdatePassword, verifyPasswordResetToken } from '@/features/auth/authApi';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import { Input } from '@/ui/controls/Input';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { InvalidLink } from '../InvalidLink';
import { LoginErrorMessage } from '../LoginErrorMessage';
import { UnfinishedLoginError } from '../loginFailures';
import { LoginSubmitButton } from '../LoginSubmitButton';
import { useLoginAttempt } from '../useLoginAttempt';
import { getSessionInvite } from '../useSignupContext';

interface ChangePasswordFormProps {
  /** From the link that was mailed to the member. It works once. */
  readonly token: string;
  readonly source: string;
  readonly target: string;
  readonly inviteRecipientProfileId: number | null;
}

/** Lets the member choose a new password, and logs them in with it. */
export function ChangePasswordForm(props: ChangePasswordFormProps) {
  const { token, source, target, inviteRecipientProfileId } = props;
  const { apiClient } = useAppContext();
  const { colors } = useTheme();
  const { getFingerprintData } = useFingerprintContext();
  const invite = getSessionInvite(useSession());
  const completeLogin = useLoginComplete();
  const passwordRef = useRef('');
  const isChangingRef = useRef(false);
  const [req, reqActions] = useRequestReducer<never>();
  const attempt = useLoginAttempt({ onComplete: completeLogin, onReturn: reqActions.reset });

  useEffect(() => {
    let isCurrent = true;
    verifyPasswordResetToken(apiClient, token).catch((error: unknown) => {
      // A change spends the token: a check that comes late would find it invalid.
      if (isCurrent && !isChangingRef.current) reqActions.fail(normalizeError(error));
    });
    return () => {
      isCurrent = false;
    };
  }, [apiClient, reqActions, token]);

  async function submit() {
    if (req.loading) return; // the keyboard's own key is never disabled
    isChangingRef.current = true;
    reqActions.start();
    try {
      await attempt(token, async () => {
        const fingerprintData = await getFingerprintData();
        const password = passwordRef.current;
        await loginWithTokenAndUpdatePassword(apiClient, { token, password, fingerprintData });
        return {
          type: 'login',
          method: 'password-reset',
          source: source || 'passwordReset',
          target,
          conversionBeforeEventType: 'viewedStartPage',
          inviteClaimed: invite?.token ?? false,
          inviteRecipientProfileId,
          viaWelcomeBack: false,
        };
      });
    } catch (error) {
      reqActions.fail(normalizeError(error));
    }
  }

  const isChanged = req.error instanceof UnfinishedLoginError;
  if (req.error && !isChanged && !req.loading) {
    return (
      <InvalidLink
        helpSubject="Help with invalid reset link"
        message={t('invalidPasswordResetLink')}
        source="invalidResetLink"
        titleSize={24}
      />
    );
  }

  return (
    <View style={styles.form}>
      <Text accessibilityRole="header" center color={colors.fg} size={24} weight={600}>
        {t('chooseAPassword')}
      </Text>
      {isChanged && !req.loading ? <LoginErrorMessage error={req.error} showHelp /> : null}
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
        onSubmitEditing={() => void submit()}
        placeholder={t('newPassword')}
        returnKeyType="go"
        secureTextEntry
        textContentType="newPassword"
      />
      <LoginSubmitButton loading={req.loading} onPress={() => void submit()}>
        {t('changePassword')}
      </LoginSubmitButton>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 }, field: { borderRadius: 24 } });
