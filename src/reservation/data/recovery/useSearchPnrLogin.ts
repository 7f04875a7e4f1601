import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { momentAt } from '@/core/dates/airportTime';
import { recordsOf } from '@/core/validation/recordModel';
import { useMemberSession } from '@/member/session/memberSession';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import type { LegRecord, SegmentRecord } from '../../model/record';
import type { ListedReservation } from '../../services/fetchPnrData';
import { fetchPnrData } from '../../services/fetchPnrData';
import { sessionOf } from '../../services/sessionOf';

/** So long before and after its last arrival, a trip is neither upcoming nor past. */
const AROUND_ARRIVAL = 4 * 60 * 60_000;

const NUMBER_LENGTH = 11;
const SHORTEST_NUMBER = 8;

/** The reservation system knows most members by a shorter number than the loyalty programme does. */
const loyaltyNumberOf = (accountNumber: string): string =>
  accountNumber.length === NUMBER_LENGTH ? accountNumber : accountNumber.padStart(SHORTEST_NUMBER, '0');

interface MembersTrips {
  pnrList: ListedReservation[];
  /** About to end or just over: the member may be at the gate, or waiting for the bags. */
  underWay: ListedReservation[];
  pastTrips: ListedReservation[];
  /** Nobody knows when these end. */
  withoutLegs: ListedReservation[];
}

const NO_TRIPS: MembersTrips = { pnrList: [], underWay: [], pastTrips: [], withoutLegs: [] };

export function splitByArrival(reservations: ListedReservation[]): MembersTrips {
  const trips: MembersTrips = { pnrList: [], underWay: [], pastTrips: [], withoutLegs: [] };
  for (const reservation of reservations) {
    const leg = recordsOf<LegRecord>(reservation.bookedLegCollection).at(-1);
    const segment = recordsOf<SegmentRecord>(leg?.segments).at(-1);
    const arrival = momentAt(segment?.arrivalDateTime, segment?.arrivalAirportTimeZoneId);
    if (Number.isNaN(arrival)) trips.withoutLegs.push(reservation);
    else if (arrival > Date.now() + AROUND_ARRIVAL) trips.pnrList.push(reservation);
    else if (arrival < Date.now() - AROUND_ARRIVAL) trips.pastTrips.push(reservation);
    else trips.underWay.push(reservation);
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
    meta: { of: 'member' },
    queryFn: async () => {
      const { token } = await sessionOf(member);
      return fetchPnrData({ ffNumber, lastName: member?.lastName ?? '', token });
    },
    enabled: Boolean(member?.accountNumber && member.lastName),
    staleTime: LIFETIMES.untilTheAppCloses,
    select: splitByArrival,
  });
  const { pastTrips, pnrList, underWay, withoutLegs } = data;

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

  return { pnrList, underWay, pastTrips, error, isError, isLoading: isFetching, refetch, dataUpdatedAt };
}
