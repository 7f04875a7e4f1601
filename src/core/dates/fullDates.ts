import type { ByLanguage } from '../copy/languages';
import { upperFirst } from '../text/text';
import { dayjs } from './language';
import type { DateInput, PatternTable } from './wallClock';
import { inDateLanguage, localLabel, wallClock } from './wallClock';

const FULL: PatternTable = { en: 'MMMM DD, YYYY', es: 'DD [de] MMMM [de] YYYY' };

/** Both dates of a range that lies within a month or a year, and the word between them. */
const RANGE: ByLanguage<Record<'month' | 'year', readonly [first: string, last: string]> & { to: string }> = {
  en: { month: ['MMMM DD', 'DD, YYYY'], year: ['MMMM DD', FULL.en], to: 'to' },
  es: { month: ['DD', FULL.es], year: ['DD [de] MMMM', FULL.es], to: 'al' },
};

/** Where a date is written in full its month has a capital letter, in Spanish too. */
const capitalizeMonthName = (text: string): string =>
  (dayjs.Ls[dayjs.locale()]?.months ?? []).reduce(
    (label, month) => label.replaceAll(month, upperFirst(month)),
    text,
  );

/** One date in full: "March 05, 2025", "05 de Marzo de 2025". */
export const formatDateFull = (date: DateInput): string => capitalizeMonthName(localLabel(date, FULL));

/** A range in full; a month or year that both dates share is written once. */
export function formatDateRangeFull(start: DateInput, end: DateInput): string {
  const [from, to] = [wallClock(start), wallClock(end)];
  if (!from.isValid() || !to.isValid()) return '';
  if (from.isSame(to, 'day')) return formatDateFull(start);
  const shared = (['month', 'year'] as const).find((unit) => from.isSame(to, unit));
  const range = inDateLanguage(RANGE);
  const full = inDateLanguage(FULL);
  const [first, last] = shared ? range[shared] : [full, full];
  return capitalizeMonthName(`${from.format(first)} ${range.to} ${to.format(last)}`);
}
