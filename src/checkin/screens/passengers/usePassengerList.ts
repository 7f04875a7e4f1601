/*
 * Gathers what the passenger step shows and does. On entry it asks afresh for documents and
 * eligibility, then keeps the stored selection in line with what useCheckinChoice allows and ticks
 * those whose documents get completed meanwhile. The selection lives in the reservation flow, so
 * each change goes through setSelectedPassengers and comes back as choice.chosen. The effects hang
 * on a few plain values and read the rest through effect events, which keeps a render from
 * repeating a request or undoing a tick.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { dateWithin } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens, RootStackScreens } from '@/core/navigation/routes';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { InitialViewType } from '@/reservation/store/reserveFlowSlice';
import { useLegVerification } from '../../documents/logic/useVerifyDocs';
import { useDocumentsViewModel } from '../../documents/useDocumentsViewModel';
import { checkinOf, readySegments, seatedPassengers } from '../../models/checkinProgress';
import { useExitCheckin } from '../../navigation/useExitCheckin';
import type { CheckinParams } from '../../routes';
import { useCheckinChoice } from '../../store/useCheckinChoice';
import { useGetEligibilityViewModel } from '../../store/useGetEligibilityViewModel';
import { flightsInWords } from '../flightsInWords';
import { forgetAttempt } from '../review/attempt';

/** Asks once, on entry, who takes an infant or a minor on a domestic leg to agree to its conditions. */
export function useInfantAgreement() {
  const sheetRef = useRef<SheetModalControls>(null);
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  // As an effect event it reads the flight and the leg without making them dependencies, so a
  // later change of the trip does not open the sheet again.
  const ask = useEffectEvent(() => {
    const hasChild = currentFlight.hasInfant() || currentFlight.hasMinor();
    if (hasChild && currentFlight.isAdomesticReserveByLeg(currentLegCode)) sheetRef.current?.present();
  });
  useEffect(() => ask(), []);
  return sheetRef;
}

/** "Mexico City to Cancún · Thu, Mar 5", of the flights whose turn it is. */
function useRoute() {
  const translate = useTranslate();
  const { city } = useAirports();
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  const now = useMinute();
  // The same now goes into both calls, so the choice of flights and their wording rest on one
  // moment.
  const { segmentsCodeReadyForCKIN } = readySegments(now, currentFlight, currentLegCode);
  const flights = flightsInWords(now, currentFlight, currentLegCode, segmentsCodeReadyForCKIN);
  if (!flights) return undefined;
  const { arrival, departure } = flights;
  // An airport for which city gives an empty name is shown by its code. The finished sentence goes
  // through asIs because it is already translated and is no copy key.
  return asIs(
    translate('CKI_CHECKINHUB_ROUTE', {
      origin: city(departure.airport) || departure.airport,
      destination: city(arrival.airport) || arrival.airport,
      date: dateWithin(departure.dateTime),
    }),
  );
}

/**
 * Names the first group that has somebody in it, in the order in which the view draws them. When
 * everybody is checked in, a flight still to come on this leg turns "already in" into "almost
 * there".
 */
function headingOf(
  { elegible, isKnown, notElegible, unanswered }: ReturnType<typeof useCheckinChoice>,
  isFlightLeft: boolean,
): CopyId {
  // Until the choice is known the groups can't be relied on, so the question stands as heading
  // during loading too.
  if (!isKnown || elegible.length > 0) return 'CKI_CHECKINHUB_WHO';
  if (notElegible.length > 0) return 'CKI_CHECKINHUB_AT_AIRPORT';
  if (unanswered.length > 0) return 'CKI_CHECKINHUB_UNANSWERED';
  return isFlightLeft ? 'CKI_CONFIRMATION_ALMOST_THERE_CKI' : 'CKI_CHECKINHUB_ALREADY_IN';
}

/**
 * Builds the whole state of the step. The order of work is: ask on entry, trim the stored
 * selection once the choice is known, then tick newly completed passengers each time the answers
 * settle.
 */
