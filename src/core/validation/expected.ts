import type { Schema, Shape } from './recordSchema';
import { isRecord, schema, ValidationError } from './recordSchema';

// The words in which a service says what it `expects`. Everything is required unless it stands in `maybe`:
//
//   aRecord({ fareRules: aList(aRecord({ title: aText, note: maybe(aText) })) })

const only = (...kinds: string[]) =>
  schema
    .string()
    .transform((value) => (kinds.includes(typeof value) ? String(value) : undefined))
    .required();

/** A text that is not blank; nothing else passes for one. */
export const aText = only('string');

/** A text that some services send as a number: a gate, a flight number, a version. */
export const aCode = only('string', 'number');

/** A date and time as a text: "2027-03-04T10:00:00", with or without an offset. */
export const aTime = aText.matches(/^\d{4}-\d\d-\d\d[T ]\d\d:\d\d/);

export const aNumber = schema.number().required();

export const aFlag = schema.boolean().required();

/** A record with these fields; those that it has besides pass as they came. */
export const aRecord = <Fields extends Shape>(fields: Fields) => schema.object().shape(fields).required();

/**
 * For an answer of which nearly every field may be missing. Whatever does not even hold one of the few that tell what it
 * is must not pass for an empty one.
 */
export const aRecordWhere = <Fields extends Shape>(
  isRecognized: (value: Record<string, unknown>) => boolean,
  fields: Fields,
) =>
  aRecord(fields).transform((value) =>
    isRecord(value) && isRecognized(value) ? (value as never) : undefined,
  );

/** A code may come as a number, a time may not. */
const isTextLike = (name: string, value: unknown): boolean =>
  typeof value === 'string' || (typeof value === 'number' && !name.endsWith('Time'));

/**
 * Whether one of these texts is there and is none. Much may be absent from an answer, but one that has a record in the
 * place of a time makes no sense, and must not take the place of what is held.
 */
export const isGarbled = (value: unknown, texts: readonly string[]): boolean =>
  isRecord(value) && texts.some((name) => !isTextLike(name, value[name] ?? ''));

type Whatever<Fields extends Shape> = {
  [Name in keyof Fields]: Schema<(Fields[Name] extends Schema<infer Value> ? Value : never) | undefined>;
};

const isAbsent = (value: unknown): boolean => value === undefined || value === null;

const whatever = <Fields extends Shape>(fields: Fields): Whatever<Fields> =>
  Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, maybe(field)])) as Whatever<Fields>;

const hasAny = (body: Record<string, unknown>, fields: Shape): boolean =>
  Object.entries(fields).some(([name, field]) => field.isValidSync(body[name]));

/** A record that can do without each of the first fields, but not without all of them: a bad one is absent. */
export const aRecordWithAny = <Fields extends Shape, Others extends Shape = Record<never, never>>(
  fields: Fields,
  others = {} as Others,
) => aRecordWhere((body) => hasAny(body, fields), { ...whatever(fields), ...others });

/**
 * The same for an answer that may be without all of them, but not have them all bad. `others` are the names of what it
 * may have besides, as for `anAnswer`.
 */
export const anAnswerWithAny = <Fields extends Shape>(fields: Fields, others: readonly string[] = []) =>
  aRecordWhere((body) => {
    const names = Object.keys(fields);
    return (
      isAnswerAbout(body, [...names, ...others]) &&
      (hasAny(body, fields) || names.every((name) => isAbsent(body[name])))
    );
  }, whatever(fields));

/** A list, which may be empty. Of `maybe` entries the bad ones are left out, unless there are no others. */
export const aList = <Entry>(entry: Schema<Entry>) => schema.array().of(entry).required();

/**
 * A list that is empty where it is absent or null. Of its entries the bad ones are left out, unless there are no others.
 */
export const someOf = <Entry>(entry: Schema<Entry>) => schema.array().UIFF().of(maybe(entry)).default([]);

/** Like a list, with each entry under a key of the service's choice. */
export const aTable = <Entry>(entry: Schema<Entry>) => schema.object().values(entry).required();

const isEmpty = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value).length === 0);

const isErrorCode = (value: unknown): boolean => Number(value) >= 400;

/** How a service says under a good status that it has not done it. */
const COMPLAINTS: Readonly<Record<string, (value: unknown) => boolean>> = {
  error: (value) => !isEmpty(value),
  errors: (value) => !isEmpty(value),
  reason: (value) => !isEmpty(value),
  success: (value) => ['false', '0'].includes(String(value).toLowerCase()),
  status: (value) => /^(unsuccess|fail|error)/i.test(String(value)) || isErrorCode(value),
  httpCode: isErrorCode,
  statusCode: isErrorCode,
};

/** The fields of an answer that say that it is none. */
const complaintsIn = (body: unknown): string[] =>
  isRecord(body) ? Object.keys(COMPLAINTS).filter((name) => COMPLAINTS[name]?.(body[name])) : [];

export const saysNo = (body: unknown): boolean => complaintsIn(body).length > 0;

/** What a service repeats of its request, also where it has nothing to tell. */
const ECHOES = [
  'accountNumber',
  'bookedLegCollection',
  'lastName',
  'reservationCode',
  'transactionId',
  'tripType',
];

const tellsNothing = ([name, value]: [string, unknown]): boolean =>
  ECHOES.includes(name) ||
  (typeof value !== 'boolean' && value !== 0 && isEmpty(value)) ||
  (name === 'code' && Number(value) === 0) ||
  /^(true|ok|success|2\d\d)$/i.test(String(value));

/** A no may come in words that nobody knows, {"code":"DECLINED"}, but it tells nothing of what was asked for. */
export const isAnswerAbout = (body: Record<string, unknown>, names: readonly string[]): boolean =>
  !saysNo(body) && (names.some((name) => name in body) || Object.entries(body).every(tellsNothing));

/**
 * The record of a service that may leave out any of its fields: it is an answer unless it says no. `others` are the names
 * of what it may have besides: where they stand alone, its lists are empty.
 */
export const anAnswer = <Fields extends Shape>(fields: Fields, others: readonly string[] = []) =>
  aRecordWhere((body) => isAnswerAbout(body, [...Object.keys(fields), ...others]), fields);

/**
 * For a service that says yes by its status alone: takes any answer, also none, unless it says no.
 * Gives the record that came, or an empty one.
 */
export const aSuccess = {
  validateSync(body: unknown): Record<string, unknown> {
    const answer = isRecord(body) ? body : {};
    const told = complaintsIn(body);
    if (told.length > 0) throw new ValidationError(told.map((name) => `${name} says no`));
    return answer;
  },
};

/** The same for a service of which nothing but the status is read: a plain text, whatever it says, is a yes too. */
export const aGoodStatus = { ...aSuccess, takesText: true } as const;

/** The bytes of a file, of which there are some. */
export const aFile = {
  validateSync(body: unknown): Uint8Array<ArrayBuffer> {
    if (body instanceof Uint8Array && body.length > 0) return body as Uint8Array<ArrayBuffer>;
    throw new ValidationError(['the value must be a file']);
  },
};

/** What an answer can do without: where it is missing or bad, it is absent, or the fallback stands in. */
export function maybe<Value>(wanted: Schema<Value>): Schema<Value | undefined>;
export function maybe<Value>(wanted: Schema<Value>, fallback: NoInfer<Value>): Schema<Value>;
export function maybe<Value>(wanted: Schema<Value>, fallback?: Value): Schema<Value | undefined> {
  return wanted.orElse(fallback);
}
