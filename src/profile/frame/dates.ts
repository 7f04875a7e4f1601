import { inLanguage } from '@/core/copy/languages';
import { FlightFormat } from '@/core/dates/bookingLabels';
import type { PatternTable } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';

const FIELD: PatternTable = { en: 'MM-DD-YYYY', es: 'DD-MM-YYYY' };

/** The pattern in which the field of a passport shows its day. */
export const passportDayPattern = (languageCode: string): string => inLanguage(languageCode, FIELD);

/** The pattern of any other day: with the month in letters nobody takes it for the day. */
export const dayPattern = (languageCode: string): string => inLanguage(languageCode, FlightFormat);

/** A stored day in words; the empty text without one. */
export function dayLabel(day: string, languageCode: string): string {
  const date = wallClock(day);
  return date.isValid() ? date.locale(languageCode).format(dayPattern(languageCode)) : '';
}
