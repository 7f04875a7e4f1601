/*
 * Builds the requests for the booking's seats from the cart and declares the two services that
 * send them: seatmap reads the maps, seatsUpdate changes one passenger's seat on one segment. Both
 * take a request that joins the session's data with a body made by one of the builders here. The
 * whole request goes to the ancillary headers, but only the body is sent as payload. Failures pass
 * through toFailureOfStep.
 */
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { FareFamily } from '@/core/reservation/fareFamilies';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import type { SeatMapResponse } from '@/seatmap/model/seatMapResponse';
import { aSeatMap, toSeatSegment } from '@/seatmap/services/seatMap';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { Products } from '../cart/Products';
import type { SegmentProduct } from '../cart/productItems';
import type { AncillaryRequest } from '../extras/offers/ancillaryOffers';
import { ancillaryEvent, ancillaryHeaders } from '../extras/offers/ancillaryOffers';
import { bookingService } from '../search/bookingService';

/** Why a seat's save, or the payment for it, is refused when somebody else has booked it meanwhile. */
export const SEAT_TAKEN = 'ERR.AB.SEATS.UNAVAILABLE';

/** Asks for all of the airline's own flights at once. */
export const getSeatMapBody = (products: Products, isNewBF: boolean) => ({
  isNewBF,
  legs: products.legCollection
    .map(({ legCode, segments }) => ({
      legCode,
      segments: segments
        .filter((segment) => segment.getIsOperatedByZQ())
        .map(
          ({
            aircraftType,
            arrivalAirport,
            arrivalDateTime,
            bookingClass,
            departureAirport,
            departureDateTime,
            ...segment
          }) =>
            toSeatSegment({
              aircraftType,
              arrivalAirport,
              arrivalDateTime,
              bookingClass,
              departureAirport,
              departureDateTime,
              farebasis: segment.fareBasis,
              fareFamily: segment.fareFamily,
              marketingCarrier: segment.marketingCarrier,
              operatingCarrier: segment.operatingCarrier,
              operatingFlightCode: String(segment.operatingFlightCode).padStart(4, '0'),
              segmentCode: segment.segmentCode,
            }),
        ),
    }))
    .filter(({ segments }) => segments.length > 0),
  passengers: products.passengers.map(({ passengerIndex, passengerInfo }) => ({
    passengerIndex,
    type: passengerInfo.type,
  })),
});

/**
 * Follows the builder, so a change there changes the type. A leg loses the segments that other
 * airlines operate and disappears when none is left; legs can thus be empty, and
 * useBookingSeatMaps then keeps its query disabled. Flight codes are filled up to four digits: 7
 * becomes 0007, 1030 stays.
 */
export type SeatMapBody = ReturnType<typeof getSeatMapBody>;

/** The seats of a booking's flights: a map for each. */
export const seatmap = bookingService<AncillaryRequest<SeatMapBody>, SeatMapResponse>({
  name: 'seatmap',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seatmap/dc/get',
  // subflow comes after the spread to override whatever ancillaryHeaders put there; placed before
  // it, the undefined could be overwritten.
  headers: (request) => ({ ...ancillaryHeaders(request), subflow: undefined }),
  body: ({ body }) => body,
  expects: aSeatMap,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.SEATMAP, reply, thrown),
  event: ancillaryEvent,
});

/** The body that changes a passenger's seat; an empty code gives the seat back. */
export const getBodySeatUpdate = (segment: SegmentProduct, passengerIndex: number, seatCode: string) => ({
  operation: 'update',
  seatOperations: [
    {
      passengerIndex: passengerIndex || 1,
      seatCode,
      selectedSegment: {
        bookingClass: segment.bookingClass,
        departure: segment.departureDateTime,
        destination: segment.arrivalAirport,
        equipment: segment.aircraftType,
        fareFamily: segment.fareFamily || FareFamily.MAIN_BASIC,
        origin: segment.departureAirport,
      },
    },
  ],
});

/**
 * Holds one operation for one passenger. An index of 0 is sent as 1, while 2 stays 2, and a
 * segment without a fare family goes out as MAIN_BASIC.
 */
export type SeatsUpdateBody = ReturnType<typeof getBodySeatUpdate>;

/**
 * The check in seatsUpdate demands at least one result, so code that reads the first one does not
 * meet an empty list.
 */
export interface SeatsUpdateAnswer {
  seatOperationResults: { seatOperation: { seatCode: string } }[];
}

/** Puts a seat into the booking's cart, in place of the passenger's other one on that flight. */
export const seatsUpdate = bookingService<AncillaryRequest<SeatsUpdateBody>, SeatsUpdateAnswer>({
  name: 'seatsUpdate',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/seats/dc/update',
  // The order matters here too: flow and subflow are set last, so they win over the shared
  // headers.
  headers: (request) => ({ ...ancillaryHeaders(request), flow: 'BKN', subflow: undefined }),
  body: ({ body }) => body,
  expects: aRecord({
    seatOperationResults: aList(aRecord({ seatOperation: aRecord({ seatCode: maybe(aText, '') }) })).min(1),
  }),
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.MANAGE_BAGGAGE, reply, thrown),
  event: ancillaryEvent,
});
