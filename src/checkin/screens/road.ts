import { PassengerInfoModal } from '../passengers/PassengerInfoModal';
import { ConfirmationCarryOn } from './carry-on/ConfirmationCarryOn';
import { HazmatPolicyView } from './hazmat/HazmatPolicyView';
import { ReservationOnHold } from './on-hold/ReservationOnHold';
import { PassengersView } from './passengers/PassengersView';
import { CheckinReview } from './review/CheckinReview';

/** The steps of check-in are one download: who has begun gets to the end, whatever becomes of the connection. */
export const road = {
  CheckinReview,
  ConfirmationCarryOn,
  HazmatPolicyView,
  PassengerInfoModal,
  PassengersView,
  ReservationOnHold,
};
