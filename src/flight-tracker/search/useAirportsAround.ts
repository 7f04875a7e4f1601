/*
 * Finds the airports near the traveller in a chain: the permission leads to a position, the
 * position to a query for codes, and the codes to one airport to propose as departure. Each step
 * starts when the one before has set its state, and a refusal simply leaves the later ones empty.
 * Meanwhile `showSkeleton` hides the form, but no longer than the longest wait.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { fetchNearAirports } from '@/core/cms/airports/fetchNearAirports';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { LastGeolocation } from '@/core/cms/location/appSettingsSlice';
import { LocationPermissionStatus } from '@/core/cms/location/appSettingsSlice';
import { FIXED_TRANSACTION_ID } from '@/core/requests/conventions';
import { inShell } from '@/core/requests/shells';
import type { PermissionStatus } from '@/platform/geolocation';
import { askLocationPermission, checkLocationPermission, readLocation } from '@/platform/geolocation';

/** Kilometres. */
const RADIUS = 1000;
/**
 * Limits the codes that the airport search is given. The proposed airport is looked for among all
 * the codes, so it may lie beyond these ten.
 */
const MOST_NEARBY = 10;
/** After so long, in ms, the form opens without the position: a prompt for it may be ignored for ever. */
const LONGEST_WAIT = 3000;
/**
 * One shared array, so that `data` keeps its identity between renders while there are no codes.
 */
const NO_CODES: string[] = [];

/** Codes of the airports around a position, nearest first; none while it is unknown, or when the call fails. */
function useNearAirports({ params, skip }: { params?: LastGeolocation; skip: boolean }) {
  // The position is part of the key, so each one has its own cache entry. Without a position
  // `skipToken` keeps the query from running, and `isLoading` is then false, so the skeleton does
  // not wait for it.
  const { data, isError, isFetching, isLoading, isSuccess } = useQuery({
    queryKey: ['getNearAirports', params],
    queryFn:
      params && !skip
        ? () => fetchNearAirports({ ...params, radius: RADIUS, transactionId: FIXED_TRANSACTION_ID })
        : skipToken,
    ...inShell('airportsInfo'),
  });
  return { data: data ?? NO_CODES, isError, isFetching, isLoading, isSuccess };
}

/** Asks once where the traveller is, and proposes the airports around them. */
export function useAirportsAround() {
  const { city, isLoading: isListLoading, location, matchNearAirport } = useAirports();
  const [locationPermission, setPermission] = useState<PermissionStatus>(
    LocationPermissionStatus.NOT_DETERMINED,
  );
  const [position, setPosition] = useState<LastGeolocation>();
  const [isAsking, setIsAsking] = useState(true);
  const [isOverdue, setIsOverdue] = useState(false);
  const { data: codes, isLoading } = useNearAirports({ params: position, skip: !position });

  const takeIn = async (status: PermissionStatus): Promise<void> => {
    setPermission(status);
    // Any status but accepted ends here, and a position found earlier is kept.
    const found = status === LocationPermissionStatus.ACCEPTED ? await readLocation() : undefined;
    if (!found) return;
    // Two decimals are about a kilometre: nobody needs to know more.
    const { countryCode, latitude, longitude } = found;
    // A latitude of 41.8967 becomes "41.90". Two readings that round alike give the same query key
    // and so share one request.
    setPosition({ countryCode, latitude: latitude.toFixed(2), longitude: longitude.toFixed(2) });
  };

  const ask = useEffectEvent(async () => {
    // Waits for both questions, including the reading of the position. `allSettled` does not
    // reject, so the failure of one neither stops the other nor leaves `isAsking` true.
    await Promise.allSettled([askLocationPermission().then(takeIn), checkLocationPermission().then(takeIn)]);
    setIsAsking(false);
  });
  useEffect(() => {
    ask();
    // Only lifts the skeleton. The lookup goes on, and a position that comes later can still fill
    // an empty departure.
    const timer = setTimeout(() => setIsOverdue(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  // Takes the nearest code that `matchNearAirport` accepts, or an empty string, which the route
  // form leaves out.
  const nearAirportCode = codes.find(matchNearAirport) ?? '';

  return {
    city,
    filterNearAirportsData: codes.slice(0, MOST_NEARBY),
    handleOnValidatePermissions: (event: { nativeEvent?: { status?: PermissionStatus } }) =>
      takeIn(event.nativeEvent?.status ?? LocationPermissionStatus.NOT_DETERMINED),
    inputCity: city(nearAirportCode),
    locationPermission,
    nearAirportCode,
    nearAirportInfo: nearAirportCode ? { ...location(nearAirportCode) } : null,
    showSkeleton: !isOverdue && (isAsking || isLoading || isListLoading),
  };
}

export type Nearby = Pick<
  ReturnType<typeof useAirportsAround>,
  'city' | 'filterNearAirportsData' | 'nearAirportCode'
>;
