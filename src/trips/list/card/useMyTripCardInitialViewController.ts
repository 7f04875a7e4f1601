import { useAirports } from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { navigateMyTripsToReravoZoz } from '@/core/navigation/navigateReravoZoz';
import { useNavigation } from '@/core/navigation/navigation';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripCardOf } from './tripCard';

/** The card of a trip, kept up to date by the trip list itself: the card takes no new model from its parent. */
export function useMyTripCardInitialViewController(listed: FlightDetail) {
  const navigation = useNavigation();
  const translateNow = useTranslate();
  const { setReservationKey } = useReservationFlow();
  const { showMultiplesTickets } = useStorefront();
  const { city } = useAirports();
  const { allFlights } = useAllFlightsViewModel();
  const now = useMinute();

  const { lastName, reservationCode } = listed;
  const reservation = allFlights.find((trip) => trip.reservationCode === reservationCode) ?? listed;
  // The code stands in until the names of the airports have arrived.
  const cityOf = (airport: string): string => city(airport) || airport;
  const card = tripCardOf(reservation, { cityOf, now, showMultiplesTickets, translateNow });

  return {
    card,
    city: cityOf(card.arrivalAirport) || translateNow('TH_MY_TRIPS_UNNAMED'),
    reservation,
    navigationDetail: (): void => {
      setReservationKey({ lastName, pnr: reservationCode });
      navigateMyTripsToReravoZoz(navigation);
    },
  };
}
