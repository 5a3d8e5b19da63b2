import { type GoogleAuthResult, preloadGoogle, useGoogleAuth } from '@/core/session/googleAuth';
import { isInInAppBrowserOrWebView } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { LoginButton } from '@/ui/controls/LoginButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { GoogleIcon } from '@/ui/icons/GoogleIcon';

import {
  type ProviderButtonProps,
  useProviderButtonLook,
  usePreload,
  useStateReports,
} from './providerButton';

interface GoogleAuthButtonProps extends ProviderButtonProps<GoogleAuthResult> {
  /** How a web page opens Google's login; the phone has its own. */
  readonly authUxMode?: 'popup' | 'redirect';
}

/** Logs in with a Google account of this phone. */
export function GoogleAuthButton({ onStateChange, style, label }: GoogleAuthButtonProps) {
  const { authReq, authenticationPrompt, googleSignInButton } = useGoogleAuth();
  const preparation = usePreload(preloadGoogle);
  const look = useProviderButtonLook(style);
  useStateReports(authReq, onStateChange);

  function press() {
    if (preparation.hasFailed())
      void showAlertDialog({ title: t('notAvailable'), message: t('googleLoginNotAvailable') });
    else void authenticationPrompt();
  }

  if (isInInAppBrowserOrWebView()) return googleSignInButton;
  return (
    <LoginButton {...look} icon={<GoogleIcon size={20} />} loading={authReq.loading} onPress={press}>
      {label ?? t('continueWithGoogle')}
    </LoginButton>
  );
}
