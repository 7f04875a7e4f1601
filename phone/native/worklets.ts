import type { Replacement } from './bundle';
import { replaceIn } from './bundle';
import type { Callback, Session } from './session';

interface Held {
  value?: unknown;
}

const ON_ONE_THREAD: Replacement[] = [
  [/SHOULD_BE_USE_WEB = IS_JEST \|\| IS_WEB \|\| IS_WINDOWS/, 'SHOULD_BE_USE_WEB = true'],
  [/(function scheduleOnUI\(worklet, \.\.\.args\) \{)/, '$1 setTimeout(() => worklet(...args), 0); return;'],
  [
    /scrollTo = scrollToDefault;/,
    'scrollTo = (list, x, y) => list.current?.scrollTo({ x, y, animated: false });',
  ],
  // Otherwise the phone lays out each step of each movement.
  [/(function isReducedMotionEnabledInSystem\(\) \{)/, '$1 return true;'],
  // Some events are heard by the second thread alone.
  [
    /currentHandler\.workletEventHandler\.registerForEvents\(/,
    'hearEvents(currentHandler.workletEventHandler, ',
  ],
  [
    /currentHandler\.workletEventHandler\.unregisterFromEvents\(/,
    'ignoreEvents(currentHandler.workletEventHandler, ',
  ],
  // Two threads never share an object; what one of them changes must not change where it began.
  [
    /(function makeMutableWeb\(initial\) \{\s+(?:let|var) value = )initial;/,
    '$1initial?.constructor === Object ? JSON.parse(JSON.stringify(initial)) : initial;',
  ],
];

/** On a phone Reanimated moves things on a thread of its own. Here it works as it does in a browser. */
export const onOneThread = (code: string): string => replaceIn(code, ON_ONE_THREAD);

/** What the second thread would be told is kept, and given back to whoever asks. */
export function workletsOf({ report }: Session): object {
  const hold = (value: unknown): Held => ({ value });
  const answers: Record<string, Callback> = {
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag: () => undefined,
    registerCustomSerializable: () => undefined,
    synchronizableGetDirty: (held?: Held) => held?.value,
    synchronizableGetBlocking: (held?: Held) => held?.value,
    synchronizableSetBlocking(held: Held, next?: Held) {
      held.value = next?.value;
    },
    runOnUISync: () => undefined,
    scheduleOnUI: () => undefined,
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
    reportFatalErrorOnJS: (message: string) => report('worklet', message),
  };
  return new Proxy(answers, {
    get: (own, name) => own[String(name)] ?? (/^create/.test(String(name)) ? hold : undefined),
  });
}
