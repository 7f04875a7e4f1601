import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aRecord, aText } from '@/core/validation/expected';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

interface PaxOffLoadInput {
  involuntaryExchange: boolean;
  lastName: string;
  reservationCode: string;
  transactionId: string;
  segment: SegmentUIModel;
  /** What the check-in has answered about the flight, where the device holds that. */
  answered: object[];
  /** Whose check-in is undone, by name number, where others keep theirs. */
  nameNumbers?: readonly string[];
}

export interface PaxOffLoadBody {
  airline: string;
  arrivalAirport: string;
  departureAirport: string;
  departureDate: string;
  flightNumber: string;
  /** What a check-in answered about the flight; the service also finds it by the fields above. */
  segment: object[];
  reservationCode: string;
}

export interface PaxOffLoadAnswer {
  /** "success" once none of them is checked in on the flight; a refusal comes in an ordinary answer too. */
  status: string;
}

/** The records of the flight, with the passengers in them as a reprint of their passes names them. */
const ofPassengers = ({ answered, nameNumbers, segment: { segmentCode } }: PaxOffLoadInput): object[] =>
  nameNumbers
    ? (answered.length > 0 ? answered : [{ segmentCode }]).map((each) => ({
        ...each,
        passengers: nameNumbers.map((passengerNameNumber) => ({ passengerNameNumber })),
      }))
    : answered;

/** Undoes a check-in on one flight: everybody's, or that of the named. */
export const paxOffLoad = service<PaxOffLoadInput, PaxOffLoadAnswer>({
  name: 'paxOffLoadIrops',
  family: 'IROPS',
  method: 'POST',
  path: 'sc/pax/offload/removeCheckin',
  headers: ({ involuntaryExchange, transactionId }) => ({
    ...commonHeaders(),
    involuntaryExchange: String(involuntaryExchange),
    'x-transactionId': transactionId,
  }),
  body: ({ segment, ...input }): PaxOffLoadBody => ({
    airline: segment.operatingCarrier,
    arrivalAirport: segment.arrivalAirport,
    departureAirport: segment.departureAirport,
    // The airline names a flight by the day for which it was planned.
    departureDate: dateFormatAnUTCModel(segment.originalDepartureTime || segment.departureDateTime),
    flightNumber: segment.operatingFlightCode,
    segment: ofPassengers({ segment, ...input }),
    reservationCode: input.reservationCode,
  }),
  expects: aRecord({ status: aText }),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsIrops',
    when: ({ status }) => status !== undefined,
    customAttributes: ({ involuntaryExchange, lastName, reservationCode, transactionId }) => ({
      exchanges: involuntaryExchange ? 'involuntary' : 'voluntary',
      involuntaryExchange: String(involuntaryExchange),
      lastName: lastName || '-',
      reservationCode: reservationCode || '-',
      transactionId: transactionId || '-',
    }),
  },
});
