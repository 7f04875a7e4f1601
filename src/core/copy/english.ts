// In the browser this is a download of its own, which waits for no other: it imports texts and nothing else.
import { activityEn } from './texts/activity.en';
import { bagsEn } from './texts/bags.en';
import { benefitSharingEn } from './texts/benefitSharing.en';
import { bookingEn } from './texts/booking.en';
import { bookingExtrasEn } from './texts/bookingExtras.en';
import { bookingPassengersEn } from './texts/bookingPassengers.en';
import { bookingPayEn } from './texts/bookingPay.en';
import { cabinEn } from './texts/cabin.en';
import { cardsEn } from './texts/cards.en';
import { checkinEn } from './texts/checkin.en';
import { checkinDocumentsEn } from './texts/checkinDocuments.en';
import { cobrandEn } from './texts/cobrand.en';
import { exchangeEn } from './texts/exchange.en';
import { extrasEn } from './texts/extras.en';
import { fareOptionsEn } from './texts/fareOptions.en';
import { flightDetailsEn } from './texts/flightDetails.en';
import { formsEn } from './texts/forms.en';
import { heldTripEn } from './texts/heldTrip.en';
import { hubEn } from './texts/hub.en';
import { joiningEn } from './texts/joining.en';
import { loginEn } from './texts/login.en';
import { memberEn } from './texts/member.en';
import { moreEn } from './texts/more.en';
import { notificationsEn } from './texts/notifications.en';
import { offersEn } from './texts/offers.en';
import { passengerDetailEn } from './texts/passengerDetail.en';
import { payEn } from './texts/pay.en';
import { pickersEn } from './texts/pickers.en';
import { profileEn } from './texts/profile.en';
import { profileDocumentsEn } from './texts/profileDocuments.en';
import { recoveryEn } from './texts/recovery.en';
import { refundsEn } from './texts/refunds.en';
import { resultsEn } from './texts/results.en';
import { rewardsEn } from './texts/rewards.en';
import { searchEn } from './texts/search.en';
import { seatsEn } from './texts/seats.en';
import { signUpEn } from './texts/signUp.en';
import { standbyListsEn } from './texts/standbyLists.en';
import { tierBenefitsEn } from './texts/tierBenefits.en';
import { trackerEn } from './texts/tracker.en';
import { tripChangeEn } from './texts/tripChange.en';
import { tripsEn } from './texts/trips.en';
import { upgradesEn } from './texts/upgrades.en';

/** What the flows say; they wait for it as they wait for their code. Each area has its twin in spanish.ts. */
export const english = {
  ...moreEn,
  ...tripsEn,
  ...flightDetailsEn,
  ...passengerDetailEn,
  ...fareOptionsEn,
  ...payEn,
  ...bookingPayEn,
  ...cardsEn,
  ...bookingPassengersEn,
  ...bagsEn,
  ...extrasEn,
  ...cabinEn,
  ...seatsEn,
  ...searchEn,
  ...resultsEn,
  ...bookingExtrasEn,
  ...bookingEn,
  ...heldTripEn,
  ...loginEn,
  ...signUpEn,
  ...recoveryEn,
  ...formsEn,
  ...pickersEn,
  ...memberEn,
  ...hubEn,
  ...profileEn,
  ...profileDocumentsEn,
  ...checkinEn,
  ...checkinDocumentsEn,
  ...standbyListsEn,
  ...trackerEn,
  ...notificationsEn,
  ...offersEn,
  ...tripChangeEn,
  ...exchangeEn,
  ...refundsEn,
  ...upgradesEn,
  ...rewardsEn,
  ...activityEn,
  ...joiningEn,
  ...tierBenefitsEn,
  ...cobrandEn,
  ...benefitSharingEn,
} as const;
