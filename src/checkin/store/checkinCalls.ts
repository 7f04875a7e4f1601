import { queryClient } from '@/core/cache/queryClient';
import {
  FLIGHT_STATUS_KEY,
  readReservation,
  renewTripList,
  reservationQuery,
} from '@/reservation/data/reservationCache';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { USED_COUPON_STATUSES } from '@/reservation/model/vocabulary';
import { checkinStatusBySegmentEvent } from '@/telemetry/checkin/events';
import { SERVICE_NAMES, UserAction } from '@/telemetry/checkin/funnel';
import { CheckinStep } from '../models/CheckinStep';
import { isCheckedInOn } from '../models/checkinProgress';
import type { CheckinRecord } from '../models/checkinRecord';
import { checkinBody, fetchBoardingPass, fetchDoCheckin, reprintBody } from '../services/checkin';
import { ELEGIBILITY, MISSING_DOCUMENTS, STANDBY_PASSENGERS } from './checkinKeys';
import { holdCheckin } from './heldCheckins';
import type { CheckinLeg } from './useCheckinLeg';
import { callAbout } from './useCheckinLeg';
import { throughFunnel } from './useFunnelCheckin';

/** Who is to be checked in, infants among them, and on which flights of the leg. */
interface Submission {
  nameNumbers: readonly string[];
  segmentCodes: readonly string[];
}

const namesOf = ({ currentLastName, currentPnrCode }: CheckinLeg) => ({
  lastName: currentLastName,
  pnr: currentPnrCode,
});

/** A trip that was removed while its call was under way gets no passes back on the device. */
const hold = (leg: CheckinLeg, answer: CheckinRecord, isReprint: boolean): CheckinRecord =>
  readReservation(namesOf(leg)) ? holdCheckin(leg, answer, isReprint) : answer;

/** Fetches the passes of passengers who are checked in. An answer that has none of them checked in is a failure. */
export async function reprintPasses(leg: CheckinLeg, nameNumbers: readonly string[]) {
  const body = reprintBody(leg.currentFlight, leg.currentLegCode, nameNumbers);
  const asked = fetchBoardingPass({ ...leg, ...callAbout(leg), body }).then((answer) => {
    const step = new CheckinStep(answer);
    if (!step.passengers.some((each) => each.checkinStatusBySegment.some((status) => status.checkinStatus)))
      throw new Error('The answer has nobody checked in');
    hold(leg, answer, true);
    return { request: body, response: step.cleanToCustomEvent() };
  });
  return throughFunnel(
    leg,
    {
      bodyRQ: body,
      customAttributes: { userAction: UserAction.REPRINT },
      includedPassengerNameNumbers: nameNumbers,
      service: SERVICE_NAMES.GET_BOARDING_PASS,
    },
    asked,
  );
}

/** The coupons that the airline has just turned: every button goes by them, whether the trip can be fetched or not. */
function turnCoupons(leg: CheckinLeg, answer: CheckinStep): void {
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    for (const passenger of trips[leg.currentPnrCode]?.passengers ?? []) {
      for (const coupon of passenger?.ticketInfo?.coupons ?? []) {
        const isCheckedIn = answer.getCheckinStatusByPaxAndSegmentCode(
          passenger.passengerNameNumber,
          coupon.segmentCode,
        );
        if (isCheckedIn && !USED_COUPON_STATUSES.includes(coupon.couponStatus)) coupon.couponStatus = 'CKIN';
      }
    }
  })();
}

/** The trip as the airline has it now; nothing when it can't be asked. */
async function fetchTripAgain(leg: CheckinLeg): Promise<FlightDetail | undefined> {
  if (!readReservation(namesOf(leg))) return undefined;
  const query = reservationQuery(namesOf(leg));
  try {
    // An answer that is under way is from before the check-in.
    await queryClient.cancelQueries({ queryKey: query.queryKey }, { revert: false, silent: true });
    const record = await queryClient.fetchQuery({ ...query, staleTime: 0 });
    renewTripList();
    return new FlightDetail(record);
  } catch {
    return undefined;
  }
}

function askAgainAbout({ currentPnrCode }: CheckinLeg): void {
  for (const name of [ELEGIBILITY, FLIGHT_STATUS_KEY, MISSING_DOCUMENTS, STANDBY_PASSENGERS])
    queryClient.invalidateQueries({ queryKey: [name, currentPnrCode] });
}

/** After a check-in without an answer: true when the reservation shows it, whether its passes can be fetched or not. */
async function hasHappened(leg: CheckinLeg, { nameNumbers, segmentCodes }: Submission): Promise<boolean> {
  const currentFlight = await fetchTripAgain(leg);
  const isNew = (nameNumber: string, segmentCode: string): boolean =>
    currentFlight !== undefined &&
    isCheckedInOn(currentFlight, nameNumber, segmentCode) &&
    !isCheckedInOn(leg.currentFlight, nameNumber, segmentCode);
  if (!currentFlight || !nameNumbers.some((each) => segmentCodes.some((code) => isNew(each, code))))
    return false;
  await reprintPasses({ ...leg, currentFlight }, nameNumbers).catch(() => undefined);
  return true;
}

/**
 * Checks in, once, and gives the answer; nothing where that got lost and the reservation shows the check-in. What else
 * it changes is fetched in its own time.
 */
export async function submitCheckin(
  leg: CheckinLeg,
  submission: Submission,
): Promise<CheckinStep | undefined> {
  const { nameNumbers, segmentCodes } = submission;
  const body = checkinBody(leg.currentFlight, leg.currentLegCode, nameNumbers, segmentCodes);
  const sent = fetchDoCheckin({ ...leg, ...callAbout(leg), body }).then((answer) => {
    hold(leg, answer, false);
    return new CheckinStep(answer);
  });
  const call = {
    bodyRQ: body,
    customAttributes: { userAction: UserAction.CONFIRMATION_CHECKIN },
    includedPassengerNameNumbers: nameNumbers,
    service: SERVICE_NAMES.DOCHECKIN,
  };
  try {
    const answer = await throughFunnel(leg, call, sent);
    turnCoupons(leg, answer);
    fetchTripAgain(leg);
    checkinStatusBySegmentEvent({
      bodyRQ: body,
      response: answer.cleanToCustomEvent(),
      someCKIFail: nameNumbers.some((each) =>
        segmentCodes.some((code) => !answer.getCheckinStatusByPaxAndSegmentCode(each, code)),
      ),
    });
    return answer;
  } catch (failure) {
    if (await hasHappened(leg, submission)) return undefined;
    throw failure;
  } finally {
    askAgainAbout(leg);
  }
}
