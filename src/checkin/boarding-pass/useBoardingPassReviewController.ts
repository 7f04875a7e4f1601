/*
 * Gathers what the boarding pass screen and the bar show, and the actions they offer. The trip and
 * the check-in answer are read first; from them come the flight on show, then its passes, each
 * joined with its facts and a possible refusal. The traveller's choice of flight and person is
 * kept as keys and matched against fresh lists on each render. Refreshing asks the services again,
 * and the new data flows back through the same derivation. The hooks depend on one another's
 * results, so their order matters.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens, RootStackScreens } from '@/core/navigation/routes';
import { routeLabel } from '@/core/text/signs';
import { useRefreshToast } from '@/design-system/components/toasts/useRefreshToast';
import type { ToastScope } from '@/design-system/components/toasts/useToast';
import { usesGoogleWallet } from '@/platform/walletPass';
import { useBenefitsCorporateViewModel } from '@/reservation/benefits/useBenefitsCorporateViewModel';
import { refetchFlightStatus } from '@/reservation/data/status/flightStatusQuery';
import { useTripNews } from '@/reservation/data/tripNews';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { InitialViewType } from '@/reservation/store/reserveFlowSlice';
import { checkinEvent } from '@/telemetry/checkin/checkinEvent';
import { BPSelecteeEvent } from '@/telemetry/checkin/events';
import { withInfants } from '../models/checkinProgress';
import type { PassNames } from '../routes';
import { useConfirmPassengers } from '../store/useConfirmPassengers';
import { useElegibilityInfo } from '../store/useElegibilityInfo';
import { useGetEligibilityViewModel } from '../store/useGetEligibilityViewModel';
import { iropsTypeOf } from '../trip-card/CheckinFlightInfoBoardingButton';
import { useFareFamilyLook } from '../trip-card/fareFamilyLook';
import { flightsWithPasses, passesOf } from './passes';
import { passFactsOf } from './passFacts';
import { useMostPasses } from './useMostPasses';
import { useWalletSenders } from './wallet/useWalletSenders';

/**
 * The passes of the flow's leg and chosen passengers. The bar names a leg of its own (`persisted`), since the screen
 * below it may be about another trip. Nothing here waits for a service once the device holds a pass.
 */
