import { dateLabel } from '@/core/dates/wallClock';

/** The scanner's expiry as a check-in form holds it, DD/MM/YYYY; empty when it was not read. */
export const formatFromPassport = (scanned?: string): string => dateLabel(scanned, 'DD/MM/YYYY');

/** The scanner's expiry as the profile holds it, YYYY-MM-DD; empty when it was not read. */
export const formatDateFromPassport = (scanned?: string): string => dateLabel(scanned, 'YYYY-MM-DD');
