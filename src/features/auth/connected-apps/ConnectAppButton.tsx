import { useApiClient } from '@/core/AppContext';
import type { GoogleAuthResult } from '@/core/session/googleAuth';
import { t } from '@/core/texts/translations';

import { AppleAuthButton } from '../providers/AppleAuthButton';
import { FacebookAuthButton } from '../providers/FacebookAuthButton';
import { GoogleAuthButton } from '../providers/GoogleAuthButton';
import {
  type ConnectedApp,
  linkApple,
  linkFacebook,
  linkGoogle,
  linkInstagram,
  type LinkedProfiles,
} from './connectedAppApi';
import { InstagramAuthButton } from './InstagramAuthButton';
import type { useAppConnection } from './useAppConnection';

interface ConnectAppButtonProps {
  readonly app: ConnectedApp;
  readonly profiles: LinkedProfiles;
  readonly isPrimary: boolean;
  readonly follow: ReturnType<typeof useAppConnection>['follow'];
}

/** Lets the member sign in with the app's own provider, and links the account that they show there. */
export function ConnectAppButton({ app, profiles, isPrimary, follow }: ConnectAppButtonProps) {
  const apiClient = useApiClient();
  const style = isPrimary ? 'primary' : 'outline';
  switch (app) {
    case 'instagram':
      return (
        <InstagramAuthButton
          label={t('connectInstagram')}
          onStateChange={follow(app, (result) => linkInstagram(apiClient, profiles, result))}
          redirectPath="/settings/account"
          style={style}
        />
      );
    case 'google':
      return (
        <GoogleAuthButton
          label={t('connectWithGoogle')}
          onStateChange={follow<GoogleAuthResult>(app, async (result) => {
            if (result.type === 'success') await linkGoogle(apiClient, profiles, result);
          })}
          style={style}
        />
      );
    case 'apple':
      return (
        <AppleAuthButton
          label={t('connectApple')}
          onStateChange={follow(app, (result) => linkApple(apiClient, profiles, result))}
          style={style}
        />
      );
    case 'facebook':
      return (
        <FacebookAuthButton
          label={t('connectFacebook')}
          onStateChange={follow(app, (result) => linkFacebook(apiClient, profiles, result))}
          style={style}
        />
      );
  }
}
