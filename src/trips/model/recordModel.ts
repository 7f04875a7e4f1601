const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The value, if it is of its default's kind, else the default. A default of null takes whatever came. */
function conform(value: unknown, fallback: unknown): unknown {
  if (fallback === null) return value === undefined ? null : value;
  if (typeof fallback === 'string') {
    if (typeof value === 'string') return value;
    return typeof value === 'number' ? String(value) : fallback;
  }
  if (typeof fallback === 'number') {
    if (typeof value === 'number') return value;
    return typeof value === 'string' && Number(value) ? Number(value) : fallback;
  }
  if (typeof fallback === 'boolean') return typeof value === 'boolean' ? value : fallback;
  if (Array.isArray(fallback)) return Array.isArray(value) ? value : [];
  return isRecord(value) ? value : {};
}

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
