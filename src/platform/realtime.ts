import type Client from 'pusher-js/react-native';
import * as library from 'pusher-js/react-native';

import type { RealtimeConnection, RealtimeOptions } from './realtime.types';

/** Opens the app's one connection to the channels service, which finds its way back by itself when it breaks. */
export function connect(key: string, { cluster, authEndpoint }: RealtimeOptions): RealtimeConnection {
  // The library's types promise a default export; its code for phones has only this one.
  const { Pusher } = library as unknown as { Pusher: typeof Client };
  const client = new Pusher(key, {
    cluster,
    channelAuthorization: { transport: 'ajax', endpoint: authEndpoint },
  });
  let tellOpen = (_isAgain: boolean) => {};
  return {
    subscribe(name, event, listener) {
      let wasOpen = false;
      const channel = client.subscribe(name);
      channel.bind(event, listener);
      // A connection is there before the service has let the member into the channel.
      channel.bind('pusher:subscription_succeeded', () => {
        tellOpen(wasOpen);
        wasOpen = true;
      });
    },
    unsubscribe: (channel) => client.unsubscribe(channel),
    onError: (listener) => void client.connection.bind('error', listener),
    onOpen(listener) {
      tellOpen = listener;
    },
  };
}
