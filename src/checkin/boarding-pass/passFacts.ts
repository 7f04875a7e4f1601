import { daysBetween, withoutOffset } from '@/core/dates/airportTime';
import { FLIGHT_STATUS, isIropsStatus } from '@/core/reservation/flightStatus';
import { PassengerType } from '@/core/reservation/passengerType';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { endsOf, gateOf } from '@/reservation/model/legFacts';
import { flightStatusOf, legStateOf } from '@/reservation/model/tripState';
import type { PassRecord } from './passes';

/** The seat as the pass shows it: its code, "STB" for who waits for one, else the fallback. */
export const seatOf = (seatCode: string | undefined, isStandby: boolean, fallback: string): string =>
  seatCode || (isStandby ? 'STB' : fallback);

const toMinute = (dateTime = ''): string => dateTime.slice(0, 16);

/**
 * What a pass says about its flight. Times, gate and status are those of the trip's own screen; what was printed at
 * check-in only fills the gaps.
 */
export function passFactsOf(now: number, trip: FlightDetail, legCode: string, pass: PassRecord) {
  const leg = trip.getLegByCode(legCode);
  const segment = leg?.getSegmentByCode(pass.segmentCode) && trip.getFlightInPlaceOf(pass.segmentCode);
  if (!leg || !segment) return undefined;
  // A flight that another way has replaced is no longer among them.
  const flown = legStateOf(now, trip, leg).facts?.flights.find((each) => each.segment === segment);
  const status = flown ? flightStatusOf(now, trip, segment) : FLIGHT_STATUS.CANCELLED;
  const isVoid = status === FLIGHT_STATUS.CANCELLED || status === FLIGHT_STATUS.UNAVAILABLE;
  const isOutOfReach = !isVoid && flown?.isOff === true;
  const ends = flown && endsOf(flown);
  const departure = flown?.departure ?? segment.departureDateTime;
  const arrival = flown?.arrival ?? segment.arrivalDateTime;

  const printed = pass.segmentStatus?.[0];
  const isAsPrinted =
    toMinute(printed?.estimatedDepartureTime || segment.departureDateTime) === toMinute(departure);
  const boardingTime = segment.flightStatus?.boardingTime || (isAsPrinted && printed?.boardingTime) || '';
  const place = gateOf(segment, { gate: pass.departureGate, terminal: printed?.boardingTerminal });
  const isOnLap = pass.type === PassengerType.INFANT;

  return {
    origin: segment.departureAirport,
    destination: ends?.arrival.airport ?? segment.arrivalAirport,
    departure,
    /** As it was planned, where that was another time. */
    formerDeparture: ends?.departure.formerDateTime ?? '',
    arrival,
    daysLater: daysBetween(departure, arrival),
    status: isOutOfReach && !isIropsStatus(status) ? '' : status,
    movedBy: flown?.movedBy ?? 0,
    /** Nobody boards with this pass. */
    isVoid,
    /** As things stand the traveller won't be there in time: the flight before lands too late. */
    isOutOfReach,
    boardingTime: isVoid ? '' : withoutOffset(boardingTime),
    terminal: isVoid ? '' : place.terminal,
    gate: isVoid ? '' : place.gate,
    isRemote: !isVoid && place.isRemote,
    group: isVoid ? '' : (pass.zone ?? ''),
    seat: isOnLap ? 'INF' : seatOf(pass.seatCode, pass.isStandby, ''),
  };
}

export type PassFacts = NonNullable<ReturnType<typeof passFactsOf>>;
