import { subscribeConnectivity } from './connectivity';

/** A download also fails on a network that the device never gives up on. */
const PAUSE_MS = 30_000;

/** Calls back once, when a failed download is worth another try; returns the function that calls it off. */
export function atNextChance(tryAgain: () => void): () => void {
  let wasOffline = false;
  const take = (): void => {
    callOff();
    tryAgain();
  };
  const timer = setTimeout(take, PAUSE_MS);
  const unsubscribe = subscribeConnectivity((connected) => {
    if (connected === false) wasOffline = true;
    else if (connected && wasOffline) take();
  });
  const callOff = (): void => {
    clearTimeout(timer);
    unsubscribe();
  };
  return callOff;
}
