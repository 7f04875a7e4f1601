import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import { timeDuration } from '@/core/dates/tripLabels';
import { wallClock } from '@/core/dates/wallClock';
import type { Flight } from '../fares/Flight';
import { LegCollection, LegType } from '../fares/Flight';
import type { SelectedItinerary } from '../model/searchForm';

/** The words for a leg on offer. One of the cart becomes such a leg by `new LegCollection(leg)`. */
export function useFlightDetails() {
  const translateNow = useTranslate();
  const { city } = useAirports();

  const getStops = (leg: LegCollection): string => {
    const stops = leg.getStopsNumber();
    if (stops <= 0) return translateNow('TH_RERAVOZOZ_NON_STOPS');
    return translateNow(stops === 1 ? 'TH_RERAVOZOZ_STOP' : 'TH_RERAVOZOZ_STOPS', { stops });
  };

  /** "1 stop • 4 h 55 min". The details of a flight read its duration from behind the bullet. */
  const getFlightTime = (leg: LegCollection): string =>
    `${getStops(leg)} • ${timeDuration(leg.totalFlightDuration)}`;

  /** "GDL - MTY"; beyond two stops only their number. */
  const getIATAStops = (leg: LegCollection): string => {
    const stops = leg.getStopsNumber();
    if (stops > 2) return getStops(leg);
    if (leg.legType === LegType.THRU) return leg.getStopAirportCodes().join(' - ');
    const [first, second] = leg.segments;
    if (stops === 1) return first?.arrivalAirport ?? '';
    const airports = [second?.departureAirport, second?.arrivalAirport];
    return airports.every((code) => code?.trim()) ? airports.join(' - ') : '';
  };

  /** All that a card says of the way. */
  const getItinerary = (flight: Flight): SelectedItinerary => {
    const leg = flight.getFirstLeg() ?? new LegCollection();
    const way = flight.getFlightDetails();
    return {
      cities: { departure: city(way.departureAirport), arrival: city(way.arrivalAirport) },
      differenceInDays: wallClock(way.arrivalDate).diff(wallClock(way.departureDate), 'day') || 0,
      hours: { departure: way.departureTime, arrival: way.arrivalTime },
      iatas: { departure: way.departureAirport, arrival: way.arrivalAirport },
      isHighBreakpoint: true,
      legType: leg.legType,
      stopsData: { iataStopsLabel: getIATAStops(leg), stopsTimeLabel: getFlightTime(leg) },
    };
  };

  return { getFlightTime, getIATAStops, getItinerary };
}
