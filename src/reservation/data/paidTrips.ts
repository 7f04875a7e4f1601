import { useEffect } from 'react';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { FlightDetail } from '../model/FlightDetail';
import { isPaid } from '../model/reservationPassenger';
import { useAllFlightsViewModel } from './AllFlightsProvider';
import { endCharge } from './noteCharge';
import type { OpenCharge } from './openCharges';
import { markOf, openCharges } from './openCharges';

/** A paid seat of a traveller on its flight, or an extra on its leg. */
export const paidSign = (passengerNameNumber: string, code: string, where: string): string =>
  `${passengerNameNumber} ${code.replace(/^0+/, '')} ${where}`;

/** A flight in the front cabin. */
export const summitSign = (segmentCode: string): string => `SUMMIT ${segmentCode}`;

/** The first, the second … exchange of flights. */
export const exchangeSign = (count: number): string => `EXCHANGE ${count}`;

/** The service's own note of an exchange that it has booked. */
const EXCHANGED = /(?:IROPS|EXCH).* APP \d{12}HRS/;

export const exchangesOf = ({ remarks }: FlightDetail): number =>
  remarks.filter(({ text }) => EXCHANGED.test(text)).length;

type Entry = [key: string, charge: OpenCharge];

/** All that somebody may have paid for and the airline shows. What the app has put over its answer proves nothing. */
function signsOf(trip: FlightDetail): string[] {
  const { passengers2 } = trip.told ? new FlightDetail(trip.told) : trip;
  const flights = trip.legCollection.flatMap(({ segments }) => segments);
  const legsWith = (segmentCode: string): string[] =>
    trip
      .getAllLegCodes()
      .filter((legCode) =>
        segmentCode.split('.').some((code) => trip.getSegmentsIdSByLegCode(legCode).includes(code)),
      );
  return [
    ...passengers2.flatMap(({ ancillaries = [], passengerNameNumber, seats = [] }) => [
      ...seats
        .filter(isPaid)
        .flatMap(({ seatCode = '', segmentCode }) =>
          segmentCode.split('.').map((code) => paidSign(passengerNameNumber, seatCode, code)),
        ),
      ...ancillaries
        .filter(isPaid)
        .flatMap(({ code = '', segmentCode }) =>
          legsWith(segmentCode).map((legCode) => paidSign(passengerNameNumber, code, legCode)),
        ),
    ]),
    ...flights
      .filter((flight) => fareFamilyFacts(flight.getFareFamily()).isSummit)
      .map(({ segmentCode }) => summitSign(segmentCode)),
    ...Array.from({ length: exchangesOf(trip) }, (_, index) => exchangeSign(index + 1)),
  ];
}

function isAnswered([key, { awaited = [], trips }]: Entry, allFlights: readonly FlightDetail[]): boolean {
  const trip = allFlights.find(({ reservationCode }) => trips.includes(markOf(key, reservationCode)));
  if (!trip || awaited.length === 0) return false;
  const shown = signsOf(trip).map((sign) => markOf(key, sign));
  return awaited.every((mark) => shown.includes(mark));
}

/** When something was last paid for a trip, or may have been, that it doesn't show yet; 0 where it shows all. */
export const awaitedSince = (trip: FlightDetail): number =>
  Math.max(
    0,
    ...[...openCharges.read()].map(([key, { awaited = [], kind, sentAt, trips }]) => {
      const isAwaited = awaited.length > 0 || (kind === 'held' && trip.isOnHold());
      return isAwaited && trips.includes(markOf(key, trip.reservationCode)) ? sentAt : 0;
    }),
  );

/** Settles each charge whose trip shows by now all that was to be paid, also after a restart. */
export function usePaidTripsAsAnswers(): void {
  const charges = openCharges.useValue();
  const { allFlights } = useAllFlightsViewModel();
  useEffect(() => {
    for (const entry of charges) if (isAnswered(entry, allFlights)) endCharge(entry[0], []);
  }, [allFlights, charges]);
}
