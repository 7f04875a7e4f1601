import { useState, useSyncExternalStore } from 'react';
import { chargeSentAt, openCharges } from '@/reservation/data/openCharges';
import { readReservation } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';

/**
 * The named trip, or the one that was current when the screen opened. It stays that trip: while a payment runs, a
 * notification may open another, and a logout in another window may take it off the device.
 */
export function useTripOfPayment(pnr?: string) {
  const { currentFlight } = useFlightDetail();
  const [opened, setOpened] = useState(() =>
    pnr ? new FlightDetail(readReservation({ lastName: '', pnr })) : currentFlight,
  );
  if (!pnr && !opened.reservationCode && currentFlight.reservationCode) setOpened(currentFlight);
  const trip = useFlightDetail({ lastName: opened.lastName, pnr: opened.reservationCode });
  const isThere = trip.currentFlight.reservationCode === opened.reservationCode;
  const ofPayment = isThere ? trip.currentFlight : opened;
  return {
    ...trip,
    currentFlight: ofPayment,
    /** A charge for it that may have gone through, also one that another window has sent. */
    chargeSentAt: useSyncExternalStore(openCharges.subscribe, () => chargeSentAt(ofPayment)),
  };
}
