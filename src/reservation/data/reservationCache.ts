import type { QueryClient, QueryFunctionContext, QueryKey } from '@tanstack/react-query';
import { hashKey } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { readableTime } from '@/core/dates/airportTime';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { recordsOf } from '@/core/validation/recordModel';
import { FlightDetail } from '../model/FlightDetail';
import type {
  CouponRecord,
  FlightStatusBySegment,
  LegRecord,
  ReservationRecord,
  SegmentRecord,
} from '../model/record';
import { FLOWN_COUPON, isSpent, SegmentState, USED_COUPON_STATUSES } from '../model/vocabulary';
import { fetchFLightDetail } from '../services/fetchFLightDetail';
import type { ReservationKey } from '../store/reserveFlowSlice';
import { CHARGE, lastCharge, MATTERS_MS, markOf, openCharges, writeCharge } from './openCharges';
import { isSettled, lastTripFrom } from './tripFrom';
import { tellTripAdded } from './tripListeners';

export const ALL_FLIGHTS = ['allFlights'] as const;
export const FLIGHT_DETAIL = 'flightDetail';
export const FLIGHT_STATUS_KEY = 'flightStatus';

type NamesOfTrip = Pick<ReservationKey, 'lastName' | 'pnr'>;

/** Where a reservation stands in the query cache: under the code and last name that the airline answered with. */
export const reservationKey = ({ lastName, pnr }: NamesOfTrip) => [FLIGHT_DETAIL, { lastName, pnr }] as const;

export const keyOf = ({ lastName, reservationCode }: ReservationRecord) =>
  reservationKey({ lastName, pnr: reservationCode });

/** `getQueryData`, which would look for the defaults of the key each time: hundreds of components read a trip. */
const heldUnder = <Data>(key: QueryKey, client = queryClient) =>
  client.getQueryCache().get<Data>(hashKey(key))?.state.data;

/** The reservation with this code if the app holds it, however code and last name were typed; an agency's code finds it too. */
export function readReservation(names: NamesOfTrip, client = queryClient): ReservationRecord | undefined {
  const code = names.pnr.trim().toUpperCase();
  if (!code) return undefined;
  const isMeant = ({ agencyReservationCode, reservationCode }: ReservationRecord): boolean =>
    reservationCode === code || agencyReservationCode?.toUpperCase() === code;
  return (
    heldUnder<ReservationRecord>(reservationKey(names), client) ?? readReservations(client).find(isMeant)
  );
}

/** Every reservation that the app holds, in the order in which the cache has them. */
export const readReservations = (client: QueryClient = queryClient): ReservationRecord[] =>
  client
    .getQueryCache()
    .findAll({ queryKey: [FLIGHT_DETAIL] })
    .flatMap(({ state }) => {
      const record = state.data as ReservationRecord | undefined;
      return record?.reservationCode ? [record] : [];
    });

/** Has the trip list collected and ordered again; done when it is. */
export const renewTripList = (): Promise<void> => queryClient.invalidateQueries({ queryKey: ALL_FLIGHTS });

/** The reservation with what the device remembers of charges for it. One that was removed and comes back has it again. */
export function withCharge(record: ReservationRecord): ReservationRecord {
  const last = openCharges.read().size > 0 ? lastCharge(new FlightDetail(record)) : undefined;
  const isAsBefore = last?.sentAt === record.chargeSentAt && last?.isTaken === record.isChargeTaken;
  return isAsBefore ? record : { ...record, chargeSentAt: last?.sentAt, isChargeTaken: last?.isTaken };
}

/** Earlier releases kept the charge on its trip alone. */
export function takeOverCharge(record: ReservationRecord): void {
  const { chargeSentAt: sentAt = 0, reservationCode } = record;
  if (Date.now() - sentAt > MATTERS_MS) return;
  // The same each time, as the trip may be read back more than once before it is written anew.
  const key = CHARGE + markOf(String(sentAt), reservationCode);
  const kind = new FlightDetail(record).isOnHold() ? 'held' : 'trip';
  writeCharge(key, { kind, sentAt, trips: [markOf(key, reservationCode)] });
}

// A charge was sent or answered, maybe in another window.
openCharges.subscribe(() => {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: [FLIGHT_DETAIL] })) {
    const record = query.state.data as ReservationRecord | undefined;
    // Not written to the device, where another window may have put a newer answer.
    if (record?.reservationCode) query.setState({ data: withCharge(record) });
  }
  renewTripList();
});

