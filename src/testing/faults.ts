import { createBackend } from '@backend/backend';
import type { FaultCase, FaultName } from '@backend/faults';
import { FAULTS, FAULTS_OF_A_WRITE, WITHOUT_TIMES } from '@backend/faults';
import type { send } from '@/platform/transport';
import { installTransport } from '@/platform/transport';
import { backend, lineIsCut, reachBackend } from './backend';
import { settle } from './lifecycle';

interface Road {
  /** As the back end's log names it. */
  service: string;
  /** Adds the faults after which the work is done: "handled, then dropped" and its kin. */
  writes?: boolean;
  /** The service says yes by its status alone (`aSuccess`): an answer that merely lacks its fields is no fault. */
  onlyStatusCounts?: boolean;
  /** No answer at all is a yes as well (`aPlainYes`). */
  takesSilence?: boolean;
  /** The answer is about flights, and is none without their times. */
  hasTimes?: boolean;
}

interface Trial {
  fault: FaultName;
  /** Whether the service does its work although the app gets no true answer. */
  isHandled: boolean;
  /** The answer is none, but its status is that of a success: of a payment, nobody knows how it ended. */
  isAnswered: boolean;
  /** From now on every call of the service meets the fault. */
  strike: () => void;
  /** The service answers again. */
  mend: () => void;
}

/**
 * One test for each way in which a service can fail. The road gets ready, calls `strike`, does what the traveller does
 * and says what must hold. A road whose calls never met the fault fails.
 */
export function underEachFault(title: string, road: Road, run: (trial: Trial) => Promise<void>): void {
  const cases: (FaultCase & { name: FaultName })[] = [
    ...(road.writes ? FAULTS_OF_A_WRITE : FAULTS),
    ...(road.hasTimes ? [WITHOUT_TIMES] : []),
  ];
  const faults = cases.filter(
    ({ hasGoodStatus, name }) =>
      !(road.onlyStatusCounts && hasGoodStatus) && !(road.takesSilence && name === 'empty 200'),
  );
  test.each(faults.map((each) => [each.name, each] as const))(`${title}: %s`, (_name, each) =>
    underFault(each, road.service, run),
  );
}

/** One row of that table. */
export async function underFault(
  each: FaultCase & { name: FaultName },
  service: string,
  run: (trial: Trial) => Promise<void>,
): Promise<void> {
  if (!backend.services.includes(service))
    throw new Error(`There is no service "${service}", only: ${backend.services.join(', ')}`);
  const seen = { struck: 0, withoutLimit: 0 };
  let undo: (() => void) | undefined;
  const mend = (): void => {
    undo?.();
    undo = undefined;
  };
  const strike = (): void => {
    undo ??= intercept(each, service, seen);
  };
  try {
    const { isAnswered = false, isHandled = false, name: fault } = each;
    await run({ fault, isAnswered, isHandled, strike, mend });
  } finally {
    mend();
  }
  if (seen.struck === 0) throw new Error(`No call of "${service}" met the fault "${each.name}"`);
  if (seen.withoutLimit > 0) throw new Error(`A call of "${service}" has no time limit`);
}

/**
 * Keeps the answers of a service from the app, so that a test decides what happens meanwhile. What it returns hands
 * them over, and waits until the app has dealt with them.
 */
export function holdAnswers(service: string): () => Promise<void> {
  let release = (): void => undefined;
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const restore = installTransport(async (address, init) => {
    const answer = await reachBackend(address, init);
    if (await isCallOf(service, address, init)) await Promise.race([released, lineIsCut()]);
    return answer;
  });
  return async () => {
    restore();
    release();
    await settle();
  };
}

/** The back end knows which service an address belongs to; one that is thrown away is asked, so that nothing happens. */
async function isCallOf(service: string, address: string, init: RequestInit): Promise<boolean> {
  const probe = createBackend();
  await probe.fetch(new Request(address, { ...init, signal: null })).catch(() => undefined);
  return probe.calls(service).length > 0;
}

/** The timer that was set last. A call sets its time limit just before it is sent, so a test can let it run out. */
function watchTimers() {
  const original = globalThis.setTimeout;
  let last: (() => void) | undefined;
  const watching = new Proxy(original, {
    apply: (target, self, args) => {
      last = args[0];
      return Reflect.apply(target, self, args);
    },
  });
  globalThis.setTimeout = watching;
  return {
    last: () => last,
    stop: (): void => {
      if (globalThis.setTimeout === watching) globalThis.setTimeout = original;
    },
  };
}

function intercept(each: FaultCase, service: string, seen: { struck: number; withoutLimit: number }) {
  const timers = watchTimers();

  const sendFaulty: typeof send = async (address, init) => {
    const runOut = timers.last();
    if (!(await isCallOf(service, address, init))) return reachBackend(address, init);
    seen.struck += 1;
    if (each.readsAnswer) {
      const answer = await reachBackend(address, init);
      const { status, body } = each.fault(await answer.json().catch(() => ''));
      return new Response(String(body), { status, headers: answer.headers });
    }
    const { delay, ...fault } = each.fault();
    backend.next(service, fault);
    if (!delay) return reachBackend(address, init);

    await reachBackend(address, init).catch(() => undefined);
    runOut?.();
    if (!init.signal?.aborted) seen.withoutLimit += 1;
    throw init.signal?.reason;
  };

  const restore = installTransport(sendFaulty);
  return (): void => {
    restore();
    timers.stop();
  };
}
