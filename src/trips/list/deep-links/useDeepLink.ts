import { useEffect, useEffectEvent, useRef } from 'react';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import type { DeepLinkKind } from '@/core/navigation/routes';
import { ReravoZozScreens, RootStackScreens } from '@/core/navigation/routes';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripStateOf } from '@/reservation/model/tripState';
import { followCheckinLink, isCheckinLink } from './checkinLinks';
import { useDeepLinkValidation } from './useDeepLinkValidation';

/** What a link hands to the trip list. */
export interface DeepLinkParameters {
  action?: DeepLinkKind;
  pnr?: string;
  lastName?: string;
}

/** The trip's screen serves these. */
const EXTRAS_LINKS: readonly (DeepLinkKind | undefined)[] = ['SEAT', 'BAGGAGE', 'SPECIAL'];

/**
 * Follows a link from outside to the trip that it names. The trip's own screen fetches one that the app does not hold;
 * for every other purpose the traveller adds it first, and a link about check-in or extras goes on when that trip is the `addedTrip`.
 */
export function useDeepLink(trips: readonly FlightDetail[], addedTrip = '') {
  const navigation = useNavigation();
  const { setReservationKey, setSelectedLegCode } = useReservationFlow();
  const { isPastPNR, isPnrAdded, isValidDeepLink } = useDeepLinkValidation(trips);
  const waiting = useRef<DeepLinkParameters>(undefined);

  const checkDeepLink = ({ action, lastName = '', pnr = '' }: DeepLinkParameters): void => {
    waiting.current = undefined;
    if (!isValidDeepLink({ lastName, pnr })) return;
    const code = pnr.trim().toUpperCase();
    if (action === 'TRIP_DETAIL') {
      navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, {
        screen: ReravoZozScreens.TRAVEL_HUB,
        params: { lastName: lastName.trim(), pnr: code },
      });
      return;
    }
    const isHeld = isPnrAdded(code) ?? isPastPNR(code);
    const trip = trips.find(({ reservationCode }) => reservationCode.toUpperCase() === code);
    if (isHeld === null || !trip) {
      if (isCheckinLink(action) || EXTRAS_LINKS.includes(action))
        waiting.current = { action, lastName, pnr: code };
      navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.ADD_TRIP_MODAL, lastName, pnr: code });
      return;
    }
    setReservationKey({ lastName: trip.lastName, pnr: trip.reservationCode });
    navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, { screen: ReravoZozScreens.TRAVEL_HUB });

    const current = tripStateOf(Date.now(), trip).current;
    if (!action || !current) return;
    setSelectedLegCode(current.leg.legCode);
    followCheckinLink(navigation, action, trip, current);
  };

  const arrived = trips.some(({ reservationCode }) => reservationCode === addedTrip) ? addedTrip : '';
  const goOn = useEffectEvent((code: string) => {
    if (waiting.current?.pnr === code) checkDeepLink(waiting.current);
  });
  useEffect(() => goOn(arrived), [arrived]);

  return { checkDeepLink };
}
