import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getViewerProfile, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import type { TextKey } from '@/core/texts/texts';
import { t } from '@/core/texts/translations';
import { isRep } from '@/domain/profile/permissions';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { AppleIcon } from '@/ui/icons/AppleIcon';
import { FacebookIcon } from '@/ui/icons/FacebookIcon';
import { GoogleIcon } from '@/ui/icons/GoogleIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ConnectAppButton } from './ConnectAppButton';
import type { ConnectedApp } from './connectedAppApi';
import { type AppConnectionEvents, useAppConnection } from './useAppConnection';

interface AppLook {
  readonly icon: ComponentType<IconProps>;
  readonly flag: `${ConnectedApp}Authorized`;
  readonly connected: TextKey;
  readonly disconnect: TextKey;
}

/** In the order in which they stand. */
const apps: Readonly<Record<ConnectedApp, AppLook>> = {
  instagram: {
    icon: InstagramIcon,
    flag: 'instagramAuthorized',
    connected: 'instagramConnected',
    disconnect: 'disconnectInstagram',
  },
  google: {
    icon: GoogleIcon,
    flag: 'googleAuthorized',
    connected: 'googleConnected',
    disconnect: 'disconnectGoogle',
  },
  apple: {
    icon: AppleIcon,
    flag: 'appleAuthorized',
    connected: 'appleConnected',
    disconnect: 'disconnectApple',
  },
  facebook: {
    icon: FacebookIcon,
    flag: 'facebookAuthorized',
    connected: 'facebookConnected',
    disconnect: 'disconnectFacebook',
  },
};
const ICON_SIZE = 22;
const allApps = Object.keys(apps) as ConnectedApp[];

interface ConnectedAppButtonsProps extends AppConnectionEvents {
  readonly session: LoggedInSession;
  readonly appTypes?: readonly ConnectedApp[];
  readonly primaryAppType?: ConnectedApp;
  readonly allowDisconnect?: boolean;
  /** Second profiles of the member, to be linked to the same accounts. */
  readonly profileSlugsToLink?: readonly string[];
}

/** Connects the member's login with accounts that they have elsewhere, and lets go of them. */
export function ConnectedAppButtons(props: ConnectedAppButtonsProps) {
  const { session, appTypes = allApps, primaryAppType, allowDisconnect = true, profileSlugsToLink } = props;
  const { id, slug } = session.profile;
  const { colors } = useTheme();
  const viewer = useSession();
  const { req, disconnect, follow } = useAppConnection(slug, props);
  // Our team would sign in as themselves, and open the member's profile with that from then on.
  const canConnect = id === getViewerProfile(viewer)?.id || isRep(viewer, session.profile);
  const offered = allApps.filter(
    (app) => appTypes.includes(app) && isSetUp(app) && (canConnect || session.account[apps[app].flag]),
  );

  function renderButton(app: ConnectedApp): ReactNode {
    const { icon: Icon, flag, connected, disconnect: disconnectLabel } = apps[app];
    if (!session.account[flag]) {
      return (
        <ConnectAppButton
          app={app}
          follow={follow}
          isPrimary={app === primaryAppType}
          profiles={{ slug, profileSlugsToLink }}
        />
      );
    }
    return (
      <SimpleButton
        disabled={!allowDisconnect}
        extraContent={
          <ButtonIcon>
            <Icon color={colors.fg} size={ICON_SIZE} />
          </ButtonIcon>
        }
        onPress={() => void disconnect(app)}
        style="outline"
      >
        {t(allowDisconnect ? disconnectLabel : connected)}
      </SimpleButton>
    );
  }

  return (
    <View style={styles.column}>
      {req.error && !req.loading ? (
        <View style={styles.error}>
          <NiceError error={req.error} />
        </View>
      ) : null}
      <View aria-busy={req.loading} style={[styles.buttons, req.loading && styles.busy]}>
        {offered.map((app) => (
          <View key={app}>{renderButton(app)}</View>
        ))}
        {offered.length === 0 && !canConnect ? <Text color={colors.semiMuted}>{t('none')}</Text> : null}
      </View>
    </View>
  );
}

/** Without a key of this deployment a provider lets nobody in. */
function isSetUp(app: ConnectedApp): boolean {
  if (app === 'instagram') return config.instagramAppId !== '';
  return app !== 'google' || config.googleWebClientId !== '';
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 320 },
  error: { marginBottom: 20 },
  buttons: { gap: 10 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
});
