/*
 * Supplies the fare cards, loads what a fare includes when its card is pressed, and carries the
 * chosen fare on to the summary. Offers come from the exchange in progress, while benefits and
 * loading flags are kept here by fare family and merged into the cards on each render. Two fares
 * of one family therefore share one request and one answer.
 */
import { useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { AncillariesScreens, RootStackScreens } from '@/core/navigation/routes';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import { useFareFamilyBenefits } from '@/reservation/fares/useFareFamilyBenefits';
import { updateExchange } from '../exchange/session';
import { fareOptionsOf } from './fareOffers';

/** The fares of the flight that the traveller changes to, and what choosing one does. */
export function useFaresVoluntaryChangesController() {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { currentIropsPnr, currentVoluntaryChangeReservation } = useReservationFlow();
  // An empty legCode counts as missing too, and then the first available leg of the current trip
  // is taken.
  const legCode =
    currentVoluntaryChangeReservation.legCode || currentFlight.getFirstLegAvailable(now)?.legCode;
  const { refetchWithUpdatedBody } = useFareFamilyBenefits({ legCode });
  const [benefits, setBenefits] = useState<Record<string, FareBenefits>>({});
  const [isLoadingFareOptionsBenefits, setIsLoading] = useState<Record<string, boolean>>({});

  return {
    fareOptions: fareOptionsOf(currentIropsPnr.fareOptions, currentFlight.isNewBF, benefits),
    currentFlightFaresFamily: currentFlight
      .getAllLegCodes()
      .flatMap((code) => currentFlight.getAllFareFamilyOfLeg(code)),
    isLoadingFareOptionsBenefits,
    /** Asks what a fare includes, unless that is known or being asked; after a failure the next press asks again. */
    requestFareOptions: async (fareFamily: string): Promise<void> => {
      // The loading flag guards against a second request while the first runs, since a card calls
      // this when it closes as well as when it opens.
      if (benefits[fareFamily] || isLoadingFareOptionsBenefits[fareFamily]) return;
      setIsLoading((loading) => ({ ...loading, [fareFamily]: true }));
      // A failure becomes undefined instead of an exception; otherwise the flag below would stay
      // set, and the guard above would block each later attempt.
      const answer = await refetchWithUpdatedBody(fareFamily).catch(() => undefined);
      // Builds on the latest state, as answers for other families may have arrived during the
      // wait.
      if (answer) setBenefits((known) => ({ ...known, [fareFamily]: answer }));
      // Cleared after the benefits are stored: no benefits and no loading is what the list shows
      // as a failure.
      setIsLoading((loading) => ({ ...loading, [fareFamily]: false }));
    },
    /** Takes the fare into the exchange and goes on to its summary. */
    selectFareOption: (fareId: string, fareFamily: string): void => {
      // Comes before the navigation, so that the exchange already holds the fare when the summary
      // opens.
      updateExchange({ fareFamily, fareId });
      closeScreen(navigation);
      navigation.navigate(RootStackScreens.ANCILLARIES_STACK, {
        screen: AncillariesScreens.MODIFY_TRIP_STACK,
        params: { screen: 'FLIGHT_SUMMARY_VOLUNTARY_CHANGES' },
      });
    },
  };
}
