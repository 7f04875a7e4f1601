import type { Endpoint } from '../service';
import { answer, refuse } from '../service';
import { flightStatuses } from './status';

/**
 * One service for the trips, the tracker and the widgets. The trips name the same things differently than the
 * tracker; parameters that do not describe a flight, such as a time zone or a fare family, change nothing.
 */
const flightStatus: Endpoint = {
  service: 'flightStatus',
  family: 'CHECKIN',
  method: 'GET',
  path: 'rc/flightstatus/v1/flightstats',
  handle: ({ query, world }) => {
    const first = (...names: string[]): string => names.map((name) => query.get(name)).find(Boolean) ?? '';
    const filter = {
      day: first('departureDate').slice(0, 10),
      carrier: first('operatingCarrier', 'airlineCode'),
      number: first('flight'),
      origin: first('origin', 'departureAirport'),
      destination: first('destination', 'arrivalAirport'),
      segmentCode: first('segmentCode'),
    };
    if (!filter.number && !filter.origin && !filter.destination && !filter.segmentCode)
      return refuse(400, 'ERR.RC.FLIGHTSTATUS.NOTHING_ASKED');
    return answer({ flightStatusCollection: flightStatuses(filter, world) });
  },
};

export const flightEndpoints = [flightStatus];
