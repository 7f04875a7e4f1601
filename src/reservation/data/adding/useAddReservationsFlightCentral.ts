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
  toApiModel: (flight: FlightDetail, accountNumber: string): SaveTripBody => ({
    accountNumber,
    trips: [
      {
        bookedLegCollection: flight.getAllLegCodes().map((legCode) => ({ legCode })),
        endDate: formatDateToQueryString(flight.getLastLeg()?.getLastSegment()?.arrivalDateTime),
        eticket: flight.getAllPassengers()[0]?.ticketInfo.eticket ?? '',
        isEmployee: flight.isEmployee,
        lastName: flight.lastName,
        passengerNumbers: flight.passengerNumbers,
        reservationCode: flight.reservationCode,
        tripType: flight.tripType,
      },
    ],
  }),
};

/** Saves added trips with the member's account, where there is one. */
export function useAddReservationsFlightCentral() {
  const { isFlightCentralOn } = useStorefront();

  /** Resolves with true when there was nothing to save and with null when it failed; never rejects. */
  const saveFlight = async (flight: FlightDetail): Promise<unknown> => {
    const member = readMemberSession();
    if (!member || !isFlightCentralOn) return true;
    try {
      const session = await sessionOf(member);
      const accountNumber = transformAccountNumber(session.accountNumber);
      const body = addReservationsFlightCentralTransform.toApiModel(flight, accountNumber);
      return await addReservationFc({ session, body });
    } catch {
      // The trip is on this phone; a member's other phones do without it.
      return null;
    }
  };
  return { saveFlight };
}
