// In the browser this is a download of its own, which waits for no other: it imports texts and nothing else.
import type { CopyId } from './dictionary';
import { activityEs } from './texts/activity.es';
import { bagsEs } from './texts/bags.es';
import { benefitSharingEs } from './texts/benefitSharing.es';
import { boardingPassEs } from './texts/boardingPass.es';
import { bookingEs } from './texts/booking.es';
import { bookingExtrasEs } from './texts/bookingExtras.es';
import { bookingPassengersEs } from './texts/bookingPassengers.es';
import { bookingPayEs } from './texts/bookingPay.es';
import { cabinEs } from './texts/cabin.es';
import { cardsEs } from './texts/cards.es';
import { checkinEs } from './texts/checkin.es';
import { checkinButtonsEs } from './texts/checkinButtons.es';
import { checkinDocumentsEs } from './texts/checkinDocuments.es';
import { cobrandEs } from './texts/cobrand.es';
import { designEs } from './texts/design.es';
import { disruptionEs } from './texts/disruption.es';
import { exchangeEs } from './texts/exchange.es';
import { extrasEs } from './texts/extras.es';
import { fareOptionsEs } from './texts/fareOptions.es';
import { flightDetailsEs } from './texts/flightDetails.es';
import { flightStatusEs } from './texts/flightStatus.es';
import { formsEs } from './texts/forms.es';
import { framesEs } from './texts/frames.es';
import { generalEs } from './texts/general.es';
import { heldTripEs } from './texts/heldTrip.es';
import { homeOffersEs } from './texts/homeOffers.es';
import { homeScreenEs } from './texts/homeScreen.es';
import { hubEs } from './texts/hub.es';
import { joiningEs } from './texts/joining.es';
import { legCardEs } from './texts/legCard.es';
import { loginEs } from './texts/login.es';
import { memberEs } from './texts/member.es';
import { moreEs } from './texts/more.es';
import { noticesEs } from './texts/notices.es';
import { notificationsEs } from './texts/notifications.es';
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
import { tripDetailEs } from './texts/tripDetail.es';
import { tripsEs } from './texts/trips.es';
import { upgradesEs } from './texts/upgrades.es';

/** The same ids in Spanish; a missing one does not compile. */
export const spanish: Record<CopyId, string> = {
  ...generalEs,
  ...designEs,
  ...formsEs,
  ...framesEs,
  ...moreEs,
  ...noticesEs,
  ...flightStatusEs,
  ...tripsEs,
  ...tripDetailEs,
  ...flightDetailsEs,
  ...legCardEs,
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
  ...pickersEs,
  ...memberEs,
  ...hubEs,
  ...profileEs,
  ...profileDocumentsEs,
  ...checkinEs,
  ...checkinButtonsEs,
  ...boardingPassEs,
  ...checkinDocumentsEs,
  ...standbyListsEs,
  ...trackerEs,
  ...notificationsEs,
  ...disruptionEs,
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
  ...homeScreenEs,
  ...homeOffersEs,
};
