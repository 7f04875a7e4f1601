import type { Dayjs } from 'dayjs';
import { inLanguage } from '@/core/copy/languages';
import { dayjs } from '@/core/dates/language';
import type { PatternTable } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';

export interface DateLook {
  /** "slash" writes the date as its language does, with slashes. */
  typeFormat?: string;
  /** A pattern of the caller's own. */
  formatValue?: string;
  /** The value is a month. */
  monthYear?: boolean;
}

const STRICT_FORMS = ['YYYY/MM/DD', 'DD/MM/YYYY', 'MM-YYYY'];

/** The day that a field's value stands for; `format` is the pattern in which the field writes. */
export const readDate = (value: string, format?: string): Dayjs =>
  [...(format ? [format] : []), ...STRICT_FORMS]
    .map((form) => dayjs.utc(value, form, true))
    .find((date) => date.isValid()) ?? wallClock(value);

const WITH_SLASHES: PatternTable = { en: 'MM/DD/YYYY', es: 'DD/MM/YYYY' };
const MONTH_PATTERNS: PatternTable = { en: 'YYYY-MM', es: 'MM-YYYY' };
const DAY_PATTERNS: PatternTable = { en: 'YYYY-MM-DD', es: 'DD-MM-YYYY' };

function patternOf(language: string, { typeFormat, formatValue, monthYear }: DateLook): string {
  if (typeFormat === 'slash') return inLanguage(language, WITH_SLASHES);
  return formatValue || inLanguage(language, monthYear ? MONTH_PATTERNS : DAY_PATTERNS);
}

/** What a date field shows of its value; one that is no date shows as it is. */
export function dateText(value: string, language: string, look: DateLook & { format?: string } = {}): string {
  const date = readDate(value, look.format);
  return date.isValid() ? date.locale(language).format(patternOf(language, look)) : value;
}