export function useBoardingPassReviewController(persisted?: PassNames) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const flow = useReservationFlow();
  const now = useMinute();
  const mostPasses = useMostPasses();
  const { currentLastName, currentLegCode, currentPnrCode } = persisted ?? flow;
  // One set of names feeds the trip, the passes and the eligibility, so that all of them concern
  // the same leg. Mixing in flow directly would show another trip's data in the bar.
  const names = { currentLastName, currentLegCode, currentPnrCode };
  const { currentFlight, isLoading, refetchAddTrip } = useFlightDetail({
    lastName: currentLastName,
    pnr: currentPnrCode,
  });

  // Name numbers are the key by which passengers, passes and refusals are matched below.
  const checkedIn = currentFlight
    .getPaxesWithCheckinByLeg(currentLegCode)
    .map(({ nameNumber }) => nameNumber);
  const boardingPassReview = useConfirmPassengers(names).confirmPassengersUIModel;
  // Of a group too large to open at once, the bar shows those who have been opened before.
  const inBar =
    checkedIn.length > mostPasses
      ? boardingPassReview.passengers.map((each) => each.passengerNameNumber)
      : [];
  // The flow's choice may include people who are not checked in on this leg, and they are dropped.
  // An empty result is meaningful: it puts no limit on the passes listed below. The bar ends up
  // with that for a group within mostPasses.
  const chosen = (persisted ? inBar : flow.currentPassengers).filter((each) => checkedIn.includes(each));
  // This second use of the hook is the one that reprints, and only for the chosen. The first had
  // to come before it, since its records help decide who is chosen.
  const retrieve = useConfirmPassengers({ ...names, isReprintBP: true, nameNumbers: chosen });
  const { elegibilityRefetch, getAllIneligibleBoardingPassesByLeg } = useGetEligibilityViewModel(names);
  const { elegibilityInfo, isLoadingElegibilityInfo } = useElegibilityInfo({
    ...names,
    automaticFetch: true,
  });

  // Depends on now, so the flight proposed as next moves on by itself: once the first of two
  // flights has departed, the second takes its place.
  const segments = flightsWithPasses(now, currentFlight, boardingPassReview, currentLegCode);
  // Holds keys instead of positions, because the lists are rebuilt on each render and a position
  // could come to mean somebody else.
  const [shownFlight, setShownFlight] = useState({ code: '', holder: '' });
  // A picked flight that is no longer among those with passes gives way to the next one. With no
  // such flight at all, segment is undefined.
  const segment = segments.all.find((each) => each.segmentCode === shownFlight.code) ?? segments.next;
  const segmentCode = segment?.segmentCode ?? '';
  // Asks for a fresher word on the gate; it reaches the reservation by itself.
  useFlightStatus({
    forceLastName: currentLastName,
    forceReservationCode: currentPnrCode,
    segmentCode,
    showGate: true,
  });

  const refusals = getAllIneligibleBoardingPassesByLeg(currentLegCode).find(
    (group) => group.segmentCode === segmentCode,
  );
  // Chosen adults bring their infants along, since an infant's pass would otherwise be filtered
  // out below.
  const wanted = withInfants(currentFlight, chosen);
  // The filter by chosen passengers applies only when there are any; an empty list lets everybody
  // through.
  const passes = passesOf(currentFlight, boardingPassReview, currentLegCode, segmentCode).flatMap((pass) => {
    const facts = passFactsOf(now, currentFlight, currentLegCode, pass);
    if (!facts || (wanted.length > 0 && !wanted.includes(pass.passengerNameNumber))) return [];
    // Only a no counts: without an answer about eligibility the pass stands.
    const refused = refusals?.passengers.find(
      (each) => each.passengerNameNumber === pass.passengerNameNumber,
    );
    // A void pass gets no refusal even if its holder is listed, so the reason for its being void
    // is not overlaid by another.
    const refusal = refused && !facts.isVoid ? elegibilityInfo(refused.reasonInelegible, true) : undefined;
    // All three conditions must hold: a code exists, the pass is not void and nobody has refused
    // it. A refused pass stays in the list with its reason, but isValid is false.
    return { pass, facts, refusal, isValid: !pass.isPaxWithoutBoardingPass && !facts.isVoid && !refusal };
  });
  // Whoever was on show for one flight is for the next.
  const isOnShow = ({ pass }: (typeof passes)[number]) => pass.passengerNameNumber === shownFlight.holder;
  // findIndex gives -1 when the holder has no pass on this flight, and Math.max turns that into 0,
  // the first pass. With no passes the index is still 0 and shown is undefined.
  const index = Math.max(0, passes.findIndex(isOnShow));
  const shown = passes[index];

  const { boardingPassRequest, boardingPassResponse } = retrieve;
  const hasSelectee = passes.some(({ pass }) => pass.selectee);
  // As an effect event it reads the latest request and trip without being triggered by them. Were
  // they dependencies of the effect, every trip update would report the selectee again.
  const tellOfSelectee = useEffectEvent(() =>
    BPSelecteeEvent({ bodyRQ: boardingPassRequest, currentFlight, response: boardingPassResponse }),
  );
  // Fires when an answer arrives while a selectee is among the passes, and again for a new answer.
  // Passes held from before, with no response yet, report nothing.
  useEffect(() => {
    if (hasSelectee && boardingPassResponse) tellOfSelectee();
  }, [hasSelectee, boardingPassResponse]);

  const toastScope: ToastScope = persisted ? 'modal' : 'root';
  // Resolves with an error flag instead of throwing when a service reports failure, and serves
  // both the toasts and the retry button.
  const refresh = async () => {
    // Not awaited: eligibility may arrive later and does not count towards the error, just as a
    // pass stands without it.
    elegibilityRefetch();
    // The same promise goes to Promise.all and to refetchFlightStatus, so this function asks for
    // the trip once and the status can build on the answer.
    const tripOnItsWay = refetchAddTrip({ cancelRefetch: false });
    const [passes, trip, hasStatus] = await Promise.all([
      retrieve.reprint(),
      tripOnItsWay,
      refetchFlightStatus(currentFlight, tripOnItsWay),
    ]);
    // The pass has its gate and its times from the trip.
    return { error: passes.isError || trip.isError || !hasStatus };
  };
  const toasts = useRefreshToast({ onRefresh: refresh, scope: toastScope });
  // News about this reservation starts the same refresh as the traveller's own request, with its
  // toasts.
  useTripNews(currentPnrCode, toasts.onRefreshBoardingPass);
  const closeToasts = useEffectEvent(toasts.closeToastNotifications);
  // The empty list makes the cleanup run only on unmount, and the effect event ensures that it
  // calls the latest version of the closing function.
  useEffect(() => () => closeToasts(), []);

  const corporate = useBenefitsCorporateViewModel({
    automaticFetch: true,
    bookingClass: segment?.bookingClass,
    corporateNumber: currentFlight.getCorporateNumber(),
    region: currentFlight.getRegion(currentLegCode),
  });
  const agreement = corporate.benefitsCoreCorporateUIModel;
  const isGeneric = agreement.showGenericCopyInBPView();
  const senders = useWalletSenders(currentFlight, boardingPassReview, currentLegCode);

  // A passenger without a pass is told so only once the airline has said it.
  const isUnanswered = passes.every(
    ({ facts, pass, refusal }) => pass.checkinStatus === undefined && !refusal && !facts.isVoid,
  );
  // isUnanswered is also true for an empty list, as every has nothing to reject. So with no passes
  // the loader shows while something is under way and the error afterwards. With passes still
  // unanswered, the error also needs a reprint that did not succeed. One answered, refused or void
  // pass is enough to switch both off.
  const isWaiting = isLoading || retrieve.isLoadingReprint;
  const flights = currentFlight.getLegByCode(currentLegCode)?.getFlights() ?? [];
  // Looked up by way of the trip, because its position gives "flight 2 of 3": index 1 plus 1. If
  // no flight is found, or it is not in the list, the number becomes 0.
  const flight = currentFlight.getFlightInPlaceOf(segmentCode);

  // useFareFamilyLook is a hook called inside the returned object, so no early return may be
  // placed above it. Fields written after the two spreads win over spread ones of the same name.
  return {
    ...useFareFamilyLook(currentFlight, currentFlight.getFareFamilyByCode(currentLegCode, segmentCode)),
    ...names,
    boardingPassReview,
    checkinEvent: checkinEvent(currentFlight, currentLegCode),
    currentFlight,
    isCancelled: currentFlight.getLegByCode(currentLegCode)?.getCancelledSegment() !== undefined,
    isCorporate: currentFlight.getCorporateNumber() !== '',
    isLoadingElegibilityInfo,
    isPersistBP: persisted !== undefined,
    toastScope,
    typeIROPS: iropsTypeOf(shown?.facts.status),

    passes,
    index,
    shown,
    boardingPassHasData: shown?.isValid === true,
    // Translates a position in the list into its holder. If that is already the holder, the same
    // state object is returned and React has nothing to update.
    handleCurrentPassenger: (next: number): void => {
      const holder = passes[next]?.pass.passengerNameNumber ?? '';
      setShownFlight((before) => (before.holder === holder ? before : { ...before, holder }));
    },

    segmentCode,
    segmentItems: segments.all.map((each) => ({
      label:
        flights.length > 1
          ? routeLabel(each.departureAirport, each.arrivalAirport)
          : translate('CKI_BOARDINGPASS_TITLE'),
      value: each.segmentCode,
    })),
    isJustAsegmentInLeg: persisted !== undefined || segments.all.length < 2,
    flightOfText: translate('CKI_BOARDINGPASS_FLIGHT_OF', {
      num: flight ? flights.indexOf(flight) + 1 : 0,
      total: flights.length,
    }),
    // Only the flight changes; the holder is kept, so the same person's pass is on show if they
    // have one there.
    onChangePicker: (code: string): void => setShownFlight({ ...shownFlight, code }),

    showLoader: isUnanswered && isWaiting,
    showError: isUnanswered && !isWaiting && (passes.length === 0 || !retrieve.isSuccessReprint),
    retry: refresh,
    onRefreshBoardingPass: toasts.onRefreshBoardingPass,

    showCorporateBanner: agreement.showCorporateBannerInBP() && !corporate.isLoading,
    corporateTitle: isGeneric ? ('CKI_CORPORATE_TRIP_TITLE' as const) : corporate.boardingPassTitle,
    corporateDescription: isGeneric
      ? ('CKI_CORPORATE_TRIP_B2B2C_BP' as const)
      : corporate.boardingPassDescription,

    onWalletPress: usesGoogleWallet ? senders.onAndroidWalletPress : senders.onAppleWalletPress,
    // Only keys travel in the route's params, not the pass or its code.
    expand: (passengerNameNumber: string): void =>
      navigation.navigate(RootStackScreens.CHECKIN_STACK, {
        screen: CheckinScreens.EXPANDED_BOARDING_PASS,
        params: {
          legCode: currentLegCode,
          passengerNameNumber,
          reservationCode: currentPnrCode,
          segmentCode,
        },
      }),
    customGoBack: (): void => {
      goBack(navigation);
      flow.setInitialViewInFlow(InitialViewType.EMPTY);
    },
  };
}

/**
 * Derived from the hook's result, so a field changed there changes for users of this type as well.
 */
export type BoardingPassController = ReturnType<typeof useBoardingPassReviewController>;
