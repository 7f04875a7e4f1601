import { useEffect, useState } from 'react';
import { subscribeConnectivity } from './connectivity';

/** False also while the device has not found out yet. */
export function useIsConnected(): boolean {
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => subscribeConnectivity((connected) => setIsConnected(connected === true)), []);
  return isConnected;
}
