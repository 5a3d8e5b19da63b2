import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Input } from '@/ui/controls/Input';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useTheme } from '@/ui/theme/themes';

interface InviteEmailFieldProps {
  readonly email: string;
  readonly onChange: (email: string) => void;
  readonly onFocusChange: (isFocused: boolean) => void;
  readonly onSend: (email: string) => void;
}

/** An address to send the invite to, and the button that does it. */
export function InviteEmailField({ email, onChange, onFocusChange, onSend }: InviteEmailFieldProps) {
  const { colors } = useTheme();
  const send = () => onSend(email.trim());
  return (
    <View>
      <Input
        accessibilityLabel={t('email')}
        autoComplete="off"
        className={styles.input}
        defaultValue={email}
        onBlur={() => onFocusChange(false)}
        onChange={onChange}
        onFocus={() => onFocusChange(true)}
        onSubmitEditing={send}
        placeholder="name@example.com"
        returnKeyType="send"
        type="email"
      />
      <View style={styles.button}>
        <SimpleButton
          bg={email ? undefined : colors.panel2}
          color={email ? undefined : colors.semiMuted}
          height={36}
          onPress={send}
          style={email ? 'primary' : 'filled'}
          textSize={14}
        >
          {t('send')}
        </SimpleButton>
      </View>
    </View>
  );
}

const BUTTON_WIDTH = 76;

const styles = StyleSheet.create({
  input: { paddingRight: BUTTON_WIDTH + 15 },
  button: {
    position: 'absolute',
    right: 6,
    top: 0,
    bottom: 0,
    width: BUTTON_WIDTH,
    justifyContent: 'center',
  },
});
