/** The `setTimeout` that Jest's fake clock does not hold up. */
export const realTimeout = globalThis.setTimeout;

/** Shorter ones have run out before Jest would wait for them, and some are turns of a queue that outlives a test. */
const LONG_MS = 1000;

const long = new Set<ReturnType<typeof setTimeout>>();

globalThis.setTimeout = new Proxy(realTimeout, {
  apply: (target, self, args) => {
    const timer = Reflect.apply(target, self, args);
    if (args[1] >= LONG_MS) long.add(timer);
    return timer;
  },
});

/** What a test has left waiting, such as the end of a toast, neither strikes in the next one nor keeps Jest running. */
export function clearLongTimers(): void {
  for (const timer of long) clearTimeout(timer);
  long.clear();
}
