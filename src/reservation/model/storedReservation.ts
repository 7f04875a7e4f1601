import type { PassengerInfoRecord, ReservationRecord } from './record';

const withoutNumbers = <Document>(document: Document): Document =>
  document && typeof document === 'object'
    ? (Object.fromEntries(Object.entries(document).filter(([name]) => !/number$/i.test(name))) as Document)
    : document;

const withoutDocumentNumbers = (info: PassengerInfoRecord): PassengerInfoRecord => ({
  ...info,
  passport: withoutNumbers(info.passport),
  visa: withoutNumbers(info.visa),
  permanentResidentCard: withoutNumbers(info.permanentResidentCard),
  travelerNumber: null,
  redressNumber: null,
  timaticRQ: undefined,
});

const isReservation = (data: unknown): data is ReservationRecord =>
  typeof data === 'object' && data !== null && 'bookedLegCollection' in data && 'passengers' in data;

/**
 * What the device keeps of an answer. A reservation stays whole but for how it was paid and the numbers of travel
 * documents; that there is a document still shows, and the next fetch brings the rest back.
 */
export function toStoredData(data: unknown): unknown {
  if (!isReservation(data) || !Array.isArray(data.passengers)) return data;
  return {
    ...data,
    paymentsMethods: [],
    passengers: data.passengers.map((passenger) =>
      passenger?.passengerInfo
        ? { ...passenger, passengerInfo: withoutDocumentNumbers(passenger.passengerInfo) }
        : passenger,
    ),
  };
}
