import { useEffect, useEffectEvent } from 'react';
import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import type { TripLink } from '@/core/navigation/deepLinks';
import { isServedBy } from '@/core/navigation/deepLinks';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { ReravoZozScreens, RootStackScreens } from '@/core/navigation/routes';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripStateOf } from '@/reservation/model/tripState';
import { followCheckinLink } from './checkinLinks';
import { useDeepLinkValidation } from './useDeepLinkValidation';

/**
 * Follows a link from outside to the trip that it names. The trip's own screen fetches one that the app does not hold;
 * for every other purpose the traveller adds it first, and the link goes on when that trip is the `addedTrip`.
 */
export function useDeepLink(trips: readonly FlightDetail[], addedTrip = '') {
  const navigation = useNavigation();
  const { setReservationKey, setSelectedLegCode } = useReservationFlow();
  const { deepLinkData, resetDeepLinkData, setDeepLinkData } = useDeepLinkState();
  const { isPastPNR, isPnrAdded, isValidDeepLink } = useDeepLinkValidation(trips);

  const checkDeepLink = ({ action, lastName = '', pnr = '' }: Partial<TripLink>): void => {
    // A new link starts anew, whatever became of the one before.
    resetDeepLinkData();
    if (!action || !isValidDeepLink({ lastName, pnr })) return;
    const code = pnr.trim().toUpperCase();
    if (action === 'TRIP_DETAIL') {
      navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, {
        screen: ReravoZozScreens.TRAVEL_HUB,
        params: { lastName: lastName.trim(), pnr: code },
      });
      return;
    }
    // Until the trip is added, or until its screen has loaded and serves the link.
    if (!isServedBy('useDeepLink', action)) setDeepLinkData({ action, lastName, pnr: code });
    const isHeld = isPnrAdded(code) ?? isPastPNR(code);
    const trip = trips.find(({ reservationCode }) => reservationCode.toUpperCase() === code);
    if (isHeld === null || !trip) {
      navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.ADD_TRIP_MODAL, lastName, pnr: code });
      return;
    }
    setReservationKey({ lastName: trip.lastName, pnr: trip.reservationCode });
    navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, { screen: ReravoZozScreens.TRAVEL_HUB });

    const current = tripStateOf(Date.now(), trip).current;
    if (current) setSelectedLegCode(current.leg.legCode);
    if (isServedBy('followCheckinLink', action)) {
      resetDeepLinkData();
      if (current) followCheckinLink(navigation, action, trip, current);
    }
  };

  const arrived = trips.some(({ reservationCode }) => reservationCode === addedTrip) ? addedTrip : '';
  const goOn = useEffectEvent((code: string) => {
    if (deepLinkData?.pnr === code) checkDeepLink(deepLinkData);
  });
  useEffect(() => goOn(arrived), [arrived]);

  return { checkDeepLink };
}
