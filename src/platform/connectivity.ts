import NetInfo from '@react-native-community/netinfo';

/** true, false, or null while the device has not found out yet. */
type Connected = boolean | null;

/** Calls back at once with the present state and then on each change; returns the unsubscribe function. */
export function subscribeConnectivity(listener: (connected: Connected) => void): () => void {
  let known: Connected | undefined;
  // The device also tells of a new kind of network, or a new strength of the same one.
  return NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected === known) return;
    known = isConnected;
    listener(isConnected);
  });
}
