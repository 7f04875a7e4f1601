/** How far off a departure is, as the offers count it. */
type DepartureStatus =
  | 'MORE_THAN_30_DAYS'
  | 'BETWEEN_29_AND_18_DAYS'
  | 'BETWEEN_18_DAYS_AND_4_HOURS'
  | 'BETWEEN_29_DAYS_AND_73_HOURS'
  | 'LESS_THAN_73_HOURS'
  | 'NO_FLIGHT';

const MINUTES_PER_HOUR = 60;
const MINUTES_PER_DAY = 24 * MINUTES_PER_HOUR;

/** How far off the departure is, in steps. `isOneBucket` takes everything between 18 days and 4 hours as one. */
export function getPersoDepartureStatus(minutes?: number, isOneBucket = false): DepartureStatus {
  if (minutes === undefined) return 'NO_FLIGHT';
  if (minutes >= 30 * MINUTES_PER_DAY) return 'MORE_THAN_30_DAYS';
  if (minutes > 18 * MINUTES_PER_DAY) return 'BETWEEN_29_AND_18_DAYS';
  if (minutes > 4 * MINUTES_PER_HOUR && isOneBucket) return 'BETWEEN_18_DAYS_AND_4_HOURS';
  return minutes > 73 * MINUTES_PER_HOUR ? 'BETWEEN_29_DAYS_AND_73_HOURS' : 'LESS_THAN_73_HOURS';
}
