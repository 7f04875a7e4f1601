/** How far off a departure is, as the offers count it. */
type DepartureStatus =
  | 'MORE_THAN_30_DAYS'
  | 'BETWEEN_29_AND_18_DAYS'
  | 'BETWEEN_18_DAYS_AND_4_HOURS'
  | 'BETWEEN_29_DAYS_AND_73_HOURS'
  | 'LESS_THAN_73_HOURS'
  | 'NO_FLIGHT';

const HOUR = 60;
const DAY = 24 * HOUR;

/** How far off the departure is, in steps. `isOneBucket` takes everything between 18 days and 4 hours as one. */
export function getPersoDepartureStatus(minutes?: number, isOneBucket = false): DepartureStatus {
  if (minutes === undefined) return 'NO_FLIGHT';
  if (minutes >= 30 * DAY) return 'MORE_THAN_30_DAYS';
  if (minutes > 18 * DAY) return 'BETWEEN_29_AND_18_DAYS';
  if (minutes > 4 * HOUR && isOneBucket) return 'BETWEEN_18_DAYS_AND_4_HOURS';
  return minutes > 73 * HOUR ? 'BETWEEN_29_DAYS_AND_73_HOURS' : 'LESS_THAN_73_HOURS';
}
