import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

/** Before the phone has looked, and about networks of no usual kind, it says "unknown" and that there is none. */
const isOffline = ({ type, isConnected }: NetInfoState) => type !== 'unknown' && isConnected === false;

/** Tells each time that the phone has a network again. */
export function onNetworkReturn(listener: () => void): () => void {
  let wasOffline = false;
  return addEventListener((state) => {
    const isBack = wasOffline && !isOffline(state);
    wasOffline = isOffline(state);
    if (isBack) listener();
  });
}

/** Whether the phone has a network; one that leads nowhere counts too. */
export async function hasNetwork(): Promise<boolean> {
  return !isOffline(await fetch());
}
