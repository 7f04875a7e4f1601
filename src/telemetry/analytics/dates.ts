import { dayjs } from '@/core/dates/language';
import type { DateInput } from '@/core/dates/wallClock';
import { DefaultValues } from './vocabulary';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const pad = (value: number, length = 2): string => String(Math.abs(value)).padStart(length, '0');

function formatted(date: DateInput, pattern: string): string {
  const parsed = dayjs(date || null);
  return parsed.isValid() ? parsed.format(pattern) : DefaultValues.NA;
}

/** A day as analytics takes it. */
export const formatDateMetrics = (date: DateInput): string => formatted(date, 'YYYYMMDD');

export const formatBoardingTime = (date: DateInput): string => formatted(date, 'HH:mm');

/** Time to departure as "002:03:04"; once it is past, days and hours each carry the sign. */
export function getDTD(date: DateInput): string {
  const parsed = dayjs(date || null);
  if (!parsed.isValid()) throw new Error('The date provided is not valid');
  const minutes = Math.trunc(parsed.diff() / MINUTE);
  const sign = minutes < 0 ? '-' : '';
  const days = Math.trunc(minutes / 1440);
  const hours = Math.trunc((minutes % 1440) / 60);
  return `${sign}${pad(days, 3)}:${sign}${pad(hours)}:${pad(minutes % 60)}`;
}

/** Minutes to boarding as "01:15"; whole days are left out. */
export function formatRTimeToBoard(minutes: unknown): string {
  if (typeof minutes !== 'number' || !Number.isFinite(minutes)) return '';
  const whole = Math.trunc(minutes);
  return `${whole < 0 ? '-' : ''}${pad(Math.trunc(whole / 60) % 24)}:${pad(whole % 60)}`;
}

/** Time to departure as "02/03:05", "00/00:00" once it is past. */
export function getTimeRemaining(departure: DateInput): string {
  const parsed = dayjs(departure || null);
  if (!parsed.isValid()) return DefaultValues.NA;
  const span = Math.max(parsed.diff(), 0);
  return `${pad(Math.floor(span / DAY))}/${pad(Math.floor((span % DAY) / HOUR))}:${pad(
    Math.floor((span % HOUR) / MINUTE),
  )}`;
}

/** Time to a searched day as "02/00:00"; it counts from that day's midnight in UTC and in whole days. */
export function getTimeRemainingItinerary(date: string): string {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(date)) return getTimeRemaining(date);
  const span = Math.max(Date.parse(date) - Date.now(), 0);
  return `${pad(Math.floor(span / DAY))}/00:00`;
}
