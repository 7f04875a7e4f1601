import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CheckinStep } from '../../models/CheckinStep';
import { isCheckedInOn, withInfants } from '../../models/checkinProgress';
import type { Elegibility } from '../../models/Elegibility';
import type { PassengerDocuments } from '../../models/PassengerDocuments';
import type { Attempt } from './attempt';

export interface ConfirmedPassenger {
  passengerNameNumber: string;
  name: string;
  hasBoardingPass: boolean;
  /** Only the reservation tells of the check-in: its pass and seat are still to be fetched. */
  isPassUnknown: boolean;
  /** "-" without one. */
  seat: string;
  isOnStandby: boolean;
  checkinSegmentsFailed: number;
}

/** A passenger whom the attempt has left without the flight that decides, or who could not be chosen for it. */
interface LeftPassenger {
  passengerNameNumber: string;
  /** Their documents have to be seen, or their infant's. */
  isNotOkToBoard: boolean;
  /** Only an agent can check them in. */
  needsAgent: boolean;
  /** Why they or their infant may not check in, as a key of the CMS; empty where the airline names none. */
  reason: string;
}

/** An attempt, and the leg that it was about. */
interface Sent {
  attempt: Attempt;
  trip: FlightDetail;
  legCode: string;
}

/** The flights of the leg on which neither the attempt's answer nor the reservation has the passenger. */
export const flightsLeftOf = ({ attempt, trip, legCode }: Sent, nameNumber: string): string[] =>
  trip
    .getSegmentsIdSByLegCode(legCode)
    .filter((code) => !attempt.granted[nameNumber]?.includes(code) && !isCheckedInOn(trip, nameNumber, code));

/** The flight that decides, and whose seat is shown: the first that the passenger lacked. */
const shownFlight = ({ attempt }: Sent, nameNumber: string): string =>
  attempt.lacking[nameNumber]?.[0] ?? attempt.segmentCodes[0] ?? '';

const isConfirmed = (sent: Sent, nameNumber: string): boolean => {
  const shown = shownFlight(sent, nameNumber);
  return sent.attempt.granted[nameNumber]?.includes(shown) || isCheckedInOn(sent.trip, nameNumber, shown);
};

/** Who of the chosen is checked in, in the order of the reservation; `held` has their passes. */
export const paxConfirmedCki = (sent: Sent, held: CheckinStep): ConfirmedPassenger[] =>
  sent.trip.passengers.flatMap(({ passengerNameNumber }) => {
    if (!sent.attempt.chosen.includes(passengerNameNumber) || !isConfirmed(sent, passengerNameNumber))
      return [];
    const shown = held
      .getPaxByPassengerNameNumber(passengerNameNumber)
      ?.getStatusBySegmentCode(shownFlight(sent, passengerNameNumber));
    return {
      passengerNameNumber,
      name: sent.trip.getPassengerBasicInfoByNameNumber(passengerNameNumber).fullName,
      hasBoardingPass: Boolean(shown?.boardingPass.qrCodeImage),
      isPassUnknown: !shown?.checkinStatus,
      seat: shown?.boardingPass.getSeatCode() || '-',
      isOnStandby: shown?.onStandByList ?? false,
      checkinSegmentsFailed: flightsLeftOf(sent, passengerNameNumber).length,
    };
  });

/**
 * Who is not checked in, in the order of choice, and then who was `refused` from the start. An infant counts with its
 * adult, unless it alone is left.
 */
export const paxLeft = (
  sent: Sent,
  refused: readonly string[],
  documents: PassengerDocuments,
  elegibility: Elegibility,
): LeftPassenger[] =>
  [...sent.attempt.chosen, ...refused].flatMap((adult) => {
    const party = withInfants(sent.trip, [adult]).filter((each) => !isConfirmed(sent, each));
    const [passengerNameNumber] = party;
    if (!passengerNameNumber) return [];
    const reasons = party.map((each) => elegibility.getIneligibleInfoByPaxAndLeg(each, sent.legCode));
    const isRefused = refused.includes(adult);
    const isNotOkToBoard =
      !isRefused && party.some((each) => !documents.isPassengerOkToBoard(each, sent.legCode));
    return {
      passengerNameNumber,
      isNotOkToBoard,
      needsAgent: isRefused || isNotOkToBoard,
      reason: reasons.find(Boolean) ?? '',
    };
  });

