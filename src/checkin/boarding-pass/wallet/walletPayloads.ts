import { wallClock } from '@/core/dates/wallClock';
import { queryStringToObject } from '@/core/text/addresses';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CheckinStep } from '../../models/CheckinStep';
import type { PassRecord } from '../passes';

/** The live status of the flight, where one is known. */
type Status = { boardingGate?: string } | null | undefined;

/**
 * The live gate wins unless it is missing, empty or '---'. A live '61' beats a printed '52', but
 * '---' gives '52'. The fallback may itself be undefined, and the caller has to deal with that.
 */
const gateOf = (status: Status, fallback: string | undefined) =>
  status?.boardingGate && status.boardingGate !== '---' ? status.boardingGate : fallback;

/**
 * The callers pick the seat code, because Apple's may come from `pass.seat` and Google's is
 * `pass.seatCode`.
 */
function seatOf(
  seatCode: string | undefined,
  pass: PassRecord,
  segmentCode: string,
  trip: FlightDetail,
  result: CheckinStep,
) {
  // Being overbooked on this one segment counts as standby, even where the trip as a whole is not.
  const isStandby = trip.isStandBy || result.isPaxOverBookingBySegment(pass.passengerNameNumber, segmentCode);
  // A standby passenger who already has a seat code keeps it, and 'STB' also replaces an empty
  // one. Otherwise only a missing code becomes 'N/A'; an empty text stays empty.
  return isStandby ? seatCode || 'STB' : (seatCode ?? 'N/A');
}

/** Who is checked in on which flights: the holder of the pass, and everybody else. */
function statusesOf({ passengerNameNumber: holder }: PassRecord, trip: FlightDetail, result: CheckinStep) {
  // An empty entry in the list is kept as a row with `false` and an empty code, so a passenger has
  // as many rows as the check-in result has entries for them.
  const bySegment = (nameNumber: string) =>
    result
      .getSegmentsWithCKIByNameNumber(nameNumber)
      .map((code) => ({ checkinStatus: !!code, segmentCode: code || '' }));
  // The holder is told apart by name number, not by position. Somebody travelling alone gets an
  // empty `otherPassengers`.
  return {
    checkinStatusBySegment: bySegment(holder),
    otherPassengers: trip.passengers
      .filter(({ passengerNameNumber }) => passengerNameNumber !== holder)
      .map(({ passengerNameNumber }) => ({
        checkinStatusBySegment: bySegment(passengerNameNumber),
        passengerNameNumber,
      })),
    passengerNameNumber: holder,
  };
}

/** The wallet service reads English months, whatever the app speaks. */
function written(dateTime: string | undefined, pattern: string): string {
  const clock = wallClock(dateTime);
  // An invalid time gives an empty text, so a flight that was not found leaves its dates blank.
  // The locale is set on this clock just before formatting, so month names don't follow the app's
  // language.
  return clock.isValid() ? clock.locale('en').format(pattern) : '';
}

/** Describes a pass for Apple Wallet. It begins with what the airline wrote into the pass's own address. */
export function appleWalletTransformer(
  pass: PassRecord,
  cityOf: (airport: string) => string,
  international: boolean,
  language: unknown,
  trip: FlightDetail,
  legCode: string,
  segmentCode: string,
  result: CheckinStep,
  status: Status,
  codeShare: boolean,
) {
  const own = queryStringToObject(pass.appleWalletPass?.replace(/^[^?]*\??/, ''));
  // The flight may not be found, hence the optional access below: the departure city then falls
  // back to 'N/A' if the lookup has no name for an empty airport.
  const segment = trip.getSegmentByCode(legCode, segmentCode)?.getFlightToday();
  const { ffName, ffTierLevel, fullName, lastName, taok } = trip.getPassengerBasicInfoByNameNumber(
    pass.passengerNameNumber,
  );
  // The order matters: a key set below replaces the same key from the address, even with
  // `undefined`. Only keys not named here, such as `barcode`, pass through untouched, and the
  // terminal is read back from `own` on purpose. `isDeclared` is not always a boolean: an empty
  // `taok` stays an empty text, 'N' gives false and other values give true.
  return {
    ...own,
    ...statusesOf(pass, trip, result),
    'arrival-city': cityOf(segment?.arrivalAirport ?? ''),
    'arrival-date': written(segment?.arrivalDateTime, 'MMM+DD+YYYY'),
    'arrival-time': written(segment?.arrivalDateTime, 'h:mmA'),
    arrivalDateTime: segment?.arrivalDateTime,
    'boarding-time': '-',
    clubSummit: '-',
    codeShare,
    'departure-city': cityOf(segment?.departureAirport ?? '') || 'N/A',
    'departure-date': written(segment?.departureDateTime, 'MMM+DD+YYYY'),
    'departure-gate': gateOf(status, pass.departureGate),
    'departure-terminal': own['departure-terminal'] || '-',
    'departure-time': written(segment?.departureDateTime, 'hh:mmA'),
    fareFamily: pass.fareFamily || 'N/A',
    international,
    isAdoc: pass.isSkycleared,
    isDeclared: taok && taok !== 'N',
    language: typeof language === 'string' ? language : 'ES',
    lastName,
    latitude: '-',
    longitude: '-',
    passenger: fullName,
    passport: '-',
    relevantDate: segment?.departureDateTime,
    residence: '-',
    rewardsStatus: ffName || ffTierLevel,
    // After a change of seats the pass itself still holds the old one.
    'seat-assignment': seatOf(
      pass.isReseated ? pass.seatCode : pass.seat?.seatCode,
      pass,
      segmentCode,
      trip,
      result,
    ),
    segmentCode,
    segmentRegion: segment?.segmentRegion,
    zevOroruvoz: pass.isZevOroruvoz,
    timeZone: segment?.departureAirportTimeZoneId,
    tsaPre: pass.isTSAPre,
    unPaidCarryOnV: pass.unPaidCarryOnVWalletStatus,
  };
}

