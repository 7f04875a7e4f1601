import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { modalContentOf } from '@/core/navigation/modalContents';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useIropsViewModel } from '@/irops/rules/useIropsViewModel';
import { FLIGHT_DETAIL, readReservation } from '@/reservation/data/reservationCache';
import { useTripNews } from '@/reservation/data/tripNews';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useTripState } from '@/reservation/data/useTripState';
import { cannotWait } from '@/reservation/leg-card/stepWords';
import { openTripList } from '../list/openTripList';
import type { TripParams } from '../routes';
import { endsOf } from './details/useReravoZozMainDetailsController';
import { getReservationParameters } from './getReservationParameters';
import { useErrorItineraryCache } from './itinerary/useErrorItineraryCache';
import { useNextLegOnShow, useReravoZozRenderTabsController } from './legs/useReravoZozRenderTabsController';
import { isOpenToPartners } from './offers/isOpenToPartners';
import { useTripRefresh } from './useTripRefresh';

/** Where the screen of a trip stands. */
type ScreenState = 'loading' | 'missing' | 'gone' | 'withoutFlights' | 'ready';

const followTrips = followQueries(FLIGHT_DETAIL);

export function useTravelHub() {
  const { isPrevUpgrade = false } = useRoute<TripParams, 'TripDetail'>().params ?? {};
  const { currentFlight, isGone, isLoading, pnrIsLoading, refetchAddTrip } = useFlightDetail();
  const trip = useTripState();
  const { currentLegCode, legCollectionInfo, tapIdx } = useReravoZozRenderTabsController();
  const { addToast } = useToast();
  const navigation = useNavigation();
  const { lastName, reservationCode } = currentFlight;
  const hasFlights = currentFlight.legCollection.some(({ segments }) => segments.length > 0);
  const { hasErrorItinerary, setHasErrorItinerary } = useErrorItineraryCache({ lastName, reservationCode });
  const { isRefreshing, refresh } = useTripRefresh();
  const { segmentCode } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const disrupted = currentFlight.getSegmentBySegmentCode(segmentCode);
  useTripNews(reservationCode, refresh);
  useNextLegOnShow();
  useRequestedModal();
  useReturnOfTrip();

  // What the device holds may be older than the airline's repair, so only a fresh answer counts.
  const isBroken = reservationCode !== '' && !hasFlights && !pnrIsLoading;
  useEffect(() => setHasErrorItinerary(isBroken), [isBroken, setHasErrorItinerary]);

  const tellSurvey = useEffectEvent(() => getReservationParameters(currentFlight));
  useEffect(() => {
    if (reservationCode) tellSurvey();
  }, [reservationCode]);

  const stateOf = (): ScreenState => {
    if (isGone) return 'gone';
    if (!reservationCode) return isLoading ? 'loading' : 'missing';
    if (hasFlights) return 'ready';
    return pnrIsLoading ? 'loading' : 'withoutFlights';
  };
  return {
    state: stateOf(),
    isPrevUpgrade,
    entry: currentLegCode,
    firstLeg: legCollectionInfo.at(0),
    destination: endsOf(trip).destination,
    isNewBF: currentFlight.isNewBF,
    legCodes: currentFlight.getAllLegCodes().join(),
    /** The trip is flown or refunded, and nothing of it is left to manage. */
    isOver: trip.isOver,
    hasOffers: isOpenToPartners(trip, currentFlight.isRefunded),
    indexOfLeg: tapIdx,
    /** Whoever has to go to the gate or the counter reads that before what else could be done. */
    cannotWait: cannotWait(trip.legs.find(({ leg }) => leg.legCode === currentLegCode?.legCode)?.step),
    hasErrorItinerary,
    disruption: {
      trip: { lastName, reservationCode },
      /** The leg that the banner speaks of; empty without a disruption. */
      legCode: currentFlight.getLegCodeBySegment(segmentCode),
      /** The way to its leg tells of a cancelled flight too: where another leg is on show the banner keeps still. */
      isCancelled: disrupted?.isCancelled() ?? false,
      /** A schedule change has put the traveller on another flight, not only at another time. */
      isOnOtherFlight: disrupted?.isReplaced() === true && !disrupted.isCancelled(),
    },
    showToastClipboard: () => addToast({ text2: 'TH_CLIPBOARD_COPIED', iconType: 'copy' }),
    isRefreshing,
    refresh,
    tryAgain: refetchAddTrip,
    openTrips: () => openTripList(navigation),
  };
}

/** Opens what a confirmation wants the traveller to see over the new trip; once, also after the way back. */
function useRequestedModal(): void {
  const { reservationCode = '', type } = useRoute<TripParams, 'TripDetail'>().params ?? {};
  const navigation = useNavigation<TripParams, 'TripDetail'>();
  const { showMissingContactInfoModal } = useStorefront();
  const contact = useFlightDetail().currentFlight.passengers2[0]?.passengerInfo;
  const isKnown = contact !== undefined;
  const lacksContact = !contact?.emails[0] || !contact.phones[0]?.number;
  const isWanted =
    type !== ModalCatalog.CONTACT_INFORMATION_FORM || (showMissingContactInfoModal && lacksContact);
  useEffect(() => {
    if (!type || !modalContentOf(type) || !isKnown) return;
    navigation.setParams({ type: undefined });
    if (isWanted) navigation.navigate(RootStackScreens.MODAL, { reservationCode, type });
  }, [isKnown, isWanted, navigation, reservationCode, type]);
}

/** A trip that leaves the device is no longer the open one. A new login may bring it back, and then it is again. */
function useReturnOfTrip(): void {
  const { currentLastName: lastName, currentPnrCode: pnr, setReservationKey } = useReservationFlow();
  const [lastOpen, setLastOpen] = useState({ lastName, pnr });
  if (pnr && pnr !== lastOpen.pnr) setLastOpen({ lastName, pnr });
  const isBack = useSyncExternalStore(followTrips, () => !pnr && readReservation(lastOpen) !== undefined);
  const open = useEffectEvent(() => setReservationKey(lastOpen));
  useEffect(() => {
    if (isBack) open();
  }, [isBack]);
}
