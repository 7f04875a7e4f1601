import { createTransactionId } from '@/core/requests/conventions';
import { recordsOf } from '@/core/validation/recordModel';
import type { ReservationInput } from '../../model/ReservationModel';
import type { ListedReservation } from '../../services/fetchPnrData';
import type { SavedTrip } from '../../services/savedTrips';

type Found =
  { flow?: 'PNR_LIST'; reservation: ListedReservation } | { flow: 'FLIGHT_CENTRAL'; reservation: SavedTrip };

/** A saved leg tells no more than its code, which begins with the two airports. */
const legsOfSavedTrip = ({ bookedLegCollection }: SavedTrip) =>
  recordsOf<{ legCode?: string }>(bookedLegCollection).map((leg) => {
    const code = String(leg.legCode ?? '');
    return { ...leg, segments: [{ departureAirport: code.slice(0, 3), arrivalAirport: code.slice(4, 7) }] };
  });

/**
 * What a list tells of a trip, in the form of a reservation. It has no travellers, and a saved trip not even times: it
 * names a trip to be fetched and never stands in the trip list itself.
 */
export const pnrListTransformFlight = (found: Found) => {
  const { lastName, remarks = [], reservationCode, tripType } = found.reservation;
  return {
    reservationCode,
    otherAirlineReservationCode: '',
    creationDate: '',
    tripType,
    mcStayType: false,
    passengerNumbers: '',
    typeReservation: 'PAID',
    isAgencyReservation: false,
    currency: {},
    ticketTimeLimit: 0,
    transactionId: createTransactionId(),
    lastName,
    isEmployee: false,
    isStandBy: false,
    isDirectSale: false,
    clid: '',
    salesChannel: '',
    paymentsMethods: [],
    bookedLegCollection:
      found.flow === 'FLIGHT_CENTRAL'
        ? legsOfSavedTrip(found.reservation)
        : found.reservation.bookedLegCollection,
    oldBookedLegCollection: [],
    genericSpecialRequests: [],
    passengers: [],
    remarks,
  } satisfies ReservationInput;
};
