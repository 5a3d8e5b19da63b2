import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { LoginButton } from '@/ui/controls/LoginButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CredentialFields } from '../CredentialFields';
import { LoginSubmitButton } from '../LoginSubmitButton';
import { StartIntentToggle } from '../StartIntentToggle';
import { useCredentials } from '../useCredentials';
import type { StartOrigin } from '../useStartParams';
import type { Credentials, SubmitType } from './useEmailLogin';

interface PasswordLoginFormProps extends StartOrigin {
  readonly initialEmail: string;
  /** Which button is at work. */
  readonly loading: SubmitType | null;
  readonly onChangeEmail: (email: string) => void;
  readonly onSignup?: (email: string) => void;
  readonly onSubmit: (credentials: Credentials) => void;
}

export function PasswordLoginForm(props: PasswordLoginFormProps) {
  const { source, target, inviteRecipientProfileId, loading, onSignup, onSubmit } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const credentials = useCredentials(props.initialEmail, props.onChangeEmail);

  async function submit(type: SubmitType) {
    if (loading) return; // the keyboard's own key is never disabled
    try {
      await credentials.checkEmail();
    } catch {
      console.log('Error checking for email typo');
    }
    onSubmit({ type, ...credentials.read() });
  }

  const openPasswordReset = () =>
    router.navigate({
      routeName: 'reset-password',
      params: { email: credentials.read().email, source, target, inviteRecipientProfileId },
    });

  return (
    <View>
      <CredentialFields {...credentials.fieldProps} onSubmit={() => void submit('password')} />
      <Pressable accessibilityRole="link" onPress={openPasswordReset} style={styles.forgot}>
        <Text color={colors.semiMuted} size={14} weight={500}>
          {t('forgotYourPassword')}
        </Text>
      </Pressable>
      <View style={styles.buttons}>
        <LoginSubmitButton
          disabled={loading !== null}
          loading={loading === 'password'}
          onPress={() => void submit('password')}
        >
          {t('logIn')}
        </LoginSubmitButton>
        <LoginButton
          disabled={loading !== null}
          loading={loading === 'passwordless'}
          onPress={() => void submit('passwordless')}
          style="outline"
        >
          {t('logInWithoutPassword')}
        </LoginButton>
      </View>
      {onSignup ? (
        <View style={styles.toggle}>
          <StartIntentToggle intent="login" onToggle={() => onSignup(credentials.read().email)} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'flex-start', paddingVertical: 13 },
  buttons: { gap: 10 },
  toggle: { marginTop: 30 },
});
