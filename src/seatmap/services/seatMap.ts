import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aCode, aList, aNumber, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import { schema } from '@/core/validation/recordSchema';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentRecord } from '@/reservation/model/record';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { SeatMapResponse } from '../model/seatMapResponse';
import { Status } from '../model/seatMapResponse';

/** Null where the seat costs nothing. */
const price = schema
  .object()
  .nullable()
  .shape({ total: aNumber, currencyCode: maybe(aText, 'MXN') });

// Each seat has its own place in the cabin, so one that can't be read leaves a gap and moves no other.
const seat = aRecord({
  code: aText,
  status: maybe(aText, Status.Unavailable),
  choice: schema.object().nullable().shape({ currency: price }),
});
const section = aRecord({
  rows: aRecord({ rows: someOf(aRecord({ seats: aRecord({ seats: someOf(seat) }) })) }),
});
const maps = aRecord({
  seatMap: aList(
    maybe(
      aRecord({
        segment: aRecord({ aircraftType: aCode }),
        sections: aRecord({ sections: someOf(section) }),
      }),
    ),
  ),
});

/** What every seat-map service `expects`. */
export const aSeatMap = { validateSync: (body: unknown) => maps.validateSync(body) as SeatMapResponse };

/** A flight as the seat services are asked for it. */
export const toSeatSegment = (segment: Partial<SegmentRecord>) => ({
  aircraftType: segment.aircraftType ?? '',
  arrivalDate: segment.arrivalDateTime ?? '',
  bookingCabin: segment.bookingClass ?? '',
  bookingClass: segment.bookingClass ?? '',
  departureDate: segment.departureDateTime ?? '',
  destination: segment.arrivalAirport ?? '',
  fareFamily: segment.fareFamily ?? '',
  farebasis: segment.farebasis ?? '',
  marketingCarrier: segment.marketingCarrier ?? '',
  operatingCarrier: segment.operatingCarrier ?? '',
  operatingFlightCode: segment.operatingFlightCode ?? '',
  origin: segment.departureAirport ?? '',
  segmentCode: segment.segmentCode ?? '',
  segmentRegion: segment.segmentRegion ?? '',
});

/** A seat is kept under the booked flight and sold at its fare, but it is one of the plane that goes. */
function asItGoes(booked: SegmentUIModel): Partial<SegmentRecord> {
  const { bookingClass, fareFamily, farebasis, segmentCode } = booked;
  return { ...booked.getFlightToday(), bookingClass, fareFamily, farebasis, segmentCode };
}

/** The `legs` of a request: those that hold the given flights, each with these flights alone. */
export const getCurrentLeg = (segmentCodes: readonly string[], { legCollection }: FlightDetail) =>
  legCollection
    .map(({ legCode, legRegion, segments, windowLegStatus }) => ({
      legCode,
      legRegion,
      windowLegStatus,
      segments: segments
        .filter(({ segmentCode }) => segmentCodes.includes(segmentCode))
        .map((booked) => toSeatSegment(asItGoes(booked))),
    }))
    .filter(({ segments }) => segments.length > 0);

const passengersOf = (trip: FlightDetail) =>
  trip.passengers2.map((passenger) => ({
    firstName: passenger.getFirstName(),
    lastName: passenger.getLastName(),
    passengerNameNumber: passenger.passengerNameNumber,
    paxType: passenger.passengerInfo.type,
    ssrs: passenger.ssrs.some(({ code }) => code === 'TKNE') ? 'TKNE' : '',
  }));

/** The section list asks without the passengers and the generation of the fares. */
export const getParamsToSeatmap = (trip: FlightDetail, segmentCode: string, isSectionList = false) => ({
  ...(isSectionList ? {} : { isNewBF: trip.isNewBF, passenger: passengersOf(trip) }),
  isStandBy: trip.isStandBy,
  legs: getCurrentLeg([segmentCode], trip),
  reservationCode: trip.reservationCode,
  transactionId: trip.transactionId,
});

export type SeatMapRequest = ReturnType<typeof getParamsToSeatmap>;

export const tripSeatHeaders = ({ transactionId }: { transactionId: string }) => ({
  ...commonHeaders(),
  flow: 'myb',
  store: 'mx',
  'x-transactionId': transactionId,
});

/** The seats of one flight of a booked trip. */
export const retrieveSeatMap = service<SeatMapRequest, SeatMapResponse>({
  name: 'getSeatmap',
  family: BASEURL.ANCILLARIES,
  method: 'POST',
  path: 'ac/seatmap/get',
  headers: tripSeatHeaders,
  body: (request) => request,
  expects: aSeatMap,
  event: {
    recorder: 'tripHub',
    when: 'failures',
    names: ({ reservationCode }) => ({ reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
  },
});
