import { t } from '@/core/texts/translations';
import { LoginButton } from '@/ui/controls/LoginButton';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { useTheme } from '@/ui/theme/themes';

import { type ProviderButtonProps, useStateReports } from '../providers/providerButton';
import type { InstagramAuthResult } from './instagramLogin';
import { useInstagramAuth } from './useInstagramAuth';

interface InstagramAuthButtonProps extends ProviderButtonProps<InstagramAuthResult> {
  /** The page of the web app to which Instagram leads back. */
  readonly redirectPath: string;
}

/** Signs in with an Instagram account. */
export function InstagramAuthButton(props: InstagramAuthButtonProps) {
  const { style = 'outline', label, redirectPath, onStateChange } = props;
  const { colors } = useTheme();
  const { authReq, prompt, modalContent } = useInstagramAuth(redirectPath);
  useStateReports(authReq, onStateChange);

  return (
    <>
      <LoginButton
        icon={<InstagramIcon color={style === 'primary' ? colors.defaultButtonFg : colors.fg} size={24} />}
        loading={authReq.loading}
        onPress={prompt}
        style={style}
      >
        {label ?? t('continueWithInstagram')}
      </LoginButton>
      {modalContent}
    </>
  );
}
