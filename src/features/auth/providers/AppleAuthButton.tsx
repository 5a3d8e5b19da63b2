import { isRecord } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { isAndroidWeb } from '@/core/settings/thisPlatform';
import type { TextKey } from '@/core/texts/texts';
import { t } from '@/core/texts/translations';
import { LoginButton } from '@/ui/controls/LoginButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { AppleIcon } from '@/ui/icons/AppleIcon';
import { useTheme } from '@/ui/theme/themes';

import { type AppleAuthResult, preloadAppleSignIn, signInWithApple } from './appleSignIn';
import {
  type ProviderButtonProps,
  useProviderButtonLook,
  usePreload,
  useStateReports,
} from './providerButton';

/** Logs in with an Apple account. */
export function AppleAuthButton({ onStateChange, style, label }: ProviderButtonProps<AppleAuthResult>) {
  const { colors } = useTheme();
  const [req, actions] = useRequestReducer<AppleAuthResult>();
  const preparation = usePreload(preloadAppleSignIn);
  const look = useProviderButtonLook(style);
  useStateReports(req, onStateChange);

  async function logIn() {
    actions.reset();
    actions.start();
    try {
      actions.success(await signInWithApple());
    } catch (failure) {
      const error = toError(failure);
      if (error) actions.fail(error);
      else actions.reset();
    }
  }

  function press() {
    const sayNo = (message: TextKey) =>
      void showAlertDialog({ title: t('notAvailable'), message: t(message) });
    if (isAndroidWeb()) sayNo('signInWithAppleNotAvailableAndroid');
    else if (preparation.hasFailed()) sayNo('signInWithAppleNotAvailable');
    else void logIn();
  }

  return (
    <LoginButton
      {...look}
      disabled={req.loading}
      icon={<AppleIcon color={look.color ?? colors.fg} size={24} />}
      loading={req.loading}
      onPress={press}
    >
      {label ?? t('continueWithApple')}
    </LoginButton>
  );
}

/** Apple's sign-in names its failures in a record of its own; nothing failed when the member closed it. */
function toError(failure: unknown): Error | null {
  if (failure instanceof Error) return failure;
  const text =
    isRecord(failure) && typeof failure.error === 'string'
      ? failure.error
      : `Unknown Apple auth error: ${String(failure)}`;
  return text === 'popup_closed_by_user' ? null : new Error(text);
}
