import type { RealtimeConnection, RealtimeOptions } from './realtime.types';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** The stand-in for the service speaks no web sockets: each channel is an event stream of its own. */
export function connect(_key: string, { authEndpoint }: RealtimeOptions): RealtimeConnection {
  const channels = new Map<string, () => void>();
  let tellOpen = (_isAgain: boolean) => {};

  return {
    subscribe(channel, event, listener) {
      channels.get(channel)?.();
      const onOpen = (isAgain: boolean) => tellOpen(isAgain);
      channels.set(channel, openChannel({ channel, event, listener, authEndpoint, onOpen }));
    },
    unsubscribe(channel) {
      channels.get(channel)?.();
      channels.delete(channel);
    },
    onError() {}, // a lost stream is opened again; there is nothing to report
    onOpen(listener) {
      tellOpen = listener;
    },
  };
}

interface ChannelOptions {
  readonly channel: string;
  readonly event: string;
  readonly listener: (message: unknown) => void;
  readonly authEndpoint: string;
  readonly onOpen: (isAgain: boolean) => void;
}

/** Keeps a channel open until the returned function closes it. */
function openChannel({ channel, event, listener, authEndpoint, onOpen }: ChannelOptions): () => void {
  let closed = false;
  let wasOpen = false;
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stream: EventSource | undefined;

  const retry = () => {
    stream?.close();
    if (closed) return;
    timer = setTimeout(open, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  };

  const open = async () => {
    try {
      if (!(await authorise(authEndpoint, channel)) || closed) return;
      stream = new EventSource(`${new URL(authEndpoint).origin}/realtime/${channel}`, {
        withCredentials: true,
      });
      stream.addEventListener('open', () => {
        pause = FIRST_PAUSE;
        onOpen(wasOpen);
        wasOpen = true;
      });
      stream.addEventListener('error', retry);
      stream.addEventListener(event, ({ data }) => listener(data));
    } catch {
      retry();
    }
  };

  void open();
  return () => {
    closed = true;
    clearTimeout(timer);
    stream?.close();
  };
}

/** The same request that the phone's client sends. False when this member may not listen. */
async function authorise(endpoint: string, channel: string): Promise<boolean> {
  const body = new URLSearchParams({ socket_id: '1.1', channel_name: channel });
  const response = await fetch(endpoint, { method: 'POST', credentials: 'include', body });
  return response.ok;
}
