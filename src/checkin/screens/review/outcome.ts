import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CheckinStep } from '../../models/CheckinStep';
import { withInfants } from '../../models/checkinProgress';
import type { PassengerDocuments } from '../../models/PassengerDocuments';

export interface ConfirmedPassenger {
  passengerNameNumber: string;
  name: string;
  checkinStatus: boolean;
  hasBoardingPass: boolean;
  /** "-" without one. */
  seat: string;
  isOnStandby: boolean;
  checkinSegmentsFailed: number;
}

/**
 * Who is checked in, in the order of the reservation. The flight that is shown decides: the first of the leg, or where
 * check-in goes flight by flight, the first that was asked for.
 */
export function paxConfirmedCki(
  answer: CheckinStep,
  flight: FlightDetail,
  segmentIndex = 0,
): ConfirmedPassenger[] {
  return flight.passengers.flatMap(({ passengerNameNumber }) => {
    const statuses = answer.getPaxByPassengerNameNumber(passengerNameNumber)?.checkinStatusBySegment ?? [];
    const shown = statuses[segmentIndex];
    if (!shown?.checkinStatus) return [];
    return {
      passengerNameNumber,
      name: flight.getPassengerBasicInfoByNameNumber(passengerNameNumber).fullName,
      checkinStatus: shown.checkinStatus,
      hasBoardingPass: shown.boardingPass.qrCodeImage !== '',
      seat: shown.boardingPass.getSeatCode() || '-',
      isOnStandby: shown.onStandByList,
      checkinSegmentsFailed: statuses.filter(({ checkinStatus }) => !checkinStatus).length,
    };
  });
}

/** The chosen adults who may not board, or whose infant may not. */
export const notOkToBoard = (
  documents: PassengerDocuments,
  flight: FlightDetail,
  legCode: string,
  chosen: readonly string[],
): string[] =>
  chosen.filter((adult) =>
    withInfants(flight, [adult]).some((each) => !documents.isPassengerOkToBoard(each, legCode)),
  );

export interface Text {
  key: CopyId;
  options?: CopyOptions;
}

interface Outcome {
  currentFlight: FlightDetail;
  flightDestination: string;
  totalNumFlights: number;
  totalNumPassengers: number;
  /** Those of the chosen who are checked in; at least one. */
  confirmed: readonly ConfirmedPassenger[];
  /** The passes are issued later, by themselves. */
  isEarlyCheckin: boolean;
}

/** What the confirmation says. A check-in of only some flights has no title. */
export function getTitleAndMessages(outcome: Outcome): {
  title: Text | null;
  message: Text;
  subMessage: Text | null;
} {
  const { confirmed, currentFlight, flightDestination, isEarlyCheckin, totalNumFlights, totalNumPassengers } =
    outcome;
  const paxName = currentFlight.getFirstPassenger().firstName;
  const paxConfirmedCkiNames = confirmed.map(({ name }) => name).join(', ');
  const numPassengersMissing = totalNumPassengers - confirmed.length;
  const flightsFailed = Math.max(0, ...confirmed.map((each) => each.checkinSegmentsFailed));

  const subMessageOf = (ofStandby?: Text): Text | null => {
    if (!isEarlyCheckin && !confirmed.some((each) => each.hasBoardingPass))
      return { key: 'CKI_CONFIRMATION_VISIT_COUNTER_FORBP' };
    return currentFlight.isStandBy ? (ofStandby ?? null) : null;
  };

  if (numPassengersMissing > 0) {
    return {
      title: { key: 'CKI_CONFIRMATION_ALMOST_THERE_CKI', options: { paxName } },
      message: {
        key: 'CKI_CONFIRMATION_PARTIAL_PAX_DONE',
        options: { checkedinNumPassengers: confirmed.length, flightDestination, totalNumPassengers },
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
