import { isRecord } from './recordSchema';

/** Stands in a table of defaults for null, and tells of which kind the other values are. */
class OrNull {
  constructor(readonly example: unknown) {}
}

/** The default of a field that is null unless a value of the example's kind has come. */
export const orNull = <Value>(example: Value): Value | null => new OrNull(example) as Value | null;

/** The value as one of the example's kind; nothing when it is of another. */
function read(value: unknown, example: unknown): unknown {
  if (typeof example === 'string') return typeof value === 'number' ? String(value) : textOf(value);
  if (typeof example === 'number') {
    const number = textOf(value)?.trim() ? Number(value) : value;
    return Number.isFinite(number) ? number : undefined;
  }
  if (typeof example === 'boolean') return typeof value === 'boolean' ? value : undefined;
  if (Array.isArray(example)) return Array.isArray(value) ? value : undefined;
  return isRecord(value) ? value : undefined;
}

const textOf = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

/** The value, if it is of its default's kind, else the default. A default of null takes whatever came. */
function conform(value: unknown, fallback: unknown): unknown {
  if (fallback === null) return value ?? null;
  if (fallback instanceof OrNull) return read(value, fallback.example) ?? null;
  return read(value, fallback) ?? (typeof fallback === 'object' ? emptyOf(fallback) : fallback);
}

/** Records never share a list or an inner record with the defaults. */
const emptyOf = (fallback: object): object => (Array.isArray(fallback) ? [] : {});

const entriesOf = new WeakMap<object, [string, unknown][]>();

/** The defaults as pairs; a trip list fills thousands of records from the same few tables. */
function pairsOf(defaults: object): [string, unknown][] {
  const known = entriesOf.get(defaults);
  if (known) return known;
  const pairs = Object.entries(defaults);
  entriesOf.set(defaults, pairs);
  return pairs;
}

/**
 * Gives the target every field of a record from outside, known or not, and puts the default where a known one is
 * missing or of another kind. A field never covers what the target has by itself.
 */
export function fill<Fields extends object>(target: object, defaults: Fields, record: unknown): Fields {
  const fields = target as Record<string, unknown>;
  const source = isRecord(record) ? record : {};
  for (const [key, fallback] of pairsOf(defaults)) {
    const value = source[key];
    const isPlain = typeof value === typeof fallback && typeof value !== 'object';
    fields[key] = isPlain ? value : conform(value, fallback);
  }
  for (const key of Object.keys(source)) if (!(key in fields)) fields[key] = source[key];
  return target as Fields;
}

/** The base of a model: an object with the fields of its record, to which the model adds its queries. */
export function recordModel<Fields extends object>(defaults: Fields): new (record?: unknown) => Fields {
  return class {
    constructor(record?: unknown) {
      fill(this, defaults, record);
    }
  } as new (
    record?: unknown,
  ) => Fields;
}

/** The entries of a list from outside that are records at all. */
export const recordsOf = <Entry>(list: unknown): Entry[] =>
  Array.isArray(list) ? list.filter((entry): entry is Entry => isRecord(entry)) : [];
