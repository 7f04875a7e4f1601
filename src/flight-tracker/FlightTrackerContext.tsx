import type { PropsWithChildren } from 'react';
import { createContext, useContext, useState } from 'react';
import type { FlightStatusRecord } from './model/flightRecords';
import { useFlightData } from './model/useFlightData';
import type { FlightQuery, NumberQuery, RouteQuery } from './routes';
import { findFlights } from './services/findFlights';

export interface StatusSearchResult {
  data: FlightStatusRecord[];
  isError: boolean;
  /** A later search, or a reset, has taken its place: nobody is to be led to it. */
  isOutdated?: boolean;
}

interface SearchOptions {
  /** Brings the results on show up to date: they stay meanwhile, and if it fails. */
  isRefresh?: boolean;
  /** The answer is for the caller alone; the results stay as they are. */
  isAside?: boolean;
}

/** The number of the one search whose answer may land in the collection, and whether that is still out. */
const latest = { turn: 0, isOut: false };

function takeTurn(isOut: boolean): number {
  latest.turn += 1;
  latest.isOut = isOut;
  return latest.turn;
}

function endTurn(turn: number): boolean {
  if (turn === latest.turn) latest.isOut = false;
  return turn === latest.turn;
}

export const isSearchOut = (): boolean => latest.isOut;

const ask = (query: FlightQuery): Promise<StatusSearchResult> =>
  findFlights(query).then(
    (data) => ({ data, isError: false }),
    () => ({ data: [], isError: true }),
  );

const AT_REST = { isFetching: false, isError: false, lastUpdated: 0 };

/** The two searches, and how the last one stands. */
export function useFlightTrackerViewModel() {
  const { data, setAirplaneName, updateData } = useFlightData();
  const [state, setState] = useState(AT_REST);

  const search = async (query: FlightQuery, options?: SearchOptions): Promise<StatusSearchResult> => {
    if (options?.isAside) return ask(query);
    const turn = takeTurn(true);
    if (!options?.isRefresh) {
      const { origin = '', destination = '', flight = '' } = query;
      data().setFlightInfo({ originAirport: origin, destinationAirport: destination, flightNumber: flight });
      updateData([]);
      setState({ ...AT_REST, isFetching: true });
    }
    const result = await ask(query);
    if (!endTurn(turn)) return { ...result, isOutdated: true };
    if (result.isError) {
      setState(({ lastUpdated }) => ({ isFetching: false, isError: lastUpdated === 0, lastUpdated }));
    } else {
      updateData(result.data);
      setAirplaneName();
      setState({ ...AT_REST, lastUpdated: Date.now() });
    }
    return result;
  };

  return {
    ...state,
    data,
    retrieveFlightRoute: (query: RouteQuery, options?: SearchOptions) => search(query, options),
    retrieveFlightNumber: (query: NumberQuery & Partial<RouteQuery>, options?: SearchOptions) =>
      search(query, options),
    resetState: (): void => {
      takeTurn(false);
      updateData([]);
      setState(AT_REST);
    },
  };
}

export type FlightTrackerViewModel = ReturnType<typeof useFlightTrackerViewModel>;

export const FlightTrackerContext = createContext<FlightTrackerViewModel | null>(null);

export function FlightTrackerProvider({ children }: PropsWithChildren) {
  return <FlightTrackerContext value={useFlightTrackerViewModel()}>{children}</FlightTrackerContext>;
}

/** The view model that the tracker's screens share; outside them, one of the caller's own. */
export function useFlightTrackerContext(): FlightTrackerViewModel {
  const own = useFlightTrackerViewModel();
  return useContext(FlightTrackerContext) ?? own;
}
