import { inLanguage } from '@/core/copy/languages';
import { FlightFormat } from '@/core/dates/bookingLabels';
import type { PatternTable } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';

const FIELD: PatternTable = { en: 'MM-DD-YYYY', es: 'DD-MM-YYYY' };

/** The pattern in which a date field shows its day. */
export const useDateFormat = (languageCode: string): string => inLanguage(languageCode, FIELD);

/** A stored day in words; the empty text without one. */
export function dayLabel(day: string, languageCode: string): string {
  const date = wallClock(day);
  return date.isValid() ? date.locale(languageCode).format(inLanguage(languageCode, FlightFormat)) : '';
}
