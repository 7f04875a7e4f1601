import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';

/** Who reads one of these on Home has nothing to do about the flight. */
const QUIET: readonly string[] = ['', FLIGHT_STATUS.SCHEDULED, FLIGHT_STATUS.ON_TIME];

/** How a later flight stands, where that is news. */
export const NewsBadge = (badge: Parameters<typeof LegStatusBadge>[0]) =>
  QUIET.includes(badge.status) ? null : <LegStatusBadge {...badge} />;
