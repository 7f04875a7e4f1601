/** What a slice lets the device keep: nothing, unless its owner names the fields. */
export interface StoredSlice<State> {
  /** Root key of the slice. */
  key: string;
  /** The part of the state that may be written; credentials, cards and document numbers never are. */
  pick: (state: State) => Partial<State>;
}

/** Allows the named fields of a slice to be written to the device. */
export const storeFields = <State extends object>(
  key: string,
  fields: readonly (keyof State)[],
): StoredSlice<State> => ({
  key,
  pick: (state) => Object.fromEntries(fields.map((field) => [field, state[field]])) as Partial<State>,
});

/** Allows a whole slice to be written to the device. */
export const storeSlice = <State extends object>(key: string): StoredSlice<State> => ({
  key,
  pick: (state) => state,
});
