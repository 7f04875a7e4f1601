import { redactText, toSafeText } from './redact';

/** The longest text that the monitoring service keeps in one attribute. */
export const NEWRELIC_STRING_SIZE = 4096;

/** A seat map or an airport list would otherwise fill an event on its own. */
const MAX_FRAGMENTS = 10;

/**
 * Cuts a text into attributes "prefix1", "prefix2", …; the bare prefix stays free for the whole text. Secrets go
 * first: a piece of JSON could no longer be read for them.
 */
export function fragmentStringToNewRelic(prefix: string, whole?: string): Record<string, string> {
  const fragments: Record<string, string> = {};
  if (!whole) return fragments;
  const text = redactText(whole);
  const count = Math.min(Math.ceil(text.length / NEWRELIC_STRING_SIZE), MAX_FRAGMENTS);
  for (let index = 0; index < count; index += 1) {
    fragments[`${prefix}${index + 1}`] = text.slice(
      index * NEWRELIC_STRING_SIZE,
      (index + 1) * NEWRELIC_STRING_SIZE,
    );
  }
  return fragments;
}

/** The text of whatever was thrown: an error, a text, nothing at all. */
export const errorText = (error: unknown): string =>
  typeof error === 'object' && error !== null && !(error instanceof Error)
    ? (toSafeText(error) ?? '')
    : String(error);

/** An error or a stack as one attribute. */
export const formatStringToNewRelic = (value: unknown): string =>
  errorText(value ?? '').slice(0, NEWRELIC_STRING_SIZE);

/** Values as the monitoring service takes them: numbers stay, everything else becomes a text. */
export function customAttributesToNewRelic(
  record: Record<string, unknown> = {},
): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      typeof value === 'number' && Number.isFinite(value)
        ? value
        : typeof value === 'object' && value !== null
          ? (toSafeText(value) ?? '')
          : String(value ?? ''),
    ]),
  );
}

export const WINDOW_TYPE = { COMMERCIAL: 'commercial', OPERATIONAL: 'operational' } as const;

export const getIropsType = (isCommercial: unknown): string => {
  if (typeof isCommercial !== 'boolean') return '-';
  return isCommercial ? WINDOW_TYPE.COMMERCIAL : WINDOW_TYPE.OPERATIONAL;
};

export const getIropsTypeObject = (isCommercial: unknown): { iropsType?: string } =>
  typeof isCommercial === 'boolean' ? { iropsType: getIropsType(isCommercial) } : {};

export const statusText = (httpCode: unknown, fallback = 'unknown'): string =>
  typeof httpCode === 'number' ? String(httpCode) : fallback;

/** Only a record, a list or a text with something in it counts as a body. */
export function bodyText(value: unknown): string | undefined {
  const isBody =
    typeof value === 'string'
      ? value !== ''
      : typeof value === 'object' && Object.keys(value ?? {}).length > 0;
  return isBody ? toSafeText(value) : undefined;
}

export const textOr = (value: unknown, fallback: string): string =>
  typeof value === 'string' ? value : fallback;

/** The error flag as a text. It is what makes an event countable; without it the event is dropped. */
export function flagText(isError: boolean): string {
  if (typeof isError !== 'boolean') throw new TypeError('a request event needs its error flag');
  return String(isError);
}
