import { useMutation } from '@tanstack/react-query';
import { useAllFlightsViewModel } from '../../data/AllFlightsProvider';
import { readReservations } from '../../data/reservationCache';
import { FlightDetail } from '../../model/FlightDetail';
import type { ContactInfo, ContactUpdate } from './updateContactInfo';
import { contactInfoTransformer, updateContactInfo } from './updateContactInfo';

/** Changes how the airline reaches the travellers of a reservation. */
export function useUpdateContactInfo(reservationCode: string) {
  const { allFlights } = useAllFlightsViewModel();
  const { isError, isPending, mutateAsync } = useMutation({ mutationFn: updateContactInfo });

  /** Right after a booking the trip list may not have the reservation yet; the cache has it first. */
  const findReservation = (): FlightDetail => {
    const listed = allFlights.find((flight) => flight.reservationCode === reservationCode);
    if (listed) return listed;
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
