import type { LanguageCode } from '@/core/copy/translate';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { wallClock } from '@/core/dates/wallClock';

/** How the profile writes a day. */
export const STORED_DAY = 'YYYY-MM-DD';

/** The pattern in which a date field shows its day. */
export const useDateFormat = (languageCode: string): string =>
  languageCode === 'es' ? 'DD-MM-YYYY' : 'MM-DD-YYYY';

/** A stored day in words; the empty text without one. */
export function dayLabel(day: string, languageCode: string): string {
  const language: LanguageCode = languageCode === 'es' ? 'es' : 'en';
  const date = wallClock(day);
  return date.isValid() ? date.locale(language).format(FlightFormat[language]) : '';
}
