import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens } from '@/core/navigation/routes';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useDocumentsViewModel } from '../../documents/useDocumentsViewModel';
import { pendingPassengers, readySegments } from '../../models/checkinProgress';
import { useExitCheckin } from '../../navigation/useExitCheckin';
import type { CheckinParams } from '../../routes';
import { useCheckinLeg } from '../../store/useCheckinLeg';
import { useConfirmPassengers } from '../../store/useConfirmPassengers';
import { readAttempt, startAttempt, useAttempt } from './attempt';
import { notOkToBoard, paxConfirmedCki } from './outcome';
import { reasonFailedQueue, useReasonsFailedCKI } from './useReasonsFailedCKI';

const isSameParty = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((each) => other.includes(each));

export function useCheckinReviewController() {
  const navigation = useNavigation<CheckinParams>();
  const { exitCheckinFlow } = useExitCheckin();
  const flow = useReservationFlow();
  // The screens that open from here choose other passengers; this one stays with whom it was opened for.
  const [{ currentPassengers, ...names }] = useState({
    currentLegCode: flow.currentLegCode,
    currentPnrCode: flow.currentPnrCode,
    currentPassengers: flow.currentPassengers,
  });
  const leg = useCheckinLeg(names);
  const { currentFlight, currentLegCode, currentPnrCode } = leg;
  const attempt = useAttempt(leg);
  const { confirmPassengersUIModel: answer } = useConfirmPassengers(names);
  const { documentsUIModel } = useDocumentsViewModel(names);
  const { isLoadingReasonsFailedCKI, reasonFailedCKIInfo } = useReasonsFailedCKI(names);

  const [hasBegun, setHasBegun] = useState(false);
  const begin = useEffectEvent(() => {
    const now = Date.now();
    const last = readAttempt(currentPnrCode, currentLegCode);
    const pending = pendingPassengers(now, currentFlight, currentLegCode);
    const chosen = currentPassengers.filter((each) => pending.includes(each));
    if (chosen.length > 0 && !(last && isSameParty(last.chosen, currentPassengers))) {
      const segmentCodes = readySegments(now, currentFlight, currentLegCode).segmentsCodeReadyForCKIN;
      startAttempt(leg, { chosen, segmentCodes });
    } else if (!last) navigation.popTo(CheckinScreens.PASSENGERS_TO_CKI);
    setHasBegun(true);
  });
  // An earlier batch that is still under way goes first.
  const isSending = attempt?.status === 'sending';
  useEffect(() => {
    if (!hasBegun && !isSending) begin();
  }, [hasBegun, isSending]);

  const { chosen = [], segmentCodes = [], status = 'sending' } = (hasBegun && attempt) || {};
  const flights = currentFlight.getSegmentsIdSByLegCode(currentLegCode);
  const confirmed = paxConfirmedCki(
    answer,
    currentFlight,
    Math.max(0, flights.indexOf(segmentCodes[0] ?? '')),
  ).filter(({ passengerNameNumber }) => chosen.includes(passengerNameNumber));
  const left = chosen.filter(
    (each) => !confirmed.some(({ passengerNameNumber }) => passengerNameNumber === each),
  );
  const notOk = notOkToBoard(documentsUIModel, currentFlight, currentLegCode, left);
  const isWaitingForReason = status === 'answered' && confirmed.length === 0 && isLoadingReasonsFailedCKI;

  return {
    currentFlight,
    currentLegCode,
    isLoading: status === 'sending' || isWaitingForReason,
    showHandleRetry: status === 'failed',
    checkinIsResolve: status === 'answered' && !isWaitingForReason,
    isCheckinNotOkToBoard: notOk.length > 0,
    chosen,
    segmentCodes,
    confirmed,
    /** The chosen who are not checked in, and those of them who may not board. */
    left,
    notOk,
    reason: reasonFailedCKIInfo,
    isQueued: answer.getFirstWarningMessage().toLowerCase() === reasonFailedQueue,
    refreshView: (): void => void startAttempt(leg, { chosen, segmentCodes }),
    openBoardingPasses: (): void => {
      flow.setSelectedPassengers(confirmed.map(({ passengerNameNumber }) => passengerNameNumber));
      navigation.navigate(CheckinScreens.BOARDING_PASS);
    },
    exit: exitCheckinFlow,
  };
}

export type Review = ReturnType<typeof useCheckinReviewController>;
