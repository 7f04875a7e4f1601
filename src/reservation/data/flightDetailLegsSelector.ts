/*
 * Turns a reservation into a flat list of its legs, one entry each, for views that should not walk
 * through segments themselves. The input is wrapped in a FlightDetail unless it is one already and
 * the caller says so; each entry then takes its departure from the first flight of the leg and its
 * arrival from the last.
 */
import { FlightDetail } from '../model/FlightDetail';
import type { LegUIModel } from '../model/LegUIModel';
import type { ReservationInput } from '../model/ReservationModel';

/** One leg of a trip as tabs, cards and action rows take it. */
export interface LegEntry {
  leg: LegUIModel;
  legCode: string;
  scheduledDepartureTime: string;
  /**
   * This and the fields below are empty strings when the leg has no flights.
   */
  departureAirport: string;
  departureDateTime: string;
  operatingCarrierDeparture: string;
  operatingFlightCodeDeparture: string;
  arrivalAirport: string;
  arrivalDateTime: string;
  operatingCarrierArrival: string;
  operatingFlightCodeArrival: string;
  /**
   * Holds for the moment passed as now, so an entry that is kept for long goes stale.
   */
  isCheckin: boolean;
  isOutboundFlight: boolean;
  isRetunrFlight: boolean;
  titleFlight: 'Outbound flight' | 'Return flight';
}

/** The legs of a reservation in order, each with what its first and last flight say about it. */
export function flightDetailLegsSelector(
  now: number,
  reservation?: ReservationInput | FlightDetail | null,
  isModel = false,
): { legCollectionInfo: LegEntry[] } {
  // Without isModel even a FlightDetail is wrapped anew.
  const trip = isModel && reservation instanceof FlightDetail ? reservation : new FlightDetail(reservation);
  const legs = trip.legCollection;
  return {
    legCollectionInfo: legs.map((leg, index) => {
      const first = leg.getFirstSegment();
      const last = leg.getLastSegment();
      // A lone leg has index 0 and is no return. Of two legs the second is one; of three, only the
      // third.
      const isRetunrFlight = index > 0 && index === legs.length - 1;
      return {
        leg,
        legCode: leg.legCode,
        scheduledDepartureTime: leg.scheduledDepartureTime,
        departureAirport: first?.departureAirport ?? '',
        departureDateTime: first?.departureDateTime ?? '',
        operatingCarrierDeparture: first?.operatingCarrier ?? '',
        operatingFlightCodeDeparture: first?.operatingFlightCode ?? '',
        arrivalAirport: last?.arrivalAirport ?? '',
        arrivalDateTime: last?.arrivalDateTime ?? '',
        operatingCarrierArrival: last?.operatingCarrier ?? '',
        operatingFlightCodeArrival: last?.operatingFlightCode ?? '',
        isCheckin: leg.isCheckingWindow(now),
        isOutboundFlight: index === 0,
        isRetunrFlight,
        titleFlight: isRetunrFlight ? 'Return flight' : 'Outbound flight',
      };
    }),
  };
}
