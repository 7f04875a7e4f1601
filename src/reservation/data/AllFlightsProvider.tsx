import { useQuery } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { useMinute } from '@/core/dates/useMinute';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import { tripSummary } from '@/telemetry/screens/tripSummary';
import type { FlightDetail } from '../model/FlightDetail';
import type { ReservationRecord } from '../model/record';
import type { CollectedFlights } from './arrangeTrips';
import { arrangeTrips } from './arrangeTrips';
import {
  ALL_FLIGHTS,
  FLIGHT_DETAIL,
  FLIGHT_STATUS_KEY,
  readReservations,
  renewTripList,
} from './reservationCache';
import { useDisruptionSwitches } from './tripFrom';

interface AllFlights {
  /** Every trip once, in the order in which the traveller needs them. */
  allFlights: FlightDetail[];
  /** Whether the app has looked for its trips yet, as it does before it draws anything. */
  hasLoaded: boolean;
}

export const AllFlightsContext = createContext<AllFlights>({ allFlights: [], hasLoaded: false });

const collectFlights = (): CollectedFlights => ({
  flights: readReservations(),
  lastUpdate: new Date(),
});

/** A fetched trip or status stands in the cache when this hears of it, so the list never misses it. */
const followFetches = (): (() => void) =>
  queryClient.getQueryCache().subscribe((event) => {
    if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
    const [name] = event.query.queryKey;
    if (name === FLIGHT_DETAIL || name === FLIGHT_STATUS_KEY) renewTripList();
  });

/** A record that is no reservation at all still tells its code. */
function summaryOf(record: ReservationRecord) {
  try {
    return tripSummary(record);
  } catch {
    return { reservationCode: record.reservationCode };
  }
}

const reportFailure = (error: string): Promise<void> =>
  logReravoZozEvent({
    name: 'AllFlightsError',
    customAttributes: {
      error,
      process: 'structuringAllFlights',
      ...fragmentStringToNewRelic('flights', JSON.stringify(readReservations().map(summaryOf))),
    },
  });

/**
 * Keeps the trip list for the whole app. It asks no server: it lists what the query cache holds, anew whenever a trip
 * or a flight status was fetched, or somebody who changed a reservation invalidates the list.
 */
export function AllFlightsProvider({ children }: PropsWithChildren) {
  const { data } = useQuery({
    queryKey: ALL_FLIGHTS,
    // Without a code: it is put together anew whenever a trip comes or goes.
    meta: { of: 'trip' },
    queryFn: collectFlights,
    // The trips on the device are back before anything is drawn: the first screen shows them.
    initialData: collectFlights,
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
    // Models are kept by record, so the records have to be the very ones of the cache.
    structuralSharing: false,
  });
  const { allFlights, failure } = arrangeTrips(useMinute(), data, useDisruptionSwitches());

  useEffect(followFetches, []);

  useEffect(() => {
    if (failure) reportFailure(failure);
  }, [failure]);

  return <AllFlightsContext value={{ allFlights, hasLoaded: true }}>{children}</AllFlightsContext>;
}

/** The trip list. Take the trips from here on each render; they are replaced when anything about them changes. */
export const useAllFlightsViewModel = (): AllFlights => useContext(AllFlightsContext);
