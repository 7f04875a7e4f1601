import { useEffect, useState } from 'react';
import { subscribeConnectivity } from '@/platform/connectivity';

/** The notice follows each change of the connection this much later, also one that has been undone by then. */
const PATIENCE_MS = 2000;

/** Whether the traveller should be told that the connection is gone. */
export function useNoInternetToastController() {
  const [visible, setVisible] = useState(false);

  useEffect(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const unsubscribe = subscribeConnectivity((connected) => {
      const timer = setTimeout(() => {
        timers.delete(timer);
        if (connected !== null) setVisible(!connected);
      }, PATIENCE_MS);
      timers.add(timer);
    });
    return () => {
      unsubscribe();
      for (const timer of timers) clearTimeout(timer);
    };
  }, []);

  return { visible, hide: () => setVisible(false) };
}
