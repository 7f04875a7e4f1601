import NetInfo from '@react-native-community/netinfo';

/** true, false, or null while the device has not found out yet. */
type Connected = boolean | null;

/** Calls back at once with the present state and then on each change; returns the unsubscribe function. */
export const subscribeConnectivity = (listener: (connected: Connected) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(state.isConnected));
