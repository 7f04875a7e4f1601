import { service } from '@/core/requests/service';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { reservationUpdate } from '@/reservation/services/reservationUpdate';

/** How the airline reaches the travellers. */
export interface ContactInfo {
  email: string;
  /** The calling code, without "+". */
  countryCode: string;
  phoneNumber: string;
}

export type ContactUpdate = ReturnType<typeof contactInfoTransformer.toApiModel>;

export const contactInfoTransformer = {
  /** The airline writes to the first passenger for all of them. */
  toApiModel: ({
    countryCode,
    currentFlight,
    email,
    phoneNumber,
  }: ContactInfo & { currentFlight: FlightDetail }) => ({
    operation: 'CREATE',
    passengers: [
      {
        email,
        emailId: '',
        passengerNameNumber: currentFlight.passengers2[0]?.passengerNameNumber ?? '',
        phone: {
          countryCode,
          id: '',
          number: phoneNumber,
          type: phoneNumber && countryCode ? 'MOBILE' : '',
        },
        wheelchair: [],
      },
    ],
    reservationCode: currentFlight.reservationCode,
    transactionId: currentFlight.transactionId,
  }),
};

/** Writes an e-mail address and a phone number into a reservation. */
export const updateContactInfo = service<ContactUpdate, unknown>({
  ...reservationUpdate,
  name: 'updateContact',
  event: {
    recorder: 'tripHub',
    bodyRQ: (update) => update,
    names: ({ reservationCode }) => ({ reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
  },
});
