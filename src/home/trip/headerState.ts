import { isEarlyOrDelayed, isIropsStatus } from '@/core/reservation/flightStatus';
import { isSmallChange } from '@/irops/rules/isSmallChange';
import { isConnectionAtRisk } from '@/reservation/leg-card/legNotices';
import { cannotWait } from '@/reservation/leg-card/stepWords';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { LegFlight } from '@/reservation/model/legFacts';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { LegState } from '@/reservation/model/tripState';
import { flightStatusOf, legStateOf, tripStateOf } from '@/reservation/model/tripState';
import { WINDOW_LEG_STATUS } from '@/reservation/model/vocabulary';
import type { NearestTrip } from './useNearestTrip';

/** What Home speaks of first, by the state of the nearest trip. */
export type HeaderKind =
  | 'denied'
  | 'refunded'
  | 'cancelled'
  | 'missed'
  | 'delayed'
  | 'inFlight'
  | 'connection'
  | 'unpaid'
  | 'boardingPass'
  | 'checkin'
  | 'manage';

export interface HeaderState {
  kind: HeaderKind;
  state: LegState;
  /** The flight that the traveller is on or takes next. */
  segment?: SegmentUIModel;
  /** Other legs of the trip that have a cancelled flight, which nobody may overlook for the nearest one. */
  cancelledElsewhere: LegState[];
  /** The airline has put the traveller on another flight of the leg, and offers a choice until that leaves. */
  isOnOtherFlight: boolean;
  /** The airline has moved the flight a little, and asks whether that suits the traveller. */
  isSmallChange: boolean;
  /** Once the leg has begun, the header speaks of this one flight instead of the whole leg. */
  flight?: LegFlight;
  /** A `FLIGHT_STATUS` value of what it speaks of. */
  status: string;
}

const found = new WeakMap<LegUIModel, { now: number; header: HeaderState }>();

/** The header of the nearest trip. Every part of Home asks for it, so it is worked out once a minute. */
export function headerStateOf(now: number, trip: NearestTrip): HeaderState {
  const known = found.get(trip.leg);
  if (known?.now === now) return known.header;
  const header = findHeader(now, trip);
  found.set(trip.leg, { now, header });
  return header;
}

/** The first of these kinds that holds is what the traveller has to know. */
function findHeader(now: number, { leg, reservation }: NearestTrip): HeaderState {
  const state = legStateOf(now, reservation, leg);
  const segment = leg.getAvailableSegment(now) ?? leg.getLastSegment();
  const hasBegun = leg.getFirstSegment()?.isBeforeDepartureDate(now) === false;
  const flight = hasBegun ? state.facts?.flights.find((each) => each.segment === segment) : undefined;
  const word = flight ? flightStatusOf(now, reservation, flight.segment) : state.status;
  // A flight that leaves without the traveller has no news for them but how they lost it.
  const status = flight?.isOff && !isIropsStatus(word) ? '' : word;
  const isMoved = isEarlyOrDelayed(status) && segment?.isBeforeDepartureDate(now) === true;
  const isSmall = isSmallChange(now, reservation, segment?.segmentCode);
  const kinds: [HeaderKind, boolean][] = [
    ['denied', reservation.getLegDenied() === leg],
    ['refunded', reservation.isRefunded],
    ['cancelled', leg.getCancelledSegment() !== undefined],
    ['unpaid', reservation.isOnHold()],
    ['missed', state.step?.kind === 'missedConnection'],
    // Of a small change the traveller is only asked whether it suits them.
    ['delayed', isMoved && !isSmall],
    ['inFlight', leg.getSegmentInFlight(now) !== undefined],
    ['connection', leg.getConnectionSegment(now) !== undefined],
    [
      'boardingPass',
      reservation.isBPAvailableByLeg(now, leg.legCode) && hasCheckedIn(reservation, leg.legCode),
    ],
    ['checkin', leg.isCheckingWindow(now)],
  ];
  return {
    kind: kinds.find(([, holds]) => holds)?.[0] ?? 'manage',
    state,
    segment,
    cancelledElsewhere: tripStateOf(now, reservation).cancelled.filter((each) => each.leg !== leg),
    isOnOtherFlight: reservation
      .getFlightsToFly(now, leg.legCode)
      .some(({ bookedCodes, segmentCode }) => !bookedCodes.includes(segmentCode)),
    isSmallChange: isSmall,
    flight,
    status,
  };
}

/**
 * Another time is what a traveller has to know first, until they have to go to the gate or the counter. It then
 * stands beside the flight, and so it does where it may cost them the next one.
 */
export const isLedByDelay = ({ kind, state: { facts, step } }: HeaderState): boolean =>
  kind === 'delayed' && !cannotWait(step) && !(facts && isConnectionAtRisk(facts));

/** Nothing can be done from here, but the trip has more to tell. On standby each flight counts down to check-in by itself. */
export const leadsToTrip = ({ kind, state }: HeaderState, { leg, reservation }: NearestTrip): boolean =>
  kind === 'refunded' ||
  state.step?.kind === 'checkinClosed' ||
  (state.step?.kind === 'wait' && !reservation.isCKIBySegment()) ||
  (kind === 'inFlight' &&
    !(leg.windowLegStatus === WINDOW_LEG_STATUS.CKI && hasCheckedIn(reservation, leg.legCode)));

const OUT_OF_REACH: readonly HeaderKind[] = ['cancelled', 'denied', 'missed', 'refunded', 'unpaid'];

/** Whether the traveller can't take the flight, or has not paid for it: neither its gate nor its meals are news then. */
export const isOutOfReach = ({ kind }: HeaderState): boolean => OUT_OF_REACH.includes(kind);

/** Whether to offer extras: not for a flight out of reach, nor on a trip that has lost another one. */
export const isOpenToExtras = (header: HeaderState): boolean =>
  !isOutOfReach(header) && header.cancelledElsewhere.length === 0;

const hasCheckedIn = (reservation: NearestTrip['reservation'], legCode: string): boolean =>
  reservation.getNumPaxesAlreadyCKIByLeg(legCode) > 0;
