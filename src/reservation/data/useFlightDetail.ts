import type { RefetchOptions, UseQueryOptions, UseQueryResult } from '@tanstack/react-query';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { useTranslate } from '@/core/copy/translate';
import { dateWithin, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useAppSelector } from '@/core/store/hooks';
import { checkinEvent } from '@/telemetry/checkin/checkinEvent';
import { reravoZozEvents } from '@/telemetry/trips/reravoZozEvents';
import type { FlightStatusBySegment, ReservationRecord } from '../model/record';
import { flightDetailLegsSelector } from './flightDetailLegsSelector';
import { flightDetailPreviewSelector } from './flightDetailPreviewSelector';
import { removeAllTrips } from './removing/removeTrips';
import {
  FLIGHT_DETAIL,
  FLIGHT_STATUS_KEY,
  lookUpQuery,
  readReservation,
  reservationQuery,
  useFlightStatusCached,
} from './reservationCache';
import { tripFrom, useDisruptionSwitches } from './tripFrom';

const followTrips = followQueries(FLIGHT_DETAIL);
const followStatuses = followQueries(FLIGHT_STATUS_KEY);

/** The live statuses of a trip as last heard; asks nobody for them. */
function useTripStatus(reservationCode: string): FlightStatusBySegment | null {
  const { getFlightStatus } = useFlightStatusCached();
  return useSyncExternalStore(followStatuses, () => getFlightStatus(reservationCode));
}

function useReservation(lastName: string, pnr: string) {
  const client = useQueryClient();
  const name = lastName && pnr && `${pnr}/${lastName}`;
  const record = useSyncExternalStore(followTrips, () =>
    name ? readReservation({ lastName, pnr }, client) : undefined,
  );
  // A trip that was there and is gone has been removed: a screen that still names it must not fetch it back.
  const [lastShown, setLastShown] = useState(record ? name : '');
  if (record && lastShown !== name) setLastShown(name);
  const isMissing = name !== '' && lastShown !== name;

  const options: UseQueryOptions<ReservationRecord> = record
    ? reservationQuery({ lastName: record.lastName, pnr: record.reservationCode })
    : { ...lookUpQuery({ lastName, pnr }), enabled: isMissing };
  const query = useQuery(options);
  return {
    data: record,
    isFetching: query.isFetching,
    isGone: record === undefined && !isMissing,
    refetch: async (options?: RefetchOptions): Promise<UseQueryResult<ReservationRecord>> =>
      record || isMissing ? query.refetch(options) : query,
  };
}

/**
 * The reservation with the given code and last name, or else the one that the flow in progress works on (see
 * `setReservationKey` of `useReservationFlow`). It comes from the device at once, and from the airline when that is
 * older than a few minutes.
 */
export function useFlightDetail({ lastName = '', pnr = '' }: { lastName?: string; pnr?: string } = {}) {
  const currentLastName = useAppSelector((state) => state.reserveFlow.currentLastName);
  const currentPnrCode = useAppSelector((state) => state.reserveFlow.currentPnrCode);
  const currentLegCode = useAppSelector((state) => state.reserveFlow.currentLegCode);
  const names = lastName && pnr ? { lastName, pnr } : { lastName: currentLastName, pnr: currentPnrCode };

  const { data, isFetching, isGone, refetch } = useReservation(names.lastName, names.pnr);
  const switches = useDisruptionSwitches();
  const statuses = useTripStatus(data?.reservationCode ?? '');
  const currentFlight = tripFrom(data, switches, statuses);
  const lastUpdated = useLastUpdated(data?.lastUpdated);

  return {
    /** An empty model while there is no reservation. */
    currentFlight,
    flightDetailLegs: (now: number) => flightDetailLegsSelector(now, currentFlight, true),
    flightPreview: flightDetailPreviewSelector,
    /** The trip has been taken off the device, or none is named: nobody looks for one. */
    isGone,
    /** There is nothing to show yet. */
    isLoading: isFetching && !data,
    /** The airline is being asked, also while an older answer is on show. */
    pnrIsLoading: isFetching,
    /** Asks the airline again; the result's `data` is the new record, or the old one with `isError`. Without a trip it asks nobody. */
    refetchAddTrip: refetch,
    /** When the airline was last heard, as a text to show. */
    lastUpdated,
    removeAllTrips,
    reravoZozEvents: reravoZozEvents(currentFlight),
    checkinEvent: () => checkinEvent(currentFlight, currentLegCode),
  };
}

function useLastUpdated(lastUpdated?: string): string {
  const translate = useTranslate();
  if (!lastUpdated) return '';
  const moment = new Date(lastUpdated);
  return translate('TH_REFRESH_LAST_UPDATED', {
    lastUpdated: `${dateWithin(moment)}, ${timeFormatReravoZoz(moment)}`,
  });
}
