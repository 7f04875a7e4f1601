import type { ComponentProps, ReactNode } from 'react';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';

/** Statuses that are no news: nobody has to do anything about such a flight. */
const QUIET: readonly string[] = ['', FLIGHT_STATUS.SCHEDULED, FLIGHT_STATUS.ON_TIME];

interface NewsBadgeProps extends ComponentProps<typeof LegStatusBadge> {
  /** Stands where the status is no news. */
  otherwise?: ReactNode;
}

/** How a later flight stands, where that is news. */
export const NewsBadge = ({ otherwise = null, ...badge }: NewsBadgeProps) =>
  QUIET.includes(badge.status) ? otherwise : <LegStatusBadge {...badge} />;
