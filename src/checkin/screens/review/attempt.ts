import { MutationObserver } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { isInPayment, notePayment } from '@/core/navigation/paymentFlow';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { recordConsent } from '@/member/consent/useContactability';
import { dropRemindersOfLeg } from '@/notifications/service/NotificationManager';
import { checkinNotOkToBoardEvent, getConfirmPassengerParameters } from '@/telemetry/checkin/events';
import { journeyEvents } from '@/telemetry/checkin/journey';
import { startTelemetry } from '@/telemetry/start';
import { QualtricsFlow } from '@/telemetry/surveys/flows';
import { offerTripSurvey } from '@/telemetry/surveys/tripSurvey';
import { CheckinStep } from '../../models/CheckinStep';
import { isCheckedInOn, pendingPassengers, withInfants } from '../../models/checkinProgress';
import { PassengerDocuments } from '../../models/PassengerDocuments';
import { missingDocumentsTransform } from '../../services/documents';
import { submitCheckin } from '../../store/checkinCalls';
import { CONFIRM_PASSENGERS, missingDocumentsKey } from '../../store/checkinKeys';
import { readCheckin } from '../../store/heldCheckins';
import type { CheckinLeg } from '../../store/useCheckinLeg';

/** The last submission for a leg. It outlives the review, so that coming back to that sends nothing twice. */
export interface Attempt {
  /** Adults, in the order of choice. */
  chosen: readonly string[];
  segmentCodes: readonly string[];
  /** By name number, those of the flights that the passenger lacked when it was sent. */
  lacking: Record<string, readonly string[]>;
  /** By name number, the flights that its own answer checked in; what is held of the leg may be older. */
  granted: Record<string, readonly string[]>;
  status: 'sending' | 'answered' | 'unanswered';
}

const ATTEMPT = 'checkinAttempt';

queryClient.setQueryDefaults([ATTEMPT], { meta: { of: 'flow' }, gcTime: LIFETIMES.untilTheAppCloses });

const keyOf = (reservationCode: string, legCode: string) => [ATTEMPT, reservationCode, legCode];

export const readAttempt = (reservationCode: string, legCode: string): Attempt | undefined =>
  queryClient.getQueryData(keyOf(reservationCode, legCode));

const followAttempts = followQueries(ATTEMPT);

export const useAttempt = ({ currentLegCode, currentPnrCode }: CheckinLeg): Attempt | undefined =>
  useSyncExternalStore(followAttempts, () => readAttempt(currentPnrCode, currentLegCode));

/** Forgets the last submission when somebody enters check-in anew, and so means to try anew. */
export function forgetAttempt(reservationCode: string, legCode: string): void {
  if (readAttempt(reservationCode, legCode)?.status !== 'sending')
    queryClient.removeQueries({ queryKey: keyOf(reservationCode, legCode) });
}

/** What follows a check-in. Nothing in here can turn it into a failure. */
function followUp(leg: CheckinLeg, nameNumbers: readonly string[], answer: CheckinStep): void {
  const { currentFlight, currentLegCode, currentPnrCode } = leg;
  const documents = new PassengerDocuments(queryClient.getQueryData(missingDocumentsKey(leg)));
  getConfirmPassengerParameters(answer);

  if (nameNumbers.some((each) => !documents.isPassengerOkToBoard(each, currentLegCode))) {
    const response = documents.getFunnelCKIMetricData();
    checkinNotOkToBoardEvent({ bodyRQ: missingDocumentsTransform(leg), currentFlight, response });
  }
  if (!nameNumbers.some((each) => answer.getSegmentsWithCKIByNameNumber(each).some(Boolean))) return;

  recordConsent({ currentFlight, step: ContactabilityStep.CKI });
  const pending = pendingPassengers(Date.now(), currentFlight, currentLegCode);
  if (pending.every((each) => nameNumbers.includes(each)))
    dropRemindersOfLeg({ legCode: currentLegCode, reservationCode: currentPnrCode });
  offerTripSurvey(QualtricsFlow.CKI_SUCCESS, { currentFlight, legCode: currentLegCode });
  const member = nameNumbers
    .map((each) => currentFlight.getPassengerBasicInfoByNameNumber(each))
    .find(({ ffNumber }) => ffNumber);
  const frequentFlyer = {
    getFFN: () => member?.ffNumber ?? '',
    getRewardsProgramCode: () => member?.ffProgram ?? '',
  };
  journeyEvents(
    answer,
    currentFlight,
    currentLegCode,
    frequentFlyer,
    nameNumbers,
    documents,
  ).journeySuccess();
}

/** As for a payment: until the answer is there, neither a push nor a logout in another window takes its trip away. */
function holdFlow(reservationCode: string): () => void {
  const id = `check-in ${reservationCode}`;
  notePayment(id, true);
  return () => isInPayment(id) && notePayment(id, false);
}

/** Sends the check-in, unless one for this leg is under way. */
export async function startAttempt(
  leg: CheckinLeg,
  { chosen, segmentCodes }: Pick<Attempt, 'chosen' | 'segmentCodes'>,
) {
  const { currentFlight, currentLegCode, currentPnrCode } = leg;
  if (readAttempt(currentPnrCode, currentLegCode)?.status === 'sending') return;
  const nameNumbers = withInfants(currentFlight, chosen);
  const flightsWhere = (test: (nameNumber: string, segmentCode: string) => boolean | undefined) =>
    Object.fromEntries(nameNumbers.map((each) => [each, segmentCodes.filter((code) => test(each, code))]));
  const note = (status: Attempt['status'], answer?: CheckinStep): void => {
    queryClient.setQueryData<Attempt>(keyOf(currentPnrCode, currentLegCode), {
      chosen,
      segmentCodes,
      lacking: flightsWhere((each, code) => !isCheckedInOn(currentFlight, each, code)),
      granted: flightsWhere((each, code) => answer?.getCheckinStatusByPaxAndSegmentCode(each, code)),
      status,
    });
  };
  note('sending');
  const release = holdFlow(currentPnrCode);
  try {
    // By this key the trip's button knows that a check-in is under way.
    const answer = await new MutationObserver(queryClient, {
      mutationKey: [CONFIRM_PASSENGERS, currentPnrCode, currentLegCode],
      mutationFn: () => submitCheckin(leg, { nameNumbers, segmentCodes }),
    }).mutate();
    note(answer ? 'answered' : 'unanswered', answer);
    startTelemetry('check-in', () => followUp(leg, nameNumbers, answer ?? new CheckinStep(readCheckin(leg))));
  } catch {
    note('unanswered');
  } finally {
    release();
  }
}
