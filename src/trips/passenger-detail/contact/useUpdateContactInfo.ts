import { useMutation } from '@tanstack/react-query';
import { readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ContactInfo, ContactUpdate } from './updateContactInfo';
import { contactInfoTransformer, updateContactInfo } from './updateContactInfo';

/** Changes how the airline reaches the travellers of a reservation. */
export function useUpdateContactInfo(reservationCode: string) {
  const { isError, isPending, mutateAsync } = useMutation({ mutationFn: updateContactInfo });

  /** From the cache: right after a booking the trip list may not have the reservation yet. */
  const findReservation = (): FlightDetail => {
    const cached = readReservations().find((record) => record.reservationCode === reservationCode);
    if (!cached) throw new Error('The reservation is not on the device');
    return new FlightDetail(cached);
  };

  return {
    /** Puts the request together; sends nothing. Throws when the app does not hold the reservation. */
    updateContactInfo: (contact: ContactInfo): ContactUpdate =>
      contactInfoTransformer.toApiModel({ ...contact, currentFlight: findReservation() }),
    /** Sends it. */
    updateContactInfoTrigger: mutateAsync,
    isError,
    isLoading: isPending,
  };
}
