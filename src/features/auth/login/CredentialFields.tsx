import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { Input } from '@/ui/controls/Input';
import { useLateFocus } from '@/ui/controls/useLateFocus';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CredentialFieldsProps {
  readonly initialEmail: string;
  /** With another one, the field starts afresh. */
  readonly emailKey: number;
  /** A new account: the phone offers to make up a password, not to fill one in. */
  readonly isNew?: boolean;
  readonly isLocked?: boolean;
  readonly onChangeEmail: (email: string) => void;
  readonly onChangePassword: (password: string) => void;
  /** The password field's return key. */
  readonly onSubmit: () => void;
}

/** The fields for an e-mail address and its password, as one block. */
export function CredentialFields(props: CredentialFieldsProps) {
  const { initialEmail, isNew = false, isLocked = false, onSubmit } = props;
  const { colors } = useTheme();
  const emailRef = useRef<TextInput>(null);
  const passwordRef = useRef<TextInput>(null);
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  useFirstFocus(initialEmail ? passwordRef : emailRef);

  return (
    <View style={[styles.block, { backgroundColor: colors.inputBg }]}>
      <Input
        autoComplete={isNew ? 'email' : 'username'}
        className={styles.field}
        defaultValue={initialEmail}
        editable={!isLocked}
        inputRef={emailRef}
        key={props.emailKey}
        onChange={props.onChangeEmail}
        onSubmitEditing={() => passwordRef.current?.focus()}
        placeholder={t('email')}
        returnKeyType="next"
        textContentType={isNew ? 'emailAddress' : 'username'}
        type="email"
      />
      <View style={[styles.divider, { backgroundColor: colors.veryMuted }]} />
      <View>
        <Input
          autoCapitalize="none"
          autoComplete={isNew ? 'new-password' : 'password'}
          autoCorrect={false}
          className={[styles.field, styles.beforeToggle]}
          editable={!isLocked}
          inputRef={passwordRef}
          onChange={props.onChangePassword}
          onSubmitEditing={onSubmit}
          placeholder={t('password')}
          returnKeyType="go"
          secureTextEntry={!isPasswordShown}
          textContentType={isNew ? 'newPassword' : 'password'}
        />
        <Pressable
          accessibilityRole="button"
          onPress={() => setIsPasswordShown(!isPasswordShown)}
          style={styles.toggle}
        >
          <Text color={colors.semiMuted} size={14} weight={500}>
            {t(isPasswordShown ? 'hide' : 'show')}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

/** On a phone the keyboard would cover half of the screen before the visitor has seen it. */
function useFirstFocus(fieldRef: { readonly current: TextInput | null }) {
  const { width } = useWindowDimensions();
  const [isWide] = useState(!isMobileWidth(width));
  useLateFocus(fieldRef, isWide);
}

const styles = StyleSheet.create({
  block: { borderRadius: 10, overflow: 'hidden' },
  field: { borderWidth: 0, borderRadius: 0 },
  beforeToggle: { paddingRight: 85 },
  divider: { height: StyleSheet.hairlineWidth },
  toggle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: 20, // as far from the edge as the words in the fields
  },
});
