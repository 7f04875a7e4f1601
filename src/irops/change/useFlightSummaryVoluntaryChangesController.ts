/*
 * Prepares the summary of a chosen change and leads on to payment. On mount it has the fare taken
 * into the exchange; if that fails, it flags the error in the store and goes back. What it returns
 * joins the chosen legs, the booked trip and the price for display. continueToPayment asks for the
 * price once more and opens the payment only if that succeeds.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useMinute } from '@/core/dates/useMinute';
import { ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { PaymentScreens, RootStackScreens } from '@/core/navigation/routes';
import { routeLabel } from '@/core/text/signs';
import { recordsOf } from '@/core/validation/recordModel';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import type { SeatWords } from '../alternatives/PassengersBestMatch';
import { affectedLegsOf, segmentCodesOf } from '../exchange/affectedLegs';
import { useProductsViewModel } from '../exchange/useProductsViewModel';
import {
  hasExchangeExpired,
  isOutdated,
  useSelectFlightViewModel,
} from '../exchange/useSelectFlightViewModel';
import { useModifyTripMetrics } from '../rules/useModifyTripMetrics';
import { showOutdatedTrip } from '../shell/showOutdatedTrip';
import type { FareOffer } from '../voluntary-changes/fareOffers';
import { useReturnToFlights } from './useReturnToFlights';

/** When and where the flights of a leg leave: a search names them by other codes than the trip. */
const departuresOf = ({ segments }: LegUIModel): string =>
  segments.map((flight) => flight.departureAirport + flight.departureDateTime.slice(0, 16)).join();

/** Has the chosen fare put into the exchange, then priced. */
export function useFlightSummaryVoluntaryChangesController() {
  const now = useMinute();
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const { currentIropsPnr, currentVoluntaryChangeReservation, setSelectedVoluntaryChangePnr } =
    useReservationFlow();
  const { fareFamily = '', fareId, fareOptions, selectedAlternativeFlight } = currentIropsPnr;
  const { isLoading: isSelecting, refetchWithUpdatedBody } = useSelectFlightViewModel();
  const { products, isFetching, refetch } = useProductsViewModel();
  const { sendMetrics } = useModifyTripMetrics();
  const { city } = useAirports();
  const serviceError = useStayingToast();
  const returnToFlights = useReturnToFlights();
  const [isSelected, setIsSelected] = useState(false);

  // useEffectEvent lets the request read the current fare and reservation without making them
  // dependencies, so the effect below runs on mount and not again when they change.
  const requestSelectFlight = useEffectEvent(async () => {
    const isTaken = await refetchWithUpdatedBody(fareId);
    if (isTaken) setIsSelected(true);
    else if (navigation.isFocused()) {
      // The flag is stored before going back, so that the screen underneath can show the error.
      // Both happen only while this screen has the focus: whoever has left in the meantime is not
      // moved.
      setSelectedVoluntaryChangePnr({ ...currentVoluntaryChangeReservation, showErrorSelectFlight: true });
      goBack(navigation);
    }
  });
  useEffect(() => {
    requestSelectFlight();
  }, []);

  const { legCollectionInfo: legs } = flightDetailLegsSelector(now, selectedAlternativeFlight);
  // The type of fareOptions says nothing of its family list, so it is read as unknown and turned
  // into records. The offers are partial, which is why charges and currency may be absent below.
  const fare = recordsOf<Partial<FareOffer>>((fareOptions as { family?: unknown } | undefined)?.family).find(
    (offer) => offer.fareId === fareId,
  );
  // The cart wins once it is there. Until then the charges of the chosen fare serve, and without
  // those the price stays undefined.
  const price =
    products?.cart ?? (fare?.charges && { ...fare.charges, currencyCode: fare.currencyCode ?? '' });
  // One leg with the chosen fare family is enough. On a trip booked in CLASSIC one way and SUMMIT
  // the other, choosing SUMMIT counts as the same fare.
  const isSameFare = currentFlight
    .getAllLegCodes()
    .some((code) => currentFlight.getAllFareFamilyOfLeg(code).includes(fareFamily));

  // A flight from MTY at 2027-05-10T08:15:00 becomes "MTY2027-05-10T08:15", and a leg counts as
  // new if no booked leg gives the same text. With only the return new, firstNew is 1. With
  // nothing new, findIndex gives -1, which Math.max raises to 0.
  const booked = currentFlight.legCollection.map(departuresOf);
  // Seats are looked up by the segment codes of the booked legs being exchanged, since no seat
  // belongs to the new flights yet.
  const oldCodes = segmentCodesOf(affectedLegsOf(now, currentFlight, currentIropsPnr));
  // Taken from the first leg, so a round trip is named after its way out.
  const { arrivalAirport: to = '', departureAirport: from = '' } = legs[0] ?? {};
  return {
    cities: { origin: city(from) || from, destination: city(to) || to },
    fareFamily,
    /** The way that changes is shown first. */
    firstNew: Math.max(
      legs.findIndex(({ leg }) => !booked.includes(departuresOf(leg))),
      0,
    ),
    isLoading: isSelecting || isFetching,
    isSelected,
    legs,
    passengers: currentFlight.passengers2,
    /** Seats are chosen once the new flights are booked; until then those of the old ones are told. */
    seatOf: (passenger: Passenger): SeatWords => {
      const seats = passenger.getSeatbyAffectedleg(oldCodes);
      return seats.length > 0
        ? { detail: 'IROPS_FLIGHTSUMMARY_SEAT_KEPT', seats }
        : { detail: 'IROPS_FLIGHTSUMMARY_SEAT_NONE' };
    },
    /** The price of the whole exchange; until the airline has named it, that of the fare. */
    price: price && { total: price.flightChangesTotal, currencyCode: price.currencyCode },
    route: routeLabel(from, to),
    continueToPayment: async (): Promise<void> => {
      serviceError.hide();
      // Turns the result into a value, null for success or else the error, so that the focus check
      // below covers both outcomes.
      const failure: unknown = await refetch().then(
        () => null,
        (error) => error,
      );
      // The traveller may have left while the price was on its way; then neither a message nor the
      // payment may open.
      if (!navigation.isFocused()) return;
      if (failure) {
        // An expired exchange leads back to the flights and a changed trip to its own notice. Any
        // other failure leaves the traveller here with a toast, free to press again.
        if (hasExchangeExpired(failure)) returnToFlights();
        else if (isOutdated(failure)) showOutdatedTrip(currentFlight, navigation);
        else serviceError.show({ text2: 'IROPS_MODIFY_TRIP_ERROR_SERVICE' });
        return;
      }
      // Sent only after the price has come, so failed tries are not counted. The new fare family
      // is named only if no booked leg has it already.
      sendMetrics({
        buttonLabel: 'FlightSummaryModifyTrip',
        changeFareFamily: !isSameFare,
        newFareFamily: isSameFare ? '-' : fareFamily,
        screen: ModifyTripScreens.FLIGHT_SUMMARY_VOLUNTARY_CHANGES,
      });
      navigation.navigate(RootStackScreens.PAYMENT_STACK_APP, {
        screen: PaymentScreens.REVIEW_AND_PAY,
        params: { showVoluntaryChanges: true },
      });
    },
  };
}
