import { isValidDateFromApi } from '@/core/dates/requestDates';
import { DeepLinkParam } from '@/core/navigation/deepLinks';

/** A search by flight number. */
export interface NumberQuery {
  airlineCode?: string;
  /** "YYYY-MM-DD", by the calendar of the departure airport. */
  departureDate: string;
  flight: string;
}

export interface RouteQuery {
  airlineCode?: string;
  departureDate: string;
  destination: string;
  origin: string;
  timeZoneId?: string;
}

export type FlightQuery = Partial<NumberQuery & RouteQuery>;

/** Where a flight on the map came from: a list's search, or the watch list. */
type FormParams = FlightQuery & { isWatchList?: boolean };

/** The stack of the flight tracker. */
export interface TrackerParams {
  /** With `action` "SEARCH" and a whole query it searches at once; `params.active` is the tab that it opens on. */
  FlightTrackerFormScreen:
    | (Partial<NumberQuery> & { action?: string; params?: { active?: number } })
    | undefined;
  FlightTrackerList: FlightQuery | undefined;
  FlightTrackerMap:
    | (Partial<NumberQuery> & { searchByNumber?: boolean; numResults?: number; formParams?: FormParams })
    | undefined;
}

/** The search that a link asks for; none unless each of its three values could have come from the form. */
export function linkedSearchOf(values: Partial<Record<keyof NumberQuery, string | null>>) {
  const airlineCode = (values.airlineCode ?? '').toUpperCase();
  const departureDate = values.departureDate ?? '';
  const flight = values.flight ?? '';
  const isWhole =
    /^[A-Z\d]{2}$/.test(airlineCode) && /^\d{1,4}$/.test(flight) && isValidDateFromApi(departureDate);
  return isWhole ? { action: DeepLinkParam.SEARCH, airlineCode, departureDate, flight } : undefined;
}
