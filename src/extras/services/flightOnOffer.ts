import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

/** A flight as the services for offers are asked about it; each adds the cabin and the number in its own way. */
export const flightOnOffer = (segment: SegmentUIModel) => ({
  aircraftType: segment.aircraftType,
  arrivalDate: segment.originalArrivalTime,
  bookingClass: segment.bookingClass,
  departureDate: segment.originalDepartureTime,
  destination: segment.arrivalAirport,
  fareFamily: segment.fareFamily,
  farebasis: segment.farebasis,
  marketingCarrier: segment.marketingCarrier,
  operatingCarrier: segment.operatingCarrier,
  operatingFlightCode: segment.operatingFlightCode,
  origin: segment.departureAirport,
  segmentCode: segment.segmentCode,
});
