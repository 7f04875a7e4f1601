import { useEffect, useEffectEvent, useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import type { Place } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens } from '@/core/navigation/routes';
import { useDisabledNavigationBack } from '@/core/navigation/useDisabledNavigationBack';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useDocumentsViewModel } from '../../documents/useDocumentsViewModel';
import { isCheckedInOn, pendingPassengers, readySegments, withInfants } from '../../models/checkinProgress';
import { useExitCheckin } from '../../navigation/useExitCheckin';
import type { CheckinParams } from '../../routes';
import { useCheckinLeg } from '../../store/useCheckinLeg';
import { useConfirmPassengers } from '../../store/useConfirmPassengers';
import { useElegibilityInfo } from '../../store/useElegibilityInfo';
import { useGetEligibilityViewModel } from '../../store/useGetEligibilityViewModel';
import type { Attempt } from './attempt';
import { readAttempt, startAttempt, useAttempt } from './attempt';
import { flightsLeftOf, isExplained, outcomeOf, paxConfirmedCki, paxLeft } from './outcome';
import {
  FALLBACK_REASON,
  reasonFailedQueue,
  reasonFailedSprinklr,
  useReasonsFailedCKI,
} from './useReasonsFailedCKI';

const NOT_BEGUN: Attempt = { chosen: [], segmentCodes: [], lacking: {}, granted: {}, status: 'sending' };

const isSameParty = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((each) => other.includes(each));

export function useCheckinReviewController() {
  const navigation = useNavigation<CheckinParams>();
  const { backToTrip } = useExitCheckin();
  const flow = useReservationFlow();
  // The screens that open from here choose other passengers; this one stays with whom it was opened for.
  const [{ currentPassengers, ...names }] = useState({
    currentLegCode: flow.currentLegCode,
    currentPnrCode: flow.currentPnrCode,
    currentPassengers: flow.currentPassengers,
  });
  const found = useCheckinLeg(names);
  // Its trip may go from the device in the meantime: how the check-in has ended is told all the same.
  const [opened] = useState(found);
  const leg = found.currentPnrCode ? found : opened;
  const { currentFlight, currentLegCode, currentPnrCode } = leg;
  const attempt = useAttempt(leg);
  // The times that are confirmed follow the live status, which a check-in has asked for again.
  useFlightStatus({ legCode: currentLegCode });
  const { confirmPassengersUIModel: held } = useConfirmPassengers(names);
  const { documentsUIModel } = useDocumentsViewModel(names);
  const { elegibilityUIModel } = useGetEligibilityViewModel(names);
  const { elegibilityInfo } = useElegibilityInfo({ ...names, automaticFetch: true });
  const { isLoadingReasonsFailedCKI, reasonFailedCKIInfo } = useReasonsFailedCKI(names);

  const [hasBegun, setHasBegun] = useState(false);
  const begin = useEffectEvent(() => {
    const now = Date.now();
    const last = readAttempt(currentPnrCode, currentLegCode);
    const pending = pendingPassengers(now, currentFlight, currentLegCode);
    const chosen = currentPassengers.filter((each) => pending.includes(each));
    if (chosen.length > 0 && !(last && isSameParty(last.chosen, currentPassengers))) {
      const ready = readySegments(now, currentFlight, currentLegCode).segmentsCodeReadyForCKIN;
      // Check-in may have closed since the passengers were chosen: that is the airline's to say.
      const asked = ready.length > 0 ? ready : currentFlight.getSegmentsIdSByLegCode(currentLegCode);
      // Who is checked in for one flight of the leg asks for the others alone.
      const segmentCodes = asked.filter((code) =>
        withInfants(currentFlight, chosen).some((each) => !isCheckedInOn(currentFlight, each, code)),
      );
      startAttempt(leg, { chosen, segmentCodes });
    } else if (!last) navigation.popTo(CheckinScreens.PASSENGERS_TO_CKI);
    setHasBegun(true);
  });
  // An earlier batch that is still under way goes first.
  const isSending = attempt?.status === 'sending';
  useDisabledNavigationBack({ isDisabledAllStack: isSending });
  useEffect(() => {
    if (!hasBegun && !isSending) begin();
  }, [hasBegun, isSending]);

  const sent = {
    attempt: (hasBegun && attempt) || NOT_BEGUN,
    trip: currentFlight,
    legCode: currentLegCode,
  };
  const { chosen, segmentCodes, status } = sent.attempt;
  const confirmed = paxConfirmedCki(sent, held);
  // Who was refused from the start was never chosen, and has to see somebody all the same.
  const refused = pendingPassengers(useMinute(), currentFlight, currentLegCode).filter(
    (each) =>
      !chosen.includes(each) &&
      withInfants(currentFlight, [each]).some((one) =>
        elegibilityUIModel.isCheckinRefused(one, currentLegCode),
      ),
  );
  const left = paxLeft(sent, refused, documentsUIModel, elegibilityUIModel);
  const isAnswered = status === 'answered';
  const reasonKey = isAnswered ? held.getFirstWarningMessage().toLowerCase() : '';
  const isLoading =
    status === 'sending' || (isAnswered && confirmed.length === 0 && isLoadingReasonsFailedCKI);
  // Without an answer the reservation can still show the check-in; a warning that is held is then an earlier one.
  const checkinIsResolve = !isLoading && (isAnswered || confirmed.length > 0);

  const isCheckedIn = !isLoading && confirmed.length > 0;
  // Going back from here must not ask to accept and check in once more.
  const dropAcceptance = useEffectEvent(() => {
    const state = navigation.getState();
    const routes = (state.routes as Place<CheckinParams>[]).filter(
      ({ name }) => name !== CheckinScreens.HAZMAT_POLICY,
    );
    navigation.reset({ ...state, index: routes.length - 1, routes });
  });
  useEffect(() => {
    if (isCheckedIn) dropAcceptance();
  }, [isCheckedIn]);

  const reason = isAnswered ? reasonFailedCKIInfo : FALLBACK_REASON;
  const canTryAgain = !isExplained(left);
  // Only a person at the airline can go on.
  const needsAgent = reasonKey === reasonFailedSprinklr;

  return {
    currentFlight,
    currentLegCode,
    isLoading,
    showHandleRetry: !isLoading && !checkinIsResolve,
    checkinIsResolve,
    isCheckinNotOkToBoard: left.some(({ isNotOkToBoard }) => isNotOkToBoard),
    segmentCodes,
    confirmed,
    left: left.map((each) => ({ ...each, why: each.reason && elegibilityInfo(each.reason).description })),
    outcome: outcomeOf(confirmed, left),
    flightsLeftOf: (nameNumber: string): string[] => flightsLeftOf(sent, nameNumber),
    /** Its text is empty where it could only advise to try again, and that would help nobody. */
    reason: reason === FALLBACK_REASON && !canTryAgain ? { ...reason, description: '' as const } : reason,
    isQueued: reasonKey === reasonFailedQueue,
    canRetry: !checkinIsResolve || (confirmed.length === 0 && canTryAgain && !needsAgent),
    refreshView: (): void => void startAttempt(leg, { chosen, segmentCodes }),
    openBoardingPasses: (): void => {
      flow.setSelectedPassengers(confirmed.map(({ passengerNameNumber }) => passengerNameNumber));
      navigation.navigate(CheckinScreens.BOARDING_PASS);
    },
    backToTrip,
  };
}

export type Review = ReturnType<typeof useCheckinReviewController>;
