import { useMutation } from '@tanstack/react-query';
import { readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PassengerRecord } from '@/reservation/model/record';
import { confirmed } from '@/reservation/services/reservationUpdate';
import type { ContactInfo, ContactUpdate } from './updateContactInfo';
import { contactInfoTransformer, updateContactInfo } from './updateContactInfo';

const dialled = ({ countryCode, number }: { countryCode?: string; number?: string }): string =>
  `${countryCode}${number}`.replace(/\D/g, '');

/** Whether the travellers can be reached so. An older address or number may stand beside the new one. */
const holds = (trip: FlightDetail, { passengers }: ContactUpdate): boolean =>
  passengers.every(({ email, passengerNameNumber, phone }) => {
    const { emails = [], phones = [] } = trip.getPaxByNameNumber(passengerNameNumber)?.passengerInfo ?? {};
    return (
      (!email || emails.some((each) => each.toLowerCase() === email.toLowerCase())) &&
      (!phone.number || phones.some((each) => dialled(each) === dialled(phone)))
    );
  });

const withContact = (passenger: PassengerRecord, { passengers }: ContactUpdate): PassengerRecord => {
  const changed = passengers.find(
    ({ passengerNameNumber }) => passengerNameNumber === passenger.passengerNameNumber,
  );
  if (!changed) return passenger;
  const { email, phone } = changed;
  return {
    ...passenger,
    passengerInfo: {
      ...passenger.passengerInfo,
      ...(email && { emails: [email] }),
      ...(phone.number && { phones: [{ countryCode: phone.countryCode, number: phone.number }] }),
    },
  };
};

/** Changes how the airline reaches the travellers of a reservation. */
export function useUpdateContactInfo(reservationCode: string) {
  /** From the cache: right after a booking the trip list may not have the reservation yet. */
  const findReservation = (): FlightDetail => {
    const cached = readReservations().find((record) => record.reservationCode === reservationCode);
    if (!cached) throw new Error('The reservation is not on the device');
    return new FlightDetail(cached);
  };

  const { isError, isPending, mutateAsync } = useMutation({
    mutationFn: (update: ContactUpdate) =>
      confirmed({
        trip: findReservation(),
        changes: 'contact',
        into: JSON.stringify(update.passengers),
        isHarmlessTwice: true,
        send: () => updateContactInfo(update),
        shows: (trip) => holds(trip, update),
        put: (passenger) => withContact(passenger, update),
      }),
  });

  return {
    /** Puts the request together; sends nothing. Throws when the app does not hold the reservation. */
    updateContactInfo: (contact: ContactInfo): ContactUpdate =>
      contactInfoTransformer.toApiModel({ ...contact, currentFlight: findReservation() }),
    /** Sends a request that `updateContactInfo` has put together. */
    updateContactInfoTrigger: mutateAsync,
    isError,
    isLoading: isPending,
  };
}
