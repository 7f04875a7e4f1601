import type { Dayjs } from 'dayjs';
import type { ByLanguage } from '../copy/languages';
import { inLanguage } from '../copy/languages';
import { momentAt } from './airportTime';
import { dayjs } from './language';

/**
 * A date as the app's functions take it. A text is a clock on a wall: it shows as it is written, wherever the
 * phone is. A `Date` or a number is a moment, and shows in the phone's own time.
 */
export type DateInput = string | number | Date | null | undefined;

const WITH_OFFSET = /^(\d{4}-\d{2}-\d{2}[T ][\d:.]+) ?(?:Z|([+-])(\d{2}):?(\d{2}))$/i;
const TYPED = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;

/** How far the clock of a date is ahead of UTC, in minutes; undefined when the text does not say. */
function offsetOf(value: DateInput): number | undefined {
  const match = typeof value === 'string' && WITH_OFFSET.exec(value);
  if (!match) return undefined;
  const [, , sign, hours = 0, minutes = 0] = match;
  return (Number(hours) * 60 + Number(minutes)) * (sign === '-' ? -1 : 1);
}

/**
 * The date and time that a traveller reads on the ticket. Kept in UTC, because the phone's own zone may skip an
 * hour that exists at the airport.
 */
export function wallClock(value: DateInput): Dayjs {
  if (typeof value !== 'string') return dayjs(value ?? null).utc(true);
  const [, day, month, year] = TYPED.exec(value) ?? [];
  if (day && month) {
    return dayjs.utc(`${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`, 'YYYY-MM-DD', true);
  }
  return dayjs.utc(WITH_OFFSET.exec(value)?.[1] ?? (value || null));
}

/** The moment that a date stands for: by its own offset, else in the given zone, else in the phone's. */
export function momentOf(value: DateInput, timeZoneId?: string): Dayjs {
  const saysWhere = timeZoneId || offsetOf(value) !== undefined;
  return dayjs(typeof value === 'string' && saysWhere ? momentAt(value, timeZoneId) : value || null);
}

/** What the clock shows at a moment in the place that a date was written for. */
export function clockBeside(now: number, value: DateInput): Dayjs {
  const offset = offsetOf(value);
  return offset === undefined ? wallClock(now) : dayjs.utc(now).add(offset, 'minute');
}

/** The date in a pattern; the empty text without a date that can be read. */
export function dateLabel(value: DateInput, pattern: string): string {
  const date = wallClock(value);
  return date.isValid() ? date.format(pattern) : '';
}

/** A pattern per language of the app. */
export type PatternTable = ByLanguage<string>;

/** What a table holds for the language in which dates are written now. */
export const inDateLanguage = <Value>(table: ByLanguage<Value>): Value => inLanguage(dayjs.locale(), table);

/** The date as the app's language writes it. */
export const localLabel = (value: DateInput, table: PatternTable): string =>
  dateLabel(value, inDateLanguage(table));

export const DAY_AND_MONTH: PatternTable = { en: 'MMM D', es: 'D MMM' };
