import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RequestState } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { LoginErrorMessage } from '@/features/auth/login/LoginErrorMessage';
import { IconButton } from '@/ui/controls/IconButton';
import { LoginButton } from '@/ui/controls/LoginButton';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { AccountNotFoundModal } from './AccountNotFoundModal';
import { FacebookAuthButton } from './FacebookAuthButton';
import { GoogleAuthButton } from './GoogleAuthButton';
import { useProviderButtonLook } from './providerButton';
import { type ThirdPartyLogin, useThirdPartyLogin } from './useThirdPartyLogin';

interface ThirdPartyLoginButtonsProps extends ThirdPartyLogin {
  /** Whether a login is under way, and how the last one failed. Its owner blocks the panel meanwhile. */
  readonly req: RequestState<unknown>;
  readonly showGoogle?: boolean;
  readonly showFacebook?: boolean;
  /** Android offers no sign-in of Apple's. */
  readonly showApple?: boolean;
  /** Keeps Facebook folded away below the others. */
  readonly collapseFacebook?: boolean;
  readonly showHelpOnError?: boolean;
  readonly onContinueEmail?: () => void;
  readonly onToggleIntent?: () => void;
}

/** Ways in through accounts that the visitor has elsewhere. */
export function ThirdPartyLoginButtons(props: ThirdPartyLoginButtonsProps) {
  const { req, showGoogle = true, showFacebook = true, collapseFacebook = false, onContinueEmail } = props;
  const { colors } = useTheme();
  const emailLook = useProviderButtonLook();
  const [isExpanded, setIsExpanded] = useState(false);
  const login = useThirdPartyLogin(props);
  const facebookButton = <FacebookAuthButton onStateChange={login.onFacebookAuthStateChange} />;

  return (
    <View style={styles.buttons}>
      {req.error && !req.loading ? (
        <SlideIn delay={16} style={styles.error}>
          <LoginErrorMessage error={req.error} showHelp={props.showHelpOnError} />
        </SlideIn>
      ) : null}
      {showGoogle ? <GoogleAuthButton onStateChange={login.onGoogleAuthStateChange} /> : null}
      {showFacebook && !collapseFacebook ? facebookButton : null}
      {onContinueEmail ? (
        <LoginButton
          {...emailLook}
          icon={<EmailIcon color={emailLook.color ?? colors.fg} size={22} />}
          onPress={onContinueEmail}
        >
          {t('useEmail')}
        </LoginButton>
      ) : null}
      {showFacebook && collapseFacebook && isExpanded ? facebookButton : null}
      {showFacebook && collapseFacebook && !isExpanded ? (
        <IconButton
          box={32}
          color={colors.muted}
          icon={ChevronDownIcon}
          label={t('showMoreOptions')}
          onPress={() => setIsExpanded(true)}
          size={18}
          style={styles.expand}
        />
      ) : null}
      {login.unknownProvider ? (
        <AccountNotFoundModal
          method={login.unknownProvider}
          onClose={login.forgetUnknownProvider}
          onToggleIntent={props.onToggleIntent}
          source={props.source}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  error: { paddingBottom: 10 },
  expand: { alignSelf: 'center' },
});
