import { EditPassengerForm } from '@/booking/passengers/form/EditPassengerForm';
import { WhoIsTraveling } from '@/booking/passengers/picker/WhoIsTraveling';
import { CustomizeTrip } from '@/booking/review/customize/CustomizeTrip';
import { TripSummary } from '@/booking/review/customize/TripSummary';
import { ReviewItineraryView } from '@/booking/review/ReviewItineraryView';

/** The three steps before the payment, with the passengers' forms. */
export const bookingReview = {
  ReviewItineraryView,
  CustomizeTrip,
  TripSummary,
  WhoIsTraveling,
  EditPassengerForm,
};