/** Nobody who is left would gain from another try: each has a reason of their own. */
export const isExplained = (left: readonly LeftPassenger[]): boolean =>
  left.every(({ needsAgent, reason }) => needsAgent || reason);

export type CheckinOutcome =
  /** Somebody is checked in; whoever is not has a reason of their own. */
  | 'checkedIn'
  /** Somebody is checked in, and somebody else is not, without a reason of their own. */
  | 'partlyCheckedIn'
  /** Nobody is checked in, and somebody has to show their documents at the airport. */
  | 'notOkToBoard'
  /** Nobody is checked in, for any other reason. */
  | 'refused';

/** How a check-in has ended for all of the chosen together. */
export function outcomeOf(
  confirmed: readonly ConfirmedPassenger[],
  left: readonly LeftPassenger[],
): CheckinOutcome {
  if (confirmed.length > 0) return isExplained(left) ? 'checkedIn' : 'partlyCheckedIn';
  return left.some(({ isNotOkToBoard }) => isNotOkToBoard) ? 'notOkToBoard' : 'refused';
}

export interface Sentence {
  key: CopyId;
  options?: CopyOptions;
}

interface Confirmation {
  currentFlight: FlightDetail;
  flightDestination: string;
  totalNumFlights: number;
  /** Everybody of whom the confirmation tells. */
  totalNumPassengers: number;
  /** Those of the chosen who are checked in; at least one. */
  confirmed: readonly ConfirmedPassenger[];
  /** The passes are issued later, by themselves. */
  isEarlyCheckin: boolean;
}

/** What the confirmation says. A check-in of only some flights has no title. */
export function getTitleAndMessages(confirmation: Confirmation): {
  title: Sentence | null;
  message: Sentence;
  subMessage: Sentence | null;
} {
  const { confirmed, currentFlight, flightDestination, isEarlyCheckin, totalNumFlights, totalNumPassengers } =
    confirmation;
  const paxName = currentFlight.getFirstPassenger().firstName;
  const paxConfirmedCkiNames = confirmed.map(({ name }) => name).join(', ');
  const whole = confirmed.filter((each) => each.checkinSegmentsFailed === 0);
  // Who lacks a flight that others have is still to be checked in. On standby the flights have merely not had their turn.
  const done = currentFlight.isStandBy || whole.length === 0 ? confirmed : whole;
  const numPassengersMissing = totalNumPassengers - done.length;
  const flightsFailed = Math.max(0, ...done.map((each) => each.checkinSegmentsFailed));

  const subMessageOf = (ofStandby?: Sentence): Sentence | null => {
    if (!isEarlyCheckin && !confirmed.some((each) => each.hasBoardingPass || each.isPassUnknown))
      return { key: 'CKI_CONFIRMATION_VISIT_COUNTER_FORBP' };
    return currentFlight.isStandBy ? (ofStandby ?? null) : null;
  };

  if (numPassengersMissing > 0) {
    return {
      title: { key: 'CKI_CONFIRMATION_ALMOST_THERE_CKI', options: { paxName } },
      message: {
        key: 'CKI_CONFIRMATION_PARTIAL_PAX_DONE',
        options: { checkedinNumPassengers: done.length, flightDestination, totalNumPassengers },
      },
      subMessage: subMessageOf({
        key: 'CKI_CONFIRMATION_CKI_STILL_WAITING',
        options: { numPassengersMissing, paxConfirmedCkiNames },
      }),
    };
  }
  if (flightsFailed > 0) {
    return {
      title: null,
      message: {
        key: 'CKI_CONFIRMATION_COULD_NOT_CKI_ALLFLIGHTS',
        options: { checkedinNumFlights: totalNumFlights - flightsFailed, paxName, totalNumFlights },
      },
      subMessage: subMessageOf({
        key: 'CKI_CONFIRMATION_PASSENGERS_SUCESS_CKI',
        options: { paxConfirmedCkiNames },
      }),
    };
  }
  return {
    title: { key: 'CKI_CONFIRMATION_SUCCESS', options: { paxName } },
    message: { key: 'CKI_CONFIRMATION_ALL_PAX_DONE', options: { flightDestination } },
    subMessage: subMessageOf(),
  };
}
