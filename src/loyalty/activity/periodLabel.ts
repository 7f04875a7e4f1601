import { dateLabel } from '@/core/dates/wallClock';
import { upperFirst } from '@/core/text/text';
import type { MonthRange } from './months';

const labelOf = (month: string): string => dateLabel(month && `${month}-01`, 'MMM YYYY');

/** "Mar 2026"; the empty text without a month. */
export const monthLabel = (month: string): string => upperFirst(labelOf(month));

/** "Jan 2026 – Mar 2026"; in Spanish only the first begins with a capital. */
export const periodLabel = ({ majorRange, minorRange }: MonthRange): string =>
  upperFirst([...new Set([minorRange, majorRange])].map(labelOf).join(' – '));
