// In the browser a download of its own, like english.ts.
import type { english } from './english';
import { activityEs } from './texts/activity.es';
import { bagsEs } from './texts/bags.es';
import { benefitSharingEs } from './texts/benefitSharing.es';
import { bookingEs } from './texts/booking.es';
import { bookingExtrasEs } from './texts/bookingExtras.es';
import { bookingPassengersEs } from './texts/bookingPassengers.es';
import { bookingPayEs } from './texts/bookingPay.es';
import { cabinEs } from './texts/cabin.es';
import { cardsEs } from './texts/cards.es';
import { checkinEs } from './texts/checkin.es';
import { checkinDocumentsEs } from './texts/checkinDocuments.es';
import { cobrandEs } from './texts/cobrand.es';
import { exchangeEs } from './texts/exchange.es';
import { extrasEs } from './texts/extras.es';
import { fareOptionsEs } from './texts/fareOptions.es';
import { flightDetailsEs } from './texts/flightDetails.es';
import { formsEs } from './texts/forms.es';
import { heldTripEs } from './texts/heldTrip.es';
import { hubEs } from './texts/hub.es';
import { joiningEs } from './texts/joining.es';
import { loginEs } from './texts/login.es';
import { memberEs } from './texts/member.es';
import { moreEs } from './texts/more.es';
import { notificationsEs } from './texts/notifications.es';
import { offersEs } from './texts/offers.es';
import { passengerDetailEs } from './texts/passengerDetail.es';
import { payEs } from './texts/pay.es';
import { pickersEs } from './texts/pickers.es';
import { profileEs } from './texts/profile.es';
import { profileDocumentsEs } from './texts/profileDocuments.es';
import { recoveryEs } from './texts/recovery.es';
import { refundsEs } from './texts/refunds.es';
import { resultsEs } from './texts/results.es';
import { rewardsEs } from './texts/rewards.es';
import { searchEs } from './texts/search.es';
import { seatsEs } from './texts/seats.es';
import { signUpEs } from './texts/signUp.es';
import { standbyListsEs } from './texts/standbyLists.es';
import { tierBenefitsEs } from './texts/tierBenefits.es';
import { trackerEs } from './texts/tracker.es';
import { tripChangeEs } from './texts/tripChange.es';
import { tripsEs } from './texts/trips.es';
import { upgradesEs } from './texts/upgrades.es';

/** The same ids as in english.ts; a missing one does not compile. */
export const spanish: Record<keyof typeof english, string> = {
  ...moreEs,
  ...tripsEs,
  ...flightDetailsEs,
  ...passengerDetailEs,
  ...fareOptionsEs,
  ...payEs,
  ...bookingPayEs,
  ...cardsEs,
  ...bookingPassengersEs,
  ...bagsEs,
  ...extrasEs,
  ...cabinEs,
  ...seatsEs,
  ...searchEs,
  ...resultsEs,
  ...bookingExtrasEs,
  ...bookingEs,
  ...heldTripEs,
  ...loginEs,
  ...signUpEs,
  ...recoveryEs,
  ...formsEs,
  ...pickersEs,
  ...memberEs,
  ...hubEs,
  ...profileEs,
  ...profileDocumentsEs,
  ...checkinEs,
  ...checkinDocumentsEs,
  ...standbyListsEs,
  ...trackerEs,
  ...notificationsEs,
  ...offersEs,
  ...tripChangeEs,
  ...exchangeEs,
  ...refundsEs,
  ...upgradesEs,
  ...rewardsEs,
  ...activityEs,
  ...joiningEs,
  ...tierBenefitsEs,
  ...cobrandEs,
  ...benefitSharingEs,
};
