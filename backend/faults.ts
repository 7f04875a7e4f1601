import type { Fault } from './backend';

export interface FaultCase {
  name: string;
  /** What to ask the back end for. Only `readsAnswer` needs to be told what the service would have said. */
  fault: (trueAnswer?: unknown) => Fault;
  readsAnswer?: boolean;
  /** The service does its work all the same. */
  isHandled?: boolean;
  /** To a service of whose answer only the status counts, this is a yes. */
  hasGoodStatus?: boolean;
  /** The status is that of a success: where money went out, nobody may call it a failure by this. */
  isAnswered?: boolean;
}

/** The same keys and lists with a value of another kind at every end, such that none can be taken for what was meant. */
function ofWrongKinds(value: unknown): unknown {
  if (Array.isArray(value)) return value.length > 0 ? value.map(ofWrongKinds) : 'none';
  if (typeof value === 'string') return { text: 7 };
  if (typeof value !== 'object' || value === null) return ['seven'];
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, ofWrongKinds(field)]));
}

/** The same answer without its lists and records, or without all that it has. */
function withoutParts(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutParts);
  const fields = Object.entries(value ?? {});
  const plain = fields.filter(([, field]) => typeof field !== 'object');
  return plain.length < fields.length ? Object.fromEntries(plain) : {};
}

const isTime = (name: string): boolean => /time$/i.test(name);

/** The same answer, which tells nowhere any more when something is. */
function withoutTimes(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutTimes);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).filter(([name]) => !isTime(name));
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutTimes(field)]));
}

/** Longer than any call of the app waits. */
const TOO_LATE = 120_000;

/** The ways in which any service can let the app down. */
export const FAULTS = [
  { name: '500', fault: () => ({ status: 500 }) },
  { name: 'time-out', fault: () => ({ delay: TOO_LATE, drop: true }) },
  { name: 'dropped', fault: () => ({ drop: true }) },
  { name: 'broken JSON', fault: () => ({ status: 200, body: '{"data": [{"id":' }), isAnswered: true },
  { name: 'empty 200', fault: () => ({ status: 200, body: '' }), hasGoodStatus: true, isAnswered: true },
  {
    name: 'another record with 200',
    fault: () => ({ status: 200, body: { error: 'Try again later' } }),
    isAnswered: true,
  },
  { name: 'no success with 200', fault: () => ({ status: 200, body: { success: false } }), isAnswered: true },
  {
    name: 'unsuccess with 200',
    fault: () => ({ status: 200, body: { status: 'unsuccess' } }),
    isAnswered: true,
  },
  {
    name: 'a page with 200',
    fault: () => ({ status: 200, body: '<!DOCTYPE html><title>We’ll be back soon</title>' }),
    isAnswered: true,
  },
  {
    name: 'an unknown no with 200',
    fault: () => ({ status: 200, body: { code: 'DECLINED' } }),
    hasGoodStatus: true,
    isAnswered: true,
  },
  {
    name: 'fields of the wrong kind',
    fault: (trueAnswer) => ({ status: 200, body: JSON.stringify(ofWrongKinds(trueAnswer)) }),
    readsAnswer: true,
    isHandled: true,
    hasGoodStatus: true,
  },
] as const satisfies readonly FaultCase[];

/** A write has more: the work is done, and nobody hears of it, or not all. */
export const FAULTS_OF_A_WRITE = [
  ...FAULTS,
  { name: 'handled, then dropped', fault: () => ({ dropAfter: true }), isHandled: true },
  { name: 'handled, then 500', fault: () => ({ status: 500, isHandled: true }), isHandled: true },
  {
    name: 'handled, with parts missing',
    fault: (trueAnswer) => ({ status: 200, body: JSON.stringify(withoutParts(trueAnswer)) }),
    readsAnswer: true,
    isHandled: true,
    hasGoodStatus: true,
  },
] as const satisfies readonly FaultCase[];

/** For an answer about flights that are no good without their times. */
export const WITHOUT_TIMES = {
  name: 'without its times',
  fault: (trueAnswer) => ({ status: 200, body: JSON.stringify(withoutTimes(trueAnswer)) }),
  readsAnswer: true,
  isHandled: true,
} as const satisfies FaultCase;

export type FaultName = (typeof FAULTS_OF_A_WRITE)[number]['name'] | typeof WITHOUT_TIMES.name;