export function usePassengerList() {
  const navigation = useNavigation<CheckinParams>();
  const { addToast } = useToast();
  const { backToTrip } = useExitCheckin();
  const { currentFlight, isLoading: isLoadingTrip } = useFlightDetail();
  const { currentLegCode, setInitialViewInFlow, setSelectedPassengers } = useReservationFlow();
  const documents = useDocumentsViewModel({ currentLegCode });
  const elegibility = useGetEligibilityViewModel({ currentLegCode });
  const choice = useCheckinChoice();
  // What a profile or a partner can supply goes out by itself, and the rows follow.
  useLegVerification();
  const { chosen, isKnown, limit } = choice;
  const { reservationCode } = currentFlight;

  // With cancelRefetch false, a request already under way is joined instead of being dropped and
  // started again.
  const askAgain = (): void => {
    documents.retrieveMissingDocuments();
    elegibility.elegibilityRefetch({ cancelRefetch: false });
  };

  // What the trip's screens have heard of documents and eligibility may be minutes old.
  const enter = useEffectEvent((code: string) => {
    // Clears the result of an earlier submission for this leg, so that the review can send anew.
    // One that is still being sent is kept.
    forgetAttempt(code, currentLegCode);
    if (!documents.isLoadingMissingDocs) documents.retrieveMissingDocuments();
    elegibility.elegibilityRefetch({ cancelRefetch: false });
  });
  // The code may be empty while the trip loads. The effect then does nothing and runs again when
  // the code arrives, because every request on entry needs a reservation.
  useEffect(() => {
    if (reservationCode) enter(reservationCode);
  }, [reservationCode]);

  // Who could not be ticked on entry must not turn up ticked by an old choice.
  const keepOnlyChosen = useEffectEvent(() => setSelectedPassengers(chosen));
  // Tied to isKnown alone: with chosen as a dependency it would write the selection back after
  // each tick.
  useEffect(() => {
    if (isKnown) keepOnlyChosen();
  }, [isKnown]);

  // Whoever has just been given what was missing is meant to check in; all others tick themselves.
  const owing = useRef<string[]>([]);
  // What was known on entry may be old.
  const hasAsked = useRef(false);
  // True while the trip, the documents or the eligibility is still being fetched. It drives the
  // placeholders and the error, and holds back the automatic ticks.
  const isAsking = isLoadingTrip || documents.isLoadingMissingDocs || elegibility.eligibilityInfoIsLoading;
  const tickCompleted = useEffectEvent(() => {
    const { elegible, ready } = choice;
    // Compares with the previous settled answer. Say A and B are eligible and only A is ready: B
    // is noted as owing. When B turns ready, B is in owing and not yet chosen, so [A] becomes [A,
    // B]. On the first run owing is empty, so nobody is ticked merely for having been ready from
    // the start.
    const completed = ready.filter((each) => owing.current.includes(each) && !chosen.includes(each));
    // Must come after the filter above, which needs the earlier list; reversed, nobody who is
    // ready could be found in it.
    owing.current = elegible.filter((each) => !ready.includes(each));
    // Existing ticks come first, so when the limit cuts, it is the newly completed who drop out:
    // with limit 1, [A, B] stays [A].
    if (completed.length > 0) setSelectedPassengers([...chosen, ...completed].slice(0, limit));
  });
  // Joined to a string so that the effect compares content; a new array with the same names would
  // otherwise run it again.
  const whoIsReady = choice.ready.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that somebody's documents are complete
  useEffect(() => {
    // Answers count only after a round of asking has been seen. Without this, data held from
    // before entry would fill owing, and the fresh answer would then tick people who had completed
    // their documents earlier.
    if (isAsking) hasAsked.current = true;
    else if (isKnown && hasAsked.current) tickCompleted();
  }, [isKnown, isAsking, whoIsReady]);

  const progressOf = (nameNumber: string) => checkinOf(currentFlight, currentLegCode, nameNumber);

  // Exactly one of isLoading, showPassengerSelection and showError is true: a known choice shows
  // the groups, even during a refetch, and an unknown one shows placeholders while asking and the
  // error afterwards.
  return {
    choice,
    heading: headingOf(
      choice,
      choice.checkedIn.some((each) => progressOf(each).left.length > 0),
    ),
    route: useRoute(),
    totalPassengers: seatedPassengers(currentFlight),
    isLoading: !isKnown && isAsking,
    showPassengerSelection: isKnown,
    showError: !isKnown && !isAsking,
    askAgain,
    progressOf,
    // Unticking is tested first, so it works even for somebody who is no longer selectable. A tick
    // that is not allowed leaves the selection as it is and shows the limit in a toast.
    toggle: (nameNumber: string): void => {
      if (chosen.includes(nameNumber)) setSelectedPassengers(chosen.filter((each) => each !== nameNumber));
      else if (choice.isPaxSelectable(nameNumber)) setSelectedPassengers([...chosen, nameNumber]);
      else addToast({ iconType: 'info', text2: 'CKI_CHECKINHUB_PAX_LIMIT', copyIDOptions: { limit } });
    },
    /** Of the first who owes something. */
    addMissing: (): void => {
      // Takes the first eligible passenger. The footer offers this only when somebody is eligible
      // and nobody is ready, so the first one does owe something; the '' merely satisfies the
      // type.
      const [passengerNameNumber = ''] = choice.elegible;
      navigation.navigate(RootStackScreens.FULL_MODAL, {
        passengerNameNumber,
        type: ModalCatalog.PASSENGER_INFO,
      });
    },
    // Stores the choice as shown before leaving, so the next screens work with the same names that
    // the button counted.
    goOn: (): void => {
      setSelectedPassengers(chosen);
      navigation.navigate(CheckinScreens.HAZMAT_POLICY);
    },
    /** The ticks stay: who is not checked in has no pass to show. */
    openBoardingPass: (nameNumber: string): void => {
      // The selection and the initial view are stored before navigating, so both are in place when
      // the boarding pass screen opens.
      setSelectedPassengers([...chosen, nameNumber]);
      setInitialViewInFlow(InitialViewType.PASSENGER_TO_CHECKIN);
      navigation.navigate(CheckinScreens.BOARDING_PASS);
    },
    backToTrip,
  };
}
