/*
 * Changes the trips held on the device by hand, without a request. Amenities and flight status
 * both go through `changeSegment`, which finds the flight by reservation, leg and segment code and
 * writes inside `updateMyTripsQueryData`. Seats and removal come from neighbouring modules and are
 * only handed on.
 */
import { dateLabel } from '@/core/dates/wallClock';
import type { SegmentRecord } from '../model/record';
import { updateMyTripAssignedSeats, updatePaidSeats } from './assignedSeats';
import { removeTripFromDevice } from './removing/removeTrips';
import { updateMyTripsQueryData } from './updateMyTripsQueryData';

interface SegmentOfTrip {
  reservationCode: string;
  legCode: string;
  segmentCode: string;
}

/** Changes one flight of a trip that the app holds; one that it does not hold is left out. */
const changeSegment = (
  { legCode, reservationCode, segmentCode }: SegmentOfTrip,
  changes: Partial<SegmentRecord>,
): void =>
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    const segment = trips[reservationCode]?.bookedLegCollection
      ?.find((leg) => leg.legCode === legCode)
      ?.segments?.find((each) => each.segmentCode === segmentCode);
    // The merge is shallow: a field in `changes` replaces the old value whole, and fields not
    // named there stay.
    if (segment) Object.assign(segment, changes);
  })();

/**
 * The amenity becomes a list of one, in place of any list the flight had.
 */
const updateFlightDetailsWithAmenities = (
  reservationCode: string,
  segmentCode: string,
  legCode: string,
  amenity: unknown,
): void => changeSegment({ legCode, reservationCode, segmentCode }, { amenities: [amenity] });

interface SegmentStatus extends SegmentOfTrip {
  delayInMinutes?: number;
  status: string;
}

/**
 * Clearing wins over a given status and writes null. Otherwise a status without a delay is stored
 * with 0 minutes and the present time.
 */
const updateMyTripFlightStatus = (
  { delayInMinutes = 0, status, ...segment }: SegmentStatus,
  isCleared = false,
): void =>
  changeSegment(segment, {
    segmentFlightStatus: isCleared
      ? null
      : { delayInMinutes, lastUpdatedDateTime: dateLabel(Date.now(), 'YYYY-MM-DDTHH:mm:ss'), status },
  });

/** What changes the trips on the device until the airline is asked again. */
export const useUpdateReservationStore = () => ({
  removeTrip: removeTripFromDevice,
  updateFlightDetailsWithAmenities,
  updateMyTripAssignedSeats,
  updateMyTripFlightStatus,
  updatePaidSeats,
});