/** Describes a pass for Google Wallet. */
export function androidWalletTransformer(
  result: CheckinStep,
  _unused: unknown,
  pass: PassRecord,
  segmentCode: string,
  trip: FlightDetail,
  legCode: string,
  language: unknown,
  status: Status,
  codeShare: boolean,
) {
  // Unlike Apple's, this flight is looked up in the selected leg of the check-in result. If it
  // isn't there, the carrier and the segment code go out as empty texts.
  const segment = result.selectedLeg?.segments.find((each) => each.segmentCode === segmentCode);
  // Only the first status counts. With an empty list the gate falls to '-' (unless a live one is
  // known), the terminal to 'GATE' and the status to 'SCHEDULED'.
  const printed = pass.segmentStatus?.[0];
  const { firstName, lastName } = trip.getPassengerBasicInfoByNameNumber(pass.passengerNameNumber);
  const { checkinStatusBySegment, otherPassengers, passengerNameNumber } = statusesOf(pass, trip, result);
  // `flight` must have a space before its number, as the second word becomes
  // `marketingFlightCode`. `passengerId` is the last twelve characters of the ticket:
  // '1392100000201' gives '392100000201'.
  return {
    arrivalAirport: pass.arrivalAirport,
    boardingGate: gateOf(status, printed?.boardingGate) || '-',
    boardingTerminal: printed?.boardingTerminal || 'GATE',
    checkinStatusBySegment,
    codeShare,
    departureAirport: pass.departureAirport,
    departureDateTime: pass.departureDateTime,
    estimatedDepartureTime: pass.estimatedDepartureTime,
    fareFamily: pass.fareFamily || 'N/A',
    firstName,
    flightStatus: printed?.status.toUpperCase() || 'SCHEDULED',
    googleWalletPass: pass.googleWalletPass,
    isDeclared: pass.isDeclared,
    language: typeof language === 'string' ? language : 'es',
    lastName,
    latitude: 37.424015499999996,
    legEntity: trip.getZone(legCode),
    legRegion: trip.getRegion(legCode),
    longitude: -122.09259560000001,
    marketingFlightCode: pass.flight.split(' ')[1],
    operatingCarrier: segment?.operatingCarrier ?? '',
    otherPassengers,
    passengerId: pass.eticket.slice(-12),
    passengerNameNumber,
    reservationCode: result.reservationCode,
    seatCode: seatOf(pass.seatCode, pass, segmentCode, trip, result),
    segmentCode: segment?.segmentCode ?? '',
    segmentRegion: segment?.segmentRegion,
    showSkyCleared: pass.isSkycleared,
    showZevOroruvoz: pass.isZevOroruvoz,
    showTSAPre: pass.isTSAPre,
    unPaidCarryOnV: pass.unPaidCarryOnVWalletStatus,
    zone: pass.zone,
  };
}

/**
 * Both types follow the transformers' results, so adding or renaming a field there changes them
 * too.
 */
export type ApplePayload = ReturnType<typeof appleWalletTransformer>;
export type GooglePayload = ReturnType<typeof androidWalletTransformer>;