/** What only the app knows of a reservation; the airline's next answer must not wipe it out. */
const withOwnNotes = (next: ReservationRecord, previous?: ReservationRecord): ReservationRecord =>
  withCharge({
    ...(previous?.agencyReservationCode && { agencyReservationCode: previous.agencyReservationCode }),
    ...next,
    ...(previous?.totalRefunded && { isRefunded: true, totalRefunded: previous.totalRefunded }),
  });

/** Puts a reservation into the place of what was known of it, unless it is half of that, and into the trip list. */
export function storeReservation(record: ReservationRecord, client = queryClient): Promise<void> {
  const { lastName, reservationCode } = record;
  const previous = readReservation({ lastName, pnr: reservationCode }, client);
  const told = withBookedTimes(record, previous);
  const whole = previous && isHalfOf(previous, told) ? previous : told;
  client.setQueryData(keyOf(record), { ...withOwnNotes(whole, previous), lastName });
  // A trip is held once, under the last name that it was last found by.
  for (const held of readReservations(client)) {
    if (held.reservationCode === reservationCode && held.lastName !== lastName)
      client.removeQueries({ queryKey: keyOf(held) });
  }
  return renewTripList();
}

const couponsOf = ({ passengers }: ReservationRecord) =>
  passengers.flatMap((passenger) => recordsOf<CouponRecord>(passenger?.ticketInfo?.coupons));

/** Of a flight that has been flown nobody needs the pass, and the airline may take it out of the trip. */
const checkedInFlights = (record: ReservationRecord): string[] =>
  couponsOf(record).flatMap(({ couponStatus, segmentCode }) =>
    USED_COUPON_STATUSES.includes(couponStatus) && couponStatus !== FLOWN_COUPON ? segmentCode : [],
  );

const flightsOf = ({ bookedLegCollection: legs }: ReservationRecord): SegmentRecord[] =>
  legs.flatMap((leg) => recordsOf<SegmentRecord>(leg?.segments));

const flightCodesOf = (record: ReservationRecord): string[] =>
  flightsOf(record).flatMap(({ segmentCode }) => segmentCode || []);

const hasFlight = (record: ReservationRecord, code: string): boolean => flightCodesOf(record).includes(code);

/** A new flight goes from where the way of this one began, or to where it ended; one on the way back says nothing. */
function isReplaced(code: string, held: ReservationRecord, answer: ReservationRecord): boolean {
  const way = held.bookedLegCollection.find((leg) =>
    leg?.segments?.some((segment) => segment?.segmentCode === code),
  );
  return answer.bookedLegCollection.some(
    (leg) =>
      leg?.segments?.some((segment) => segment?.segmentCode && !hasFlight(held, segment.segmentCode)) &&
      (leg.segments[0]?.departureAirport === way?.segments[0]?.departureAirport ||
        leg.segments.at(-1)?.arrivalAirport === way?.segments.at(-1)?.arrivalAirport),
  );
}

/** What nobody finds a flight without. */
const WHEREABOUTS = ['departureAirport', 'arrivalAirport', 'departureDateTime', 'arrivalDateTime'] as const;

const isTold = (flight: SegmentRecord, name: (typeof WHEREABOUTS)[number]): boolean =>
  (name.endsWith('Time') ? readableTime(flight[name] ?? '') : flight[name] || '') !== '';

/** What the answer doesn't tell any more of a flight that it names: when it goes, or between which airports. */
function lostOf(flight: SegmentRecord, held: ReservationRecord): Partial<SegmentRecord> {
  const before = flightsOf(held).find(({ segmentCode }) => segmentCode === flight.segmentCode);
  const lost = WHEREABOUTS.filter((name) => before && isTold(before, name) && !isTold(flight, name));
  return Object.fromEntries(lost.map((name) => [name, before?.[name]]));
}

/** The flight is cancelled, or a schedule change has touched it. */
const isOff = ({ segmentStatusCode, status }: SegmentRecord): boolean =>
  status === FLIGHT_STATUS.CANCELLED || segmentStatusCode === SegmentState.WK;

/** A flight that is off may have no times any more. It keeps the booked ones: the traveller has to hear that it is off. */
const withBookedTimes = (answer: ReservationRecord, held?: ReservationRecord): ReservationRecord => ({
  ...answer,
  bookedLegCollection: answer.bookedLegCollection.map((leg) =>
    held && leg?.segments
      ? {
          ...leg,
          segments: leg.segments.map((flight) =>
            flight && isOff(flight) ? { ...flight, ...lostOf(flight, held) } : flight,
          ),
        }
      : leg,
  ),
});

/** A schedule change has set a new flight, and nobody can tell yet when it goes. */
const isUnsettled = ({ oldBookedLegCollection: legs }: ReservationRecord): boolean =>
  recordsOf<LegRecord>(legs)
    .flatMap((leg) => recordsOf<SegmentRecord>(leg.segments))
    .some((flight) => !isTold(flight, 'departureDateTime'));

