import { isRecord } from '@/core/errors';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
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
  const [req, submit, { reset }] = useSubmitRequest<AppleAuthResult>();
  const preparation = usePreload(preloadAppleSignIn);
  const look = useProviderButtonLook(style);
  useStateReports(req, onStateChange);

  function press() {
    const sayNo = (message: TextKey) =>
      void showAlertDialog({ title: t('notAvailable'), message: t(message) });
    if (isAndroidWeb()) sayNo('signInWithAppleNotAvailableAndroid');
    else if (preparation.hasFailed()) sayNo('signInWithAppleNotAvailable');
    else {
      reset();
      void submit(() => signInWithApple().catch(readFailure));
    }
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
function readFailure(failure: unknown): null {
  if (failure instanceof Error) throw failure;
  const text =
    isRecord(failure) && typeof failure.error === 'string'
      ? failure.error
      : `Unknown Apple auth error: ${String(failure)}`;
  if (text !== 'popup_closed_by_user') throw new Error(text);
  return null;
}
