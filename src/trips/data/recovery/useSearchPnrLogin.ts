/*
 * Fetches the reservations that the airline holds for the member and sorts them into upcoming and
 * past ones by their last arrival. The query caches the plain answer under the padded loyalty
 * number, and its select step does the sorting. Reservations without a usable arrival time are not
 * returned to the caller but logged.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useMemberSession } from '@/account/session/memberSession';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import { momentAt } from '../../model/airportTime';
import type { ListedReservation } from '../../services/fetchPnrData';
import { fetchPnrData } from '../../services/fetchPnrData';
import { sessionOf } from '../../services/sessionOf';

/** A trip counts as past this long after its last arrival. */
const STILL_UPCOMING = 4 * 60 * 60_000;

/**
 * Numbers of 11 characters pass unchanged and shorter ones are filled with leading zeros up to 8:
 * 1234567 becomes 01234567. One of 9 characters also stays as it is, because padStart never cuts.
 */
const NUMBER_LENGTH = 11;
const SHORTEST_NUMBER = 8;

/** The reservation system knows most members by a shorter number than the loyalty programme does. */
const loyaltyNumberOf = (accountNumber: string): string =>
  accountNumber.length === NUMBER_LENGTH ? accountNumber : accountNumber.padStart(SHORTEST_NUMBER, '0');

interface MembersTrips {
  pnrList: ListedReservation[];
  pastTrips: ListedReservation[];
  /** Nobody knows when these end. */
  withoutLegs: ListedReservation[];
}

/**
 * One shared object, so that withoutLegs keeps its identity between renders while there is no data
 * and the logging effect does not run again.
 */
const NO_TRIPS: MembersTrips = { pnrList: [], pastTrips: [], withoutLegs: [] };

/**
 * Being defined outside the hook, it is a stable select function: React Query runs it again when
 * the data changes, not on each render, so the clock is read only then.
 */
export function splitByArrival(reservations: ListedReservation[]): MembersTrips {
  const trips: MembersTrips = { pnrList: [], pastTrips: [], withoutLegs: [] };
  for (const reservation of reservations) {
    // Takes the last segment of the last leg, which counts on both lists being in travel order.
    // Missing or empty lists give undefined.
    const segment = reservation.bookedLegCollection?.at(-1)?.segments?.at(-1);
    const arrival = momentAt(segment?.arrivalDateTime, segment?.arrivalAirportTimeZoneId);
    if (Number.isNaN(arrival)) trips.withoutLegs.push(reservation);
    else if (Date.now() < arrival + STILL_UPCOMING) trips.pnrList.push(reservation);
    else trips.pastTrips.push(reservation);
  }
  return trips;
}

/** The reservations that the airline has for the member; asked for once the member is known by number and name. */
export function useSearchPnrLogin() {
  const member = useMemberSession();
  const ffNumber = loyaltyNumberOf(member?.accountNumber ?? '');
  const {
    data = NO_TRIPS,
    dataUpdatedAt,
    error,
    isError,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['userReservations', ffNumber],
    queryFn: async () => {
      const { token } = await sessionOf(member);
      return fetchPnrData({ ffNumber, lastName: member?.lastName ?? '', token });
    },
    enabled: Boolean(member?.accountNumber && member.lastName),
    staleTime: Number.POSITIVE_INFINITY,
    select: splitByArrival,
  });
  const { pastTrips, pnrList, withoutLegs } = data;

  // Depends on the list itself, so a redraw with the same data logs nothing twice.
  useEffect(() => {
    for (const { lastName, reservationCode } of withoutLegs) {
      logReravoZozEvent({
        name: 'reservationWithOutLegs',
        customAttributes: { flow: 'useSearchPnrLogin' },
        lastName,
        reservationCode,
        transactionId: '',
      });
    }
  }, [withoutLegs]);

  return { pnrList, pastTrips, error, isError, isLoading: isFetching, refetch, dataUpdatedAt };
}
