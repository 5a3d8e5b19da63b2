import isDeepEqual from 'fast-deep-equal';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { signOutGoogleUser } from '@/core/session/googleAuth';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';

import type { OnProviderStateChange } from '../providers/providerButton';
import { type ConnectedApp, unlinkApp } from './connectedAppApi';

export interface AppConnectionEvents {
  readonly onConnected: (app: ConnectedApp) => Promise<void> | void;
  readonly onDisconnected?: (app: ConnectedApp) => Promise<void> | void;
  /** Takes care of a failure by itself, or throws what is to be shown. */
  readonly onConnectFailed?: (app: ConnectedApp, error: Error) => Promise<void> | void;
}

/** Connects a member's login with accounts elsewhere, and lets go of them: one request for all of them. */
export function useAppConnection(slug: string, events: AppConnectionEvents) {
  const { onConnected, onDisconnected, onConnectFailed } = events;
  const apiClient = useApiClient();
  const viewerSlug = getViewerProfile(useSession())?.slug;
  const [req, submit, { start, reset }] = useSubmitRequest();

  const disconnect = (app: ConnectedApp) =>
    submit(async () => {
      await unlinkApp(apiClient, { slug, app });
      // Our team lets go of members' accounts, not of the one on this phone.
      if (app === 'google' && slug === viewerSlug) await signOutGoogleUser();
      await onDisconnected?.(app);
    });

  const connect = (app: ConnectedApp, link: () => Promise<void>) =>
    submit(async () => {
      try {
        await link();
        if (app === 'instagram') reset(); // the other buttons don’t wait for what follows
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
        if (isCancelled(data)) reset();
        else void connect(app, () => link(data));
      } else if (current.loading) start();
      else if (error) void connect(app, () => Promise.reject(error));
      else reset();
    };
  }

  return { req, disconnect, follow };
}

const isCancelled = (data: unknown) => (data as { readonly type?: string }).type === 'cancel';
