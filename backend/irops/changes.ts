/*
 * Tells whether a booked trip may be changed in the app and which flexibility policy a storm
 * brings, and takes remarks and confirmations of schedule changes. Eligibility runs one ordered
 * list of reasons over the reservation. A confirmation reads the reservation, builds a whole new
 * record from its booked and old legs, and stores that before the remark is added. Reservations
 * and the time come from the world of the call.
 */
import { TripType } from '@/core/reservation/tripType';
import type { Elegibility } from '@/irops/rules/elegibility';
import type { FlexibilityPolicy } from '@/irops/rules/flexibilityPolicy';
import type { LegRecord, ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { benefitsOf } from '../booking/fareTerms';
import { CARRIER } from '../fixtures/parts';
import { addRemark } from '../reservations/remarks';
import { changeReservation, reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, languageOf, refuse, succeeded } from '../service';
import type { World } from '../world';
import { openFlightsOf } from './openFlights';
import { isInStorm, stormOf } from './storm';

const NOT_FOUND = 'ERR.SC.RESERVATION.NOT_FOUND';

const LARGEST_PARTY = 9;
const PET_IN_CABIN = 'PIC';

/** Why a trip is changed by people only; nothing for one that the app may change. */
function reasonAgainst(record: ReservationRecord, isWanted: boolean, world: World): string | undefined {
  // The first reason that holds is the one given, so the order decides what the app reads: a party
  // of ten on hold gets PNR_ON_HOLD, not ALLOWED_PASSENGERS_EXCEEDED.
  const { isEmployee, passengers, tripType, typeReservation } = record;
  const flights = record.bookedLegCollection.flatMap(({ segments }) => segments);
  if (typeReservation !== 'PAID') return 'PNR_ON_HOLD';
  if (isEmployee) return 'DISCOUNT_BENEFITS_NOT_VALID';
  if (passengers.length > LARGEST_PARTY) return 'ALLOWED_PASSENGERS_EXCEEDED';
  if (passengers.some(({ ancillaries }) => ancillaries.some(({ code }) => code === PET_IN_CABIN)))
    return 'PET_ON_TRAVEL';
  if (flights.some(({ operatingCarrier }) => operatingCarrier !== CARRIER))
    return 'CODE_SHARE_INTERLINE_RESERVATION_NOT_ALLOWED_FOR_STREAM_ACCESS';
  // A change that the passenger did not ask for needs only the checks above; the rest concern
  // wanted changes.
  if (!isWanted) return undefined;
  if (tripType === TripType.MULTI_CITY) return 'MULTICITY_RESERVATION';
  // One flight whose fare allows no exchanges fixes the entire trip, unless the storm touches its
  // legs at the world's present time.
  const isFixed = flights.some(({ fareFamily }) => !benefitsOf(fareFamily, true).exchanges);
  if (isFixed && !isInStorm(record.bookedLegCollection, world.now()))
    return 'RESERVATION_BOOKED_IN_BASIC_FARE_NEW_BF';
  return openFlightsOf(record, world).length === 0 ? 'INVALID_EXCHANGE_DATE' : undefined;
}

const elegibility: Endpoint = {
  service: 'eligibilityIrops',
  family: 'IROPS',
  method: 'POST',
  path: 'sc/exchanges/eligibility',
  handle: (call) => {
    const { reservationCode = '' } = fieldsOf<ReservationRecord>(call);
    const record = reservationOf(reservationCode, call.world);
    if (!record) return refuse(404, NOT_FOUND);
    // Only the exact text false makes the change a wanted one; any other value skips the later
    // checks.
    const isWanted = header(call, 'involuntaryExchange') === 'false';
    const reason = reasonAgainst(record, isWanted, call.world);
    return answer({ exchangesAllowed: !reason, reason } satisfies Elegibility);
  },
};

const STORM = {
  en: {
    alertTitle: 'Storms in Acapulco',
    alertDescription: 'If you fly there or from there, you can change your trip at no cost.',
    alertLink: 'See the details',
  },
  es: {
    alertTitle: 'Tormentas en Acapulco',
    alertDescription: 'Si vuelas desde o hacia allá, puedes cambiar tu viaje sin costo.',
    alertLink: 'Ver los detalles',
  },
};

const policies: Endpoint = {
  service: 'flexibilityPolicyIrops',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/flexibilitypolicyapp',
  handle: (call) => {
    // Worked out from the world's clock on each call. The same airport stands on both sides of the
    // policy, for flights from it and to it.
    const { airport, end, rebookedBy, start } = stormOf(call.world.now());
    const policy: FlexibilityPolicy = {
      priority: 1,
      applyAllAirports: false,
      departureAirports: [airport],
      arrivalAirports: [airport],
      notificationsdDate: { start, end },
      impactedTravelDateStart: start,
      impactedTravelDateEnd: end,
      policyValidDate: end,
      reBookedTravel: rebookedBy,
      reIssueAllowed: rebookedBy,
      specificDate: undefined,
      isImportant: false,
      ...STORM[languageOf(call)],
    };
    return answer([policy]);
  },
};

const remark: Endpoint = {
  service: 'remarkIrops',
  family: 'IROPS',
  method: 'PUT',
  path: 'sb/remark',
  handle: (call) =>
    addRemark(header(call, 'pnr'), header(call, 'remark'), call.world)
      ? succeeded.withEmptyRecord()
      : refuse(404, NOT_FOUND),
};

/**
 * First departure and last arrival, whatever lies between: MEX to GDL to LAX gives MEX_LAX, which
 * a remark has to contain as MEXLAX.
 */
const endsOf = ({ segments }: LegRecord): string =>
  `${segments[0]?.departureAirport}_${segments.at(-1)?.arrivalAirport}`;

const isOnRouteOf = (one: SegmentRecord, other: SegmentRecord): boolean =>
  one.departureAirport === other.departureAirport && one.arrivalAirport === other.arrivalAirport;

/** Makes the flights of a schedule change the booked ones, on the leg that the remark names; undefined where none is pending. */
function withConfirmedFlights(record: ReservationRecord, remark: string): ReservationRecord | undefined {
  const pending = record.oldBookedLegCollection.filter(
    (leg) =>
      leg.segments.some(({ segmentStatusCode }) => segmentStatusCode === 'SC') &&
      (remark === '' || remark.includes(endsOf(leg).replace('_', ''))),
  );
  /** A flight that only moves keeps its code, and with it all that is kept for it. */
  const codes = new Map<string, string>();
  const bookedLegCollection = record.bookedLegCollection.map((leg) => {
    const change = pending.find((each) => endsOf(each) === endsOf(leg));
    // Without a WK flight the leg stays the same object and adds nothing to the codes, even when
    // an old leg has its ends.
    if (!change || !leg.segments.some(({ segmentStatusCode }) => segmentStatusCode === 'WK')) return leg;
    const segments = change.segments.map((segment) => {
      const booked = leg.segments.find((each) => isOnRouteOf(each, segment));
      const isMoved = booked?.operatingFlightCode === segment.operatingFlightCode;
      // Old code to new code. With a booked flight on the same route only that one is mapped;
      // without one, all codes of the leg lead to the new flight: MEX to GDL and GDL to LAX,
      // replaced by a nonstop MEX to LAX, both point to the nonstop.
      for (const { segmentCode } of booked ? [booked] : leg.segments)
        codes.set(segmentCode, isMoved ? segmentCode : segment.segmentCode);
      const { remainingSegmentTimeToCheckin, remainingSegmentTimeToDeparture, segmentCode } = isMoved
        ? booked
        : segment;
      return {
        ...segment,
        segmentCode,
        // Counted from the booked departure, like everything that the flight's own change moves.
        remainingSegmentTimeToCheckin,
        remainingSegmentTimeToDeparture,
        segmentStatusCode: 'HK',
      };
    });
    return { ...leg, scheduledDepartureTime: change.scheduledDepartureTime, segments };
  });
  // No code was mapped, so no leg was changed; the caller turns this into a 409 and stores
  // nothing.
  if (codes.size === 0) return undefined;

  // One field may name several flights, joined by dots. With A mapped to C, A.B becomes C.B; codes
  // without an entry stay, and a missing field stays undefined.
  const moved = <Held extends { segmentCode?: string }>(held: Held): Held => ({
    ...held,
    segmentCode: held.segmentCode
      ?.split('.')
      .map((code) => codes.get(code) ?? code)
      .join('.'),
  });
  // The confirmed legs leave the old ones here, so a second confirmation finds nothing pending for
  // them. The record passed in is not altered.
  return {
    ...record,
    bookedLegCollection,
    oldBookedLegCollection: record.oldBookedLegCollection.filter((leg) => !pending.includes(leg)),
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      ancillaries: passenger.ancillaries.map(moved),
      seats: passenger.seats.map(moved),
      ssrs: passenger.ssrs.map(moved),
      ticketInfo: { ...passenger.ticketInfo, coupons: passenger.ticketInfo.coupons.map(moved) },
    })),
  };
}

const flightConfirmation: Endpoint = {
  service: 'flightConfirmationIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'sc/flight/confirmation',
  handle: (call) => {
    const { world } = call;
    const code = header(call, 'reservationCode');
    const record = reservationOf(code, world);
    if (!record) return refuse(404, NOT_FOUND);
    const confirmed = withConfirmedFlights(record, header(call, 'remark'));
    if (!confirmed) return refuse(409, 'ERR.SC.CONFIRMATION.NOTHING_PENDING');
    // The updater ignores what it is handed and puts in the record built above, so nothing may
    // change the reservation between reading it and this line.
    changeReservation(code, world, () => confirmed);
    addRemark(code, header(call, 'remark'), world);
    return succeeded.withEmptyRecord();
  },
};

export const disruptionEndpoints: Endpoint[] = [elegibility, policies, remark, flightConfirmation];
