import { dateLabel } from '@/core/dates/wallClock';
import { upperFirst } from '@/core/text/text';
import type { Range } from './months';

/** "Mar 2026"; the empty text without a month. */
export const monthLabel = (month: string): string =>
  upperFirst(dateLabel(month && `${month}-01`, 'MMM YYYY'));

/** "Jan 2026 – Mar 2026" */
export const periodLabel = ({ majorRange, minorRange }: Range): string =>
  [...new Set([minorRange, majorRange])].map(monthLabel).join(' – ');
