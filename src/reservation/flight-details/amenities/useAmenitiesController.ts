import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { ZQ } from '../../model/vocabulary';
import { useAmenities } from './useAmenities';

/** A flight on offer is seen in one of the cabins. */
export type SegmentInCabin = SegmentUIModel & { bookingCabin?: string };

/** Key of the Summit cabin in the fares of a booking, and a class that is flown in it. */
const SUMMIT = { cabin: 'BUSINESS', bookingClass: 'J' };

export function useAmenitiesController(segment: SegmentInCabin) {
  const { bookingCabin, bookingClass, operatingCarrier } = segment;
  return {
    ...useAmenities(segment),
    // Where the class is not chosen yet, the cabin on show decides.
    bookingClass: bookingClass || (bookingCabin === SUMMIT.cabin ? SUMMIT.bookingClass : ''),
    isOperatedByZQ: operatingCarrier === ZQ,
    operatingCarrier,
  };
}
