import { createAction } from '@reduxjs/toolkit';
import { isRecord } from '../validation/recordSchema';

/**
 * What the device had kept, by root key. Dispatched once at the start, also when there was nothing; by then it has been
 * laid over the state.
 */
export const stateRestored = createAction('store/restored', (kept: Record<string, object>) => ({
  payload: kept,
  meta: { now: Date.now() },
}));

interface StoredOptions<State> {
  /** For a field of which the kind of its default says too little: whether the app can work with a value. */
  allows?: { [Field in keyof State]?: (value: unknown) => boolean };
  /** For the lists and tables of the slice, whose defaults are empty: whether an entry is whole. */
  isEntry?: (entry: unknown, key: string) => boolean;
  /** It can be fetched again, so it is the first to go when the device is full. */
  isSpare?: boolean;
}

/** What a slice lets the device keep: nothing, unless its owner names the fields. */
export interface StoredSlice<State> extends StoredOptions<State> {
  /** Root key of the slice. */
  key: string;
  /** The part of the state that may be written; credentials, cards and document numbers never are. */
  pick: (state: State) => Partial<State>;
}

/** Allows the named fields of a slice to be written to the device. */
export const storeFields = <State extends object>(
  key: string,
  fields: readonly (keyof State)[],
  options?: StoredOptions<State>,
): StoredSlice<State> => ({
  ...options,
  key,
  pick: (state) => Object.fromEntries(fields.map((field) => [field, state[field]])) as Partial<State>,
});

/** Allows a whole slice to be written to the device. */
export const storeSlice = <State extends object>(
  key: string,
  options?: StoredOptions<State>,
): StoredSlice<State> => ({ ...options, key, pick: (state) => state });

type Fields = Record<string, unknown>;

/** What the device kept of a slice, with the default in the place of each value that is of another kind. */
export function restoreSlice(slice: StoredSlice<Fields>, defaults: Fields, kept: Fields): Fields {
  const { allows = {}, isEntry = (entry) => entry !== null, pick } = slice;

  function conform(value: unknown, fallback: unknown): unknown {
    if (fallback === null) return value ?? null;
    if (Array.isArray(fallback))
      return Array.isArray(value) ? value.filter((entry, index) => isEntry(entry, `${index}`)) : fallback;
    if (!isRecord(fallback)) return typeof value === typeof fallback ? value : fallback;
    if (!isRecord(value)) return fallback;
    const known = Object.entries(fallback).map(([name, field]) => [name, conform(value[name], field)]);
    if (known.length > 0) return { ...value, ...Object.fromEntries(known) };
    return Object.fromEntries(Object.entries(value).filter(([key, entry]) => isEntry(entry, key)));
  }

  const allowed = Object.entries(kept).filter(([name, value]) => allows[name]?.(value) ?? true);
  return pick(conform(Object.fromEntries(allowed), pick(defaults)) as Fields);
}
