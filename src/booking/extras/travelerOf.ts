import { translate } from '@/core/copy/translate';
import { capitalize } from '@/reservation/model/vocabulary';
import type { PassengerProduct } from '../cart/productItems';
import { displayNamePassenger, initialsOfPassenger } from '../passengers/passengerDraft';

/** A passenger of the cart as the one who takes an extra. */
export const travelerOf = ({ passengerDetails, passengerIndex, passengerInfo }: PassengerProduct) => ({
  firstName: passengerDetails.firstName ?? '',
  lastName: passengerDetails.lastName ?? '',
  initials: initialsOfPassenger(passengerDetails),
  name: capitalize(displayNamePassenger(passengerDetails, passengerIndex, translate)),
  passengerIndex,
  passengerType: passengerInfo.type ?? '',
});
