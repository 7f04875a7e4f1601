import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';

/** Statuses that are no news: nobody has to do anything about such a flight. */
const QUIET: readonly string[] = ['', FLIGHT_STATUS.SCHEDULED, FLIGHT_STATUS.ON_TIME];

/** How a later flight stands, where that is news. */
export const NewsBadge = (badge: Parameters<typeof LegStatusBadge>[0]) =>
  QUIET.includes(badge.status) ? null : <LegStatusBadge {...badge} />;
