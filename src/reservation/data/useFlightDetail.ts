import type { QueryObserverResult, RefetchOptions } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { useTranslate } from '@/core/copy/translate';
import { dateWithin, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { readState } from '@/core/store/access';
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
import { useTripQuery } from './useTripQuery';

const NO_TRIP = { lastName: '', pnr: '' };

const followTrips = followQueries(FLIGHT_DETAIL);
const followStatuses = followQueries(FLIGHT_STATUS_KEY);

/** The live statuses of a trip as last heard; asks nobody for them. */
function useTripStatus(reservationCode: string): FlightStatusBySegment | null {
  const { getFlightStatus } = useFlightStatusCached();
  return useSyncExternalStore(followStatuses, () => getFlightStatus(reservationCode));
}

function useReservation(lastName: string, pnr: string) {
  const name = lastName && pnr && `${pnr}/${lastName}`;
  const record = useSyncExternalStore(followTrips, () =>
    name ? readReservation({ lastName, pnr }) : undefined,
  );
  // A trip that was there and is gone has been removed: a screen that still names it must not fetch it back.
  const [lastShown, setLastShown] = useState(record ? name : '');
  if (record && lastShown !== name) setLastShown(name);
  const isMissing = name !== '' && lastShown !== name;

  const held = record && { lastName: record.lastName, pnr: record.reservationCode };
  const asked = held ?? (isMissing ? { lastName, pnr } : NO_TRIP);
  const { isFetching, observer } = useTripQuery(`${held !== undefined}/${asked.pnr}/${asked.lastName}`, () =>
    held ? reservationQuery(held) : { ...lookUpQuery(asked), enabled: isMissing },
  );
  return {
    data: record,
    isFetching,
    isGone: record === undefined && !isMissing,
    // What is done for a trip may end after its removal.
    refetch: async (options?: RefetchOptions): Promise<QueryObserverResult<ReservationRecord>> =>
      isMissing || (held && readReservation(held)) ? observer.refetch(options) : observer.getCurrentResult(),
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
  const names = lastName && pnr ? { lastName, pnr } : { lastName: currentLastName, pnr: currentPnrCode };

  const { data, isFetching, isGone, refetch } = useReservation(names.lastName, names.pnr);
  const switches = useDisruptionSwitches();
  const statuses = useTripStatus(data?.reservationCode ?? '');
  const currentFlight = tripFrom(data, switches, statuses);
  const translate = useTranslate();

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
    lastUpdated: data?.lastUpdated ? inWords(data.lastUpdated, translate) : '',
    removeAllTrips,
    reravoZozEvents: reravoZozEvents(currentFlight),
    checkinEvent: () => checkinEvent(currentFlight, readState().reserveFlow.currentLegCode),
  };
}

type Translate = ReturnType<typeof useTranslate>;

/** What was put into words last: every piece of a trip's screen gets it. */
let told: { at?: string; by?: Translate; text: string } = { text: '' };

function inWords(at: string, by: Translate): string {
  if (told.at === at && told.by === by) return told.text;
  const moment = new Date(at);
  const lastUpdated = `${dateWithin(moment)}, ${timeFormatReravoZoz(moment)}`;
  told = { at, by, text: by('TH_REFRESH_LAST_UPDATED', { lastUpdated }) };
  return told.text;
}
