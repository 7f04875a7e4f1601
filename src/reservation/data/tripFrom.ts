import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { FlightDetail } from '../model/FlightDetail';
import type { DisruptionSwitches } from '../model/ReservationModel';
import type { FlightStatusBySegment, ReservationRecord } from '../model/record';
import { isSpent } from '../model/vocabulary';

interface Built {
  trip: FlightDetail;
  statuses: FlightStatusBySegment | null;
  switches: DisruptionSwitches;
}

const built = new WeakMap<ReservationRecord, Built>();

const NO_TRIP = new FlightDetail();

const ALL_OFF: DisruptionSwitches = {
  showAffectationOnlySC: false,
  showMiddleDisruptions: false,
  showMinorDisruptions: false,
};

const isSame = (one: DisruptionSwitches, other: DisruptionSwitches): boolean =>
  one.showAffectationOnlySC === other.showAffectationOnlySC &&
  one.showMiddleDisruptions === other.showMiddleDisruptions &&
  one.showMinorDisruptions === other.showMinorDisruptions;

/**
 * The model of a cached record; an empty one without a record. The list and every screen share it, and it is built
 * anew only when the record, its live statuses or the switches are others.
 */
export function tripFrom(
  record: ReservationRecord | undefined,
  switches: DisruptionSwitches = ALL_OFF,
  statuses: FlightStatusBySegment | null = null,
): FlightDetail {
  if (!record) return NO_TRIP;
  const known = built.get(record);
  if (known && known.statuses === statuses && isSame(known.switches, switches)) return known.trip;
  const trip = new FlightDetail({ ...record, ...switches }, true, statuses);
  built.set(record, { trip, statuses, switches });
  return trip;
}

const A_DAY = 24 * 60 * 60_000;
const TWO_MONTHS = 60 * A_DAY;

const toldAt = ({ lastUpdated }: FlightDetail): number => Date.parse(lastUpdated ?? '') || 0;

/** The trip was over already when the airline last told of it, and had been for so long. */
export const wasOver = (trip: FlightDetail, since = 0): boolean =>
  trip.isPastReservation(toldAt(trip) - since);

/**
 * The trip won't change any more. Whoever still holds a ticket may have missed the flight, and get another one at the
 * counter within days; so may whoever has landed elsewhere.
 */
export function isSettled(trip: FlightDetail): boolean {
  const isUsedUp = trip.passengers.every(({ ticketInfo }) => ticketInfo.coupons.every(isSpent));
  const isElsewhere = trip.legCollection.some((leg) => leg.getDivertedFlight(toldAt(trip)));
  return wasOver(trip, isUsedUp && !isElsewhere ? 0 : 3 * A_DAY);
}

/** The trip ended so long ago that nobody asks for it by themselves, though its last word was not its end. */
export const isLongOver = (now: number, { legCollection }: FlightDetail): boolean =>
  legCollection.length > 0 &&
  legCollection.every((leg) => now - Number(leg.getLastSegment()?.arrivesAt()) > TWO_MONTHS);

/** The model of a record as it was last built, with its live statuses; an empty one without a record. */
export const lastTripFrom = (record?: ReservationRecord): FlightDetail =>
  (record && built.get(record)?.trip) ?? tripFrom(record);

/** Which schedule changes the storefront wants travellers to hear of. */
export function useDisruptionSwitches(): DisruptionSwitches {
  const { showAffectationOnlySC, showMiddleDisruptions, showMinorDisruptions } = useStorefront();
  return { showAffectationOnlySC, showMiddleDisruptions, showMinorDisruptions };
}