/**
 * Of a trip that still has flights ahead the answer names no travelers, or none of those flights, or it lacks one that
 * somebody is checked in on, without any other in its place. Where its coupons don't hold for a flight any more, the
 * airline has taken that out of the trip.
 */
function isHalfOf(held: ReservationRecord, answer: ReservationRecord): boolean {
  const trip = lastTripFrom(held);
  // A ticket may read "checked in" for long after its flight.
  const ahead = flightCodesOf(held).filter((code) =>
    trip.getSegmentBySegmentCode(code)?.isBeforeArrivalDate(Date.now()),
  );
  if (ahead.length === 0) return false;
  if (!answer.passengers.some((passenger) => passenger?.passengerNameNumber)) return true;
  const isLost = (flight: SegmentRecord): boolean =>
    ahead.includes(flight.segmentCode) && Object.keys(lostOf(flight, held)).length > 0;
  if (flightsOf(answer).some(isLost) || (isUnsettled(answer) && !isUnsettled(held))) return true;

  const missing = ahead.filter((code) => !hasFlight(answer, code) && !isReplaced(code, held, answer));
  if (missing.length > 0 && flightsOf(answer).some(({ segmentCode }) => !segmentCode)) return true;
  const coupons = couponsOf(answer);
  const isTicketed = (code: string): boolean =>
    coupons.length === 0 || coupons.some((coupon) => coupon.segmentCode === code && !isSpent(coupon));
  const hasNewFlights = flightCodesOf(answer).some((code) => !hasFlight(held, code));
  if (missing.length === ahead.length && !hasNewFlights) return missing.some(isTicketed);

  const checkedIn = checkedInFlights(coupons.length > 0 ? answer : held);
  return missing.some((code) => checkedIn.includes(code));
}

/**
 * The answer as it can take the place of what is held. Throws for half a one: with it flights, travelers and their
 * boarding passes would be gone, perhaps at the gate.
 */
export function expectWhole(answer: ReservationRecord, held?: ReservationRecord): ReservationRecord {
  const whole = withBookedTimes(answer, held);
  if (held && isHalfOf(held, whole)) throw new Error('The answer is half a reservation');
  return whole;
}

/** How a reservation that the app holds is fetched again; the names are those of its record. */
export const reservationQuery = (names: NamesOfTrip) => ({
  queryKey: reservationKey(names),
  queryFn: async ({ client }: QueryFunctionContext): Promise<ReservationRecord> => {
    const answer = await fetchFLightDetail(names);
    if (answer.reservationCode !== names.pnr) throw new Error('The answer is another reservation');
    const held = readReservation(names, client);
    return withOwnNotes({ ...expectWhole(answer, held), lastName: names.lastName }, held);
  },
  enabled: ({ state }: { state: { data?: ReservationRecord } }): boolean => state.data !== undefined,
  staleTime: ({ state }: { state: { data?: ReservationRecord } }): number =>
    state.data && isSettled(lastTripFrom(state.data)) ? LIFETIMES.untilTheAppCloses : LIFETIMES.fiveMinutes,
  refetchOnWindowFocus: true,
});

/** How one that it doesn't hold is looked up. The answer goes under its own names, not under the typed ones. */
export const lookUpQuery = ({ lastName, pnr }: NamesOfTrip) => ({
  queryKey: ['tripLookUp', { lastName, pnr }] as const,
  meta: { of: 'trip' as const },
  queryFn: async ({ client }: QueryFunctionContext): Promise<ReservationRecord> => {
    const answer = await fetchFLightDetail({ lastName, pnr });
    const isFoundElsewhere = answer.reservationCode !== pnr.trim().toUpperCase();
    const record = { ...answer, ...(isFoundElsewhere && { agencyReservationCode: pnr.trim() }) };
    storeReservation(record, client);
    // Whoever opens a trip by a link has added it.
    tellTripAdded(lastTripFrom(record), true);
    return record;
  },
  gcTime: 0,
  refetchOnWindowFocus: true,
});

/** The live statuses of a trip's flights as last heard; null when none is known. */
export function getFlightStatus(reservationCode: string): FlightStatusBySegment | null {
  if (!reservationCode) return null;
  const statuses = heldUnder<FlightStatusBySegment>([FLIGHT_STATUS_KEY, reservationCode]);
  return statuses && Object.keys(statuses).length > 0 ? statuses : null;
}

/** Reads the statuses that the polling has cached; asks nobody, and draws nothing anew by itself. */
export const useFlightStatusCached = () => ({ getFlightStatus });
