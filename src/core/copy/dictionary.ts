import { activityEn } from './texts/activity.en';
import { bagsEn } from './texts/bags.en';
import { benefitSharingEn } from './texts/benefitSharing.en';
import { boardingPassEn } from './texts/boardingPass.en';
import { bookingEn } from './texts/booking.en';
import { bookingExtrasEn } from './texts/bookingExtras.en';
import { bookingPassengersEn } from './texts/bookingPassengers.en';
import { bookingPayEn } from './texts/bookingPay.en';
import { cabinEn } from './texts/cabin.en';
import { cardsEn } from './texts/cards.en';
import { checkinEn } from './texts/checkin.en';
import { checkinButtonsEn } from './texts/checkinButtons.en';
import { checkinDocumentsEn } from './texts/checkinDocuments.en';
import { cobrandEn } from './texts/cobrand.en';
import { designEn } from './texts/design.en';
import { disruptionEn } from './texts/disruption.en';
import { exchangeEn } from './texts/exchange.en';
import { extrasEn } from './texts/extras.en';
import { fareOptionsEn } from './texts/fareOptions.en';
import { flightDetailsEn } from './texts/flightDetails.en';
import { flightStatusEn } from './texts/flightStatus.en';
import { formsEn } from './texts/forms.en';
import { framesEn } from './texts/frames.en';
import { generalEn } from './texts/general.en';
import { heldTripEn } from './texts/heldTrip.en';
import { homeOffersEn } from './texts/homeOffers.en';
import { homeScreenEn } from './texts/homeScreen.en';
import { hubEn } from './texts/hub.en';
import { joiningEn } from './texts/joining.en';
import { legCardEn } from './texts/legCard.en';
import { loginEn } from './texts/login.en';
import { memberEn } from './texts/member.en';
import { moreEn } from './texts/more.en';
import { noticesEn } from './texts/notices.en';
import { notificationsEn } from './texts/notifications.en';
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
import { tripDetailEn } from './texts/tripDetail.en';
import { tripsEn } from './texts/trips.en';
import { upgradesEn } from './texts/upgrades.en';

/** The built-in English texts by copy id; one file per area, which has its twin in spanish.ts. */
export const english = {
  ...generalEn,
  ...designEn,
  ...formsEn,
  ...framesEn,
  ...moreEn,
  ...noticesEn,
  ...flightStatusEn,
  ...tripsEn,
  ...tripDetailEn,
  ...flightDetailsEn,
  ...legCardEn,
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
  ...pickersEn,
  ...memberEn,
  ...hubEn,
  ...profileEn,
  ...profileDocumentsEn,
  ...checkinEn,
  ...checkinButtonsEn,
  ...boardingPassEn,
  ...checkinDocumentsEn,
  ...standbyListsEn,
  ...trackerEn,
  ...notificationsEn,
  ...disruptionEn,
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
  ...homeScreenEn,
  ...homeOffersEn,
} as const;

/** Every visible text has one of these ids. */
export type CopyId = keyof typeof english;
