import { addEventListener, fetch } from '@react-native-community/netinfo';

/** Tells each time that the phone has a network again. */
export function onNetworkReturn(listener: () => void): () => void {
  let wasOffline = false;
  return addEventListener(({ isConnected }) => {
    if (isConnected && wasOffline) listener();
    wasOffline = isConnected === false;
  });
}

/** Whether the phone has a network; one that leads nowhere counts too. */
export async function hasNetwork(): Promise<boolean> {
  return (await fetch()).isConnected !== false;
}
