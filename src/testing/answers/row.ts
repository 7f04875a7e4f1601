/** What a service may answer with a success status. */
export interface AnswerRow {
  /** The smallest answer that is still a yes. Further ones stand in `also`. */
  yes: unknown;
  /** More answers that are a yes: with a bad entry among good ones, with an empty list. */
  also?: readonly unknown[];
  /** An answer that is none, whatever its status says. */
  no: unknown;
  /** More answers that are none. */
  nor?: readonly unknown[];
  /** A success may be a text that is no JSON: "OK". "some": services of one name differ in it. */
  takesText?: boolean | 'some';
  /** What the call was given, where the reading of its answer depends on it. */
  input?: unknown;
  /** Headers without which the answer is none. */
  headers?: Record<string, string>;
}

export type AnswerRows = Readonly<Record<string, AnswerRow>>;

/** Of a service whose status alone says yes; it may answer with nothing, with "null" or with an empty record. */
export const STATUS_ONLY: AnswerRow = {
  yes: undefined,
  also: [null, {}, { errors: [] }],
  no: { errors: [{ code: 'NOT_DONE' }] },
};

/** Of one that may say so in any words. */
export const STATUS_OR_TEXT: AnswerRow = { ...STATUS_ONLY, takesText: true };

/** Answers that nobody has agreed on, and that say yes by their status alone. */
export const UNKNOWN_NOES = [{ result: 'KO' }, { state: 'ON_REVIEW' }, 'Service temporarily unavailable'];

/** Of a write that the reservation has to confirm after anything but a plain yes. */
export const A_PLAIN_YES: AnswerRow = { ...STATUS_OR_TEXT, nor: UNKNOWN_NOES };

/** Of a service that answers with a file. */
export const A_FILE: AnswerRow = { yes: new Uint8Array([1]), no: { error: 'Not found' } };
