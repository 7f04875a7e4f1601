/** A device that is busy, or a store that has to be started anew, keeps nobody waiting for longer, in ms. */
const PATIENCE_MS = 5000;

/**
 * For the calls to a store that may be slow: gives up waiting, not the work. While an answer is owed nobody waits for
 * that long a second time, and `onAnswer` tells when the silence is over.
 */
export function createPatience(onAnswer: () => void) {
  let isSilent = false;
  return <Result>(work: Promise<Result>): Promise<Result> =>
    new Promise((resolve, reject) => {
      const giveUp = (): void => {
        isSilent = true;
        reject(new Error('The store does not answer'));
      };
      const timer = setTimeout(giveUp, isSilent ? 0 : PATIENCE_MS);
      const hear = (): void => {
        clearTimeout(timer);
        if (!isSilent) return;
        isSilent = false;
        onAnswer();
      };
      work.then(resolve, reject).then(hear);
    });
}
