import { useEffect } from 'react';
import { momentAt } from '@/core/dates/airportTime';
import { useMinute } from '@/core/dates/useMinute';
import { routeLabel } from '@/core/text/signs';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { noteTrip, takeOverOldBookings } from '@/reservation/data/noteCharge';
import type { OpenCharge } from '@/reservation/data/openCharges';
import { MATTERS_MS, markOf, openCharges, writeCharge } from '@/reservation/data/openCharges';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Products } from '../cart/Products';

/** The phone's clock may run ahead of the one that dates the bookings. */
const CLOCKS_APART_MS = 10 * 60_000;

type Entry = [key: string, charge: OpenCharge];

/** On which a trip begins. */
const dayOf = (trip: FlightDetail | Products): string =>
  trip.getFirstLeg()?.getFirstSegment()?.departureDateTime.slice(0, 10) ?? '';

const names = ([key, { trips }]: Entry, { reservationCode }: FlightDetail): boolean =>
  trips.includes(markOf(key, reservationCode));

function mayComeOf({ route, sentAt }: OpenCharge, trip: FlightDetail): boolean {
  const { destination = '', origin = '' } = trip.getFirstLeg()?.getEnds() ?? {};
  return route === routeLabel(origin, destination) && momentAt(trip.creationDate) > sentAt - CLOCKS_APART_MS;
}

/** Each booking whose payment has had no answer, with the trip that has come of it. One that was there before is none. */
function bookingsOf(charges: ReadonlyMap<string, OpenCharge>, trips: readonly FlightDetail[]) {
  const entries = [...charges].sort(([, one], [, other]) => one.sentAt - other.sentAt);
  const answered = entries.filter(([, { kind }]) => kind === 'answered');
  const left = [...trips];
  return entries.flatMap((entry) => {
    const [key, charge] = entry;
    if (charge.kind !== 'booking') return [];
    const own = left.findIndex(
      (trip) => mayComeOf(charge, trip) && ![entry, ...answered].some((other) => names(other, trip)),
    );
    return { key, ...charge, trip: own < 0 ? undefined : left.splice(own, 1)[0] };
  });
}

const useBookings = () => bookingsOf(openCharges.useValue(), useAllFlightsViewModel().allFlights);

/**
 * The bookings that may have been paid for and are not among the trips: where they go, and when the last was sent. Beside
 * them what another window has paid for since, on a route that is booked here.
 */
export function useUnansweredBookings(booked?: { route: string; since: number }) {
  const now = useMinute();
  const paid = [...openCharges.useValue().values()].filter(
    ({ day, kind, route, sentAt }) =>
      kind === 'paid' && !day && booked && route === booked.route && sentAt > booked.since,
  );
  const unanswered = useBookings().filter(({ sentAt, trip }) => !trip && now - sentAt < MATTERS_MS);
  const open = [...unanswered, ...paid];
  return {
    route: [...new Set(open.map(({ route }) => route))].join(', '),
    sentAt: Math.max(0, ...open.map(({ sentAt }) => sentAt)),
  };
}

/** Their routes alone; empty where there is nothing to warn of. */
export const useUnansweredRoute = (): string => useUnansweredBookings().route;

/**
 * The trip that has come of a payment without an answer, where the same route is booked for the same day again, or for any
 * day where nobody may have seen it, as it has come since the search: "MEX – CUN · ABCDEF", without its code once it was
 * taken out of the app. Empty where there is none.
 */
export function useBookedBefore(
  cart: Products,
  cartRoute: string,
  since: number,
): { trip: string; sentAt: number } {
  const now = useMinute();
  const { allFlights } = useAllFlightsViewModel();
  const isGivenUp = (entry: Entry): boolean =>
    allFlights.some((trip) => names(entry, trip) && !trip.goesWhole(now));
  const before = [...openCharges.useValue()].filter((entry) => {
    const [, { day, route, sentAt }] = entry;
    const isAlike = day && (day === dayOf(cart) || sentAt > since) && route === cartRoute;
    return isAlike && now - sentAt < MATTERS_MS && !isGivenUp(entry);
  });
  const codes = allFlights.flatMap((trip) =>
    before.some((entry) => names(entry, trip)) ? trip.reservationCode : [],
  );
  return {
    trip: before.length > 0 ? [cartRoute, ...codes].join(' · ') : '',
    sentAt: Math.max(0, ...before.map(([, { sentAt }]) => sentAt)),
  };
}

/** Settles such a booking once its trip has come, and for good: the trip may be taken out of the app again. */
export function useTripsAsAnswers(): void {
  const bookings = useBookings();
  useEffect(() => {
    takeOverOldBookings().catch(() => undefined);
  }, []);
  useEffect(() => {
    for (const { key, route, sentAt, trip } of bookings) {
      if (!trip) continue;
      noteTrip('answered', trip.reservationCode);
      // It was made, and may be paid for all the same.
      if (trip.isOnHold()) noteTrip('held', trip.reservationCode, { sentAt });
      const trips = [markOf(key, trip.reservationCode)];
      writeCharge(key, { kind: 'paid', sentAt: Date.now(), route, day: dayOf(trip), trips });
    }
  }, [bookings]);
}
