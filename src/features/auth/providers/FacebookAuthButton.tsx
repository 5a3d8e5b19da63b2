import type { RequestState } from '@/core/requests/useRequestReducer';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { isInInAppBrowserOrWebView } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { LoginButton } from '@/ui/controls/LoginButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { FacebookIcon } from '@/ui/icons/FacebookIcon';

import { type FacebookAuthResult, initFacebook, loginWithFacebook, preloadFacebook } from './facebookLogin';
import {
  type ProviderButtonProps,
  useProviderButtonLook,
  usePreload,
  useStateReports,
} from './providerButton';

type FacebookAuthButtonProps = ProviderButtonProps<FacebookAuthResult>;

/** Logs in with a Facebook account. */
export const FacebookAuthButton = isInInAppBrowserOrWebView()
  ? FacebookAuthRedirectButton
  : FacebookAuthPopUpButton;

function FacebookAuthPopUpButton(props: FacebookAuthButtonProps) {
  const [req, submit, { reset }] = useSubmitRequest<FacebookAuthResult>();
  const preparation = usePreload(preloadFacebook);

  function press() {
    if (preparation.hasFailed())
      void showAlertDialog({ title: t('notAvailable'), message: t('facebookLoginNotAvailable') });
    else {
      reset();
      void submit(askFacebook);
    }
  }

  return <FacebookButton {...props} onPress={press} req={req} />;
}

/** Null for a member who thought better of it. */
async function askFacebook(): Promise<FacebookAuthResult | null> {
  await initFacebook();
  const result = await loginWithFacebook();
  if (result?.type === 'cancel') return null;
  if (typeof result?.token !== 'string') throw new Error('Invalid login result');
  return { token: result.token, isFake: result.isFake };
}

/** Within another app's browser, Facebook would have to take over the page; nothing does that yet. */
function FacebookAuthRedirectButton(props: FacebookAuthButtonProps) {
  const { req, prompt } = useFacebookOAuthLogin();
  return <FacebookButton {...props} onPress={prompt} req={req} />;
}

export function useFacebookOAuthLogin() {
  const [req] = useSubmitRequest<FacebookAuthResult>();
  return { req, prompt: () => {} };
}

interface FacebookButtonProps extends FacebookAuthButtonProps {
  readonly req: RequestState<FacebookAuthResult>;
  readonly onPress: () => void;
}

function FacebookButton({ req, onPress, onStateChange, style, label }: FacebookButtonProps) {
  const look = useProviderButtonLook(style);
  useStateReports(req, onStateChange);
  return (
    <LoginButton
      {...look}
      disabled={req.loading}
      icon={<FacebookIcon color="#227AEE" size={24} />}
      loading={req.loading}
      onPress={onPress}
    >
      {label ?? t('continueWithFacebook')}
    </LoginButton>
  );
}
