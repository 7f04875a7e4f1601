import { translate } from '@/core/copy/translate';
import { capitalize } from '@/reservation/model/vocabulary';
import type { PassengerProduct } from '../cart/productItems';
import { displayNamePassenger } from '../passengers/passengerDraft';

/** Who a passenger of the cart is to the lists of extras. */
export const travelerOf = ({ passengerDetails, passengerIndex, passengerInfo }: PassengerProduct) => ({
  firstName: passengerDetails.firstName ?? '',
  lastName: passengerDetails.lastName ?? '',
  name: capitalize(displayNamePassenger(passengerDetails, passengerIndex, translate)),
  passengerIndex,
  passengerType: passengerInfo.type ?? '',
});
