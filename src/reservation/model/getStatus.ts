import type { FlightStatus } from '@/core/reservation/flightStatus';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightStatusEntry } from './record';

/** One word for a live status: what can't be flown, else how the departure has moved. None without one. */
export function getStatus(flightStatus?: Partial<FlightStatusEntry> | null): FlightStatus | undefined {
  if (!flightStatus) return undefined;
  const { departureDifferenceInMinutes, status } = flightStatus;
  if (status === FLIGHT_STATUS.UNAVAILABLE || status === FLIGHT_STATUS.CANCELLED) return status;
  const minutes = Number(departureDifferenceInMinutes ?? 0);
  if (Number.isNaN(minutes)) return undefined;
  if (minutes === 0) return FLIGHT_STATUS.ON_TIME;
  return minutes > 0 ? FLIGHT_STATUS.DELAYED : FLIGHT_STATUS.EARLY;
}
