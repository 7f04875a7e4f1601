import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import { tellOfMalformedLink } from '@/core/navigation/malformedLinks';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { WINDOW_LEG_STATUS } from '@/reservation/model/vocabulary';

const CODE_LENGTH = 6;

const normalised = (lastName: string): string => lastName.trim().toUpperCase().replace(/\s+/g, ' ');

/** A leg is closed as soon as nobody can check in any more. Its flights may still be ahead, and passes are for those. */
const isOver = (trip: FlightDetail): boolean =>
  trip.legCollection.length > 0 &&
  trip.legCollection.every(({ windowLegStatus }) => windowLegStatus === WINDOW_LEG_STATUS.CLOSED) &&
  trip.isPastReservation(Date.now());

/** Checks what a link says about a trip against the trips that the app holds. */
export function useDeepLinkValidation(trips: readonly FlightDetail[]) {
  const { resetDeepLinkData } = useDeepLinkState();

  const find = (reservationCode: string, isMeant: (trip: FlightDetail) => boolean): string | null => {
    const code = reservationCode.toUpperCase();
    const trip = trips.find(
      (candidate) => candidate.reservationCode.toUpperCase() === code && isMeant(candidate),
    );
    return trip ? normalised(trip.lastName) : null;
  };

  return {
    /** Whether code and name can be those of a trip; tells the traveller if not. */
    isValidDeepLink: ({ lastName = '', pnr = '' }: { lastName?: string; pnr?: string }): boolean => {
      if (pnr.trim().length === CODE_LENGTH && lastName.trim() !== '') return true;
      tellOfMalformedLink();
      resetDeepLinkData();
      return false;
    },
    /** The last name of a trip that is still ahead; null when there is none with the code. */
    isPnrAdded: (reservationCode: string): string | null =>
      find(reservationCode, (trip) => trip.legCollection.length > 0 && !isOver(trip)),
    /** The last name of a trip that is over: nothing else of the link can be done for it. */
    isPastPNR: (reservationCode: string): string | null => {
      const lastName = find(reservationCode, isOver);
      if (lastName !== null) resetDeepLinkData();
      return lastName;
    },
  };
}
