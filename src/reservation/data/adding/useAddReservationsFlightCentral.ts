import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { formatDateToQueryString } from '@/core/dates/requestDates';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { readMemberSession } from '@/member/session/memberSession';
import type { FlightDetail } from '../../model/FlightDetail';
import type { SaveTripBody } from '../../services/savedTrips';
import { addReservationFc } from '../../services/savedTrips';
import { sessionOf } from '../../services/sessionOf';

/** Puts a trip into the form in which the member's account keeps it. */
export const addReservationsFlightCentralTransform = {
  toApiModel: (trip: FlightDetail, accountNumber: string): SaveTripBody => ({
    accountNumber,
    trips: [
      {
        bookedLegCollection: trip.getAllLegCodes().map((legCode) => ({ legCode })),
        endDate: formatDateToQueryString(trip.getLastLeg()?.getLastSegment()?.arrivalDateTime),
        eticket: trip.getAllPassengers()[0]?.ticketInfo.eticket ?? '',
        isEmployee: trip.isEmployee,
        lastName: trip.lastName,
        passengerNumbers: trip.passengerNumbers,
        reservationCode: trip.reservationCode,
        tripType: trip.tripType,
      },
    ],
  }),
};

/** Saves added trips with the member's account, where there is one. */
export function useAddReservationsFlightCentral() {
  const { isFlightCentralOn } = useStorefront();

  /** Resolves with true when there was nothing to save and with null when it failed; never rejects. */
  const saveFlight = async (trip: FlightDetail): Promise<unknown> => {
    const member = readMemberSession();
    if (!member || !isFlightCentralOn) return true;
    try {
      const session = await sessionOf(member);
      const accountNumber = transformAccountNumber(session.accountNumber);
      const body = addReservationsFlightCentralTransform.toApiModel(trip, accountNumber);
      return await addReservationFc({ session, body });
    } catch {
      // The trip is on this phone; a member's other phones do without it.
      return null;
    }
  };
  return { saveFlight };
}
