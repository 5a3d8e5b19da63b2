import isDeepEqual from 'fast-deep-equal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { type GoogleAuthResult, signOutGoogleUser } from '@/core/session/googleAuth';
import type { LoggedInSession } from '@/core/session/session';
import { config } from '@/core/settings/config';
import type { TextKey } from '@/core/texts/texts';
import { t } from '@/core/texts/translations';
import { AppleAuthButton } from '@/features/auth/providers/AppleAuthButton';
import { FacebookAuthButton } from '@/features/auth/providers/FacebookAuthButton';
import { GoogleAuthButton } from '@/features/auth/providers/GoogleAuthButton';
import type { OnProviderStateChange } from '@/features/auth/providers/providerButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { NiceError } from '@/ui/theme/NiceError';
import { useTheme } from '@/ui/theme/themes';

import {
  type ConnectedApp,
  linkApple,
  linkFacebook,
  linkGoogle,
  linkInstagram,
  unlinkApp,
} from './connectedAppApi';
import { InstagramAuthButton } from './InstagramAuthButton';

interface AppWords {
  readonly flag: `${ConnectedApp}Authorized`;
  readonly connected: TextKey;
  readonly disconnect: TextKey;
}

/** In the order in which they stand. */
const apps: Readonly<Record<ConnectedApp, AppWords>> = {
  instagram: {
    flag: 'instagramAuthorized',
    connected: 'instagramConnected',
    disconnect: 'disconnectInstagram',
  },
  google: { flag: 'googleAuthorized', connected: 'googleConnected', disconnect: 'disconnectGoogle' },
  apple: { flag: 'appleAuthorized', connected: 'appleConnected', disconnect: 'disconnectApple' },
  facebook: { flag: 'facebookAuthorized', connected: 'facebookConnected', disconnect: 'disconnectFacebook' },
};
const allApps = Object.keys(apps) as ConnectedApp[];

interface ConnectedAppButtonsProps {
  readonly session: LoggedInSession;
  readonly appTypes?: readonly ConnectedApp[];
  readonly primaryAppType?: ConnectedApp;
  readonly allowDisconnect?: boolean;
  /** Second profiles of the member, to be linked to the same accounts. */
  readonly profileSlugsToLink?: readonly string[];
  readonly onConnected: (app: ConnectedApp) => Promise<void> | void;
  readonly onDisconnected?: (app: ConnectedApp) => Promise<void> | void;
  /** Takes care of a failure by itself, or throws what is to be shown. */
  readonly onConnectFailed?: (app: ConnectedApp, error: Error) => Promise<void> | void;
}

/** Connects the member's login with accounts that they have elsewhere, and lets go of them. */
export function ConnectedAppButtons(props: ConnectedAppButtonsProps) {
  const { session, appTypes = allApps, primaryAppType, allowDisconnect = true, profileSlugsToLink } = props;
  const { onConnected, onDisconnected, onConnectFailed } = props;
  const { colors } = useTheme();
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<never>();
  const { slug } = session.profile;
  const profiles = { slug, profileSlugsToLink };

  async function run(action: () => Promise<void>) {
    actions.start();
    try {
      await action();
      actions.reset();
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  }

  const disconnect = (app: ConnectedApp) =>
    run(async () => {
      await unlinkApp(apiClient, { slug, app });
      if (app === 'google') await signOutGoogleUser();
      await onDisconnected?.(app);
    });

  const connect = (app: ConnectedApp, link: () => Promise<void>) =>
    run(async () => {
      try {
        await link();
        await onConnected(app);
      } catch (error) {
        if (!onConnectFailed) throw error;
        await onConnectFailed(app, normalizeError(error));
      }
    });

  /** Follows a provider's button, and links the account once the member has signed in there. */
  function follow<Result>(
    app: ConnectedApp,
    link: (result: Result) => Promise<void>,
  ): OnProviderStateChange<Result> {
    return (current, previous) => {
      const { data, error } = current;
      if (data !== null && !isDeepEqual(data, previous?.data)) {
        if (isCancelled(data)) actions.reset();
        else void connect(app, () => link(data));
      } else if (current.loading) actions.start();
      else if (error) void connect(app, () => Promise.reject(error));
      else actions.reset();
    };
  }

  function renderConnectButton(app: ConnectedApp): ReactNode {
    const style = app === primaryAppType ? 'primary' : 'outline';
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

  function renderButton(app: ConnectedApp): ReactNode {
    const { flag, connected, disconnect: disconnectLabel } = apps[app];
    if (!session.account[flag]) return renderConnectButton(app);
    return allowDisconnect ? (
      <SimpleButton onPress={() => void disconnect(app)} style="outline">
        {t(disconnectLabel)}
      </SimpleButton>
    ) : (
      <SimpleButton disabled style="outline">
        {t(connected)}
      </SimpleButton>
    );
  }

  return (
    <View style={styles.column}>
      {req.error && !req.loading ? (
        <View style={styles.error}>
          <NiceError colors={colors} error={req.error} />
        </View>
      ) : null}
      <View aria-busy={req.loading} style={[styles.buttons, req.loading && styles.busy]}>
        {allApps
          .filter((app) => appTypes.includes(app) && isSetUp(app))
          .map((app) => (
            <View key={app}>{renderButton(app)}</View>
          ))}
      </View>
    </View>
  );
}

/** Without a key of this deployment a provider lets nobody in. */
function isSetUp(app: ConnectedApp): boolean {
  if (app === 'instagram') return config.instagramAppId !== '';
  return app !== 'google' || config.googleWebClientId !== '';
}

const isCancelled = (data: unknown) => (data as { readonly type?: string }).type === 'cancel';

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 320 },
  error: { marginBottom: 20 },
  buttons: { gap: 10 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
});
