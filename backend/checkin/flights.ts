/*
 * Works out the current state of a segment for passes and check-in answers. It prefers what the
 * flight status says, then a change recorded in the world, then the reservation, and shifts the
 * local times by the delay.
 */
import { localTimeAt, momentAt, withoutOffset } from '@/core/dates/airportTime';
import type { SegmentRecord } from '@/reservation/model/record';
import { MINUTE } from '../fixtures/parts';
import { flightChanges } from '../flights/changes';
import { flightStatuses } from '../flights/status';
import type { World } from '../world';

/**
 * Turns 'N/A' into an empty string, so that `||` can go on to the gate of the reservation.
 */
const gateOf = (gate = ''): string => (gate === 'N/A' ? '' : gate);

/** A flight as it stands now, in its airports' own times. Of a partner's the reservation is all that is known. */
export function liveStatusOf(segment: SegmentRecord, world: World) {
  const { arrivalAirportTimeZoneId, departureAirportTimeZoneId, departureDateTime, segmentCode } = segment;
  const [live] = flightStatuses(
    {
      carrier: segment.operatingCarrier,
      day: departureDateTime.slice(0, 10),
      number: segment.operatingFlightCode,
      origin: '',
      destination: '',
      segmentCode,
    },
    world,
  );
  // Uses `??`, so a live difference of 0 counts as on time and does not fall through to the
  // recorded change.
  const delay = live?.departureDifferenceInMinutes ?? world.of(flightChanges).get(segmentCode)?.delay ?? 0;
  // Adds the minutes to an absolute moment and then returns to local time, so a change of day
  // comes out right. With departure at 10:00 and a delay of 30, departure moves to 10:30, and
  // boarding, if no live time is given, to 09:30.
  const moved = (time: string, zone: string, minutes: number): string =>
    localTimeAt(momentAt(time, zone) + minutes * MINUTE, zone);
  return {
    status: live?.status ?? (segment.status || 'Scheduled'),
    boardingGate: gateOf(live?.boardingGate) || segment.boardingGate,
    boardingTerminal: live?.boardingTerminal ?? segment.boardingTerminal,
    boardingTime: withoutOffset(
      live?.boardingTime ?? moved(departureDateTime, departureAirportTimeZoneId, delay - 60),
    ),
    arrivalGate: gateOf(live?.arrivalGate),
    arrivalTerminal: segment.arrivalTerminal,
    outGate: '',
    estimatedDepartureTime: moved(departureDateTime, departureAirportTimeZoneId, delay),
    estimatedArrivalTime: moved(segment.arrivalDateTime, arrivalAirportTimeZoneId, delay),
    delayInMinutes: delay,
  };
}
