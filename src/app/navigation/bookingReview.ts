import { CustomizeTrip } from '@/booking/review/customize/CustomizeTrip';
import { TripSummary } from '@/booking/review/customize/TripSummary';
import { ReviewItineraryView } from '@/booking/review/ReviewItineraryView';

/** The three steps before the payment. */
export const bookingReview = {
  ReviewItineraryView,
  CustomizeTrip,
  TripSummary,
};
