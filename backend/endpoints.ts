import { airportEndpoints } from './airports/endpoints';
import { cartEndpoints } from './booking/cart';
import { bookingExtraEndpoints } from './booking/extras';
import { fareTermEndpoints } from './booking/fareTerms';
import { savePassengers } from './booking/passengers';
import { routeEndpoints } from './booking/routes';
import { salesPointEndpoints } from './booking/salesPoint';
import { searchEndpoints } from './booking/search';
import { bookingSeatEndpoints } from './booking/seats';
import { submissionEndpoints } from './checkin/checkin';
import { corporateEndpoints } from './checkin/corporate';
import { updateDocuments } from './checkin/documents';
import { listEndpoints } from './checkin/lists';
import { partnerErrors } from './checkin/partnerErrors';
import { questionEndpoints } from './checkin/questions';
import { reasonEndpoints } from './checkin/reasons';
import { aircraftEndpoints } from './content/aircraft';
import { bundleEndpoints } from './content/bundles';
import { checkinPromotionEndpoints } from './content/checkinPromotions';
import { destinationEndpoints } from './content/destinations';
import { errorEndpoints } from './content/errors';
import { fareEndpoints } from './content/fares';
import { homeEndpoints } from './content/home';
import { personalisationEndpoints } from './content/personalisation';
import { pictureEndpoints } from './content/pictures';
import { promotionEndpoints } from './content/promotions';
import { splashEndpoints } from './content/splash';
import { storefrontEndpoints } from './content/storefront';
import { trackerEndpoints } from './content/tracker';
import { benefitEndpoints } from './extras/benefits';
import { bagEndpoints } from './extras/offer';
import { flightEndpoints } from './flights/endpoints';
import { disruptionEndpoints } from './irops/changes';
import { exchangeEndpoints } from './irops/exchange';
import { refundEndpoints } from './irops/refunds';
import { activityEndpoints } from './loyalty/activity';
import { cobrandEndpoints } from './loyalty/cobrand';
import { joinEndpoints } from './loyalty/join';
import { pointsEndpoints } from './loyalty/points';
import { sharingEndpoints } from './loyalty/sharing';
import { associationEndpoints } from './members/association';
import { codeEndpoints } from './members/codes';
import { consentEndpoints } from './members/consent';
import { enrolmentEndpoints } from './members/enrolment';
import { loginEndpoints } from './members/login';
import { loyaltyEndpoints } from './members/loyalty';
import { profileEndpoints } from './members/profile';
import { savedTripEndpoints } from './members/savedTrips';
import { pushEndpoints } from './notifications/pushes';
import { bookingPaymentEndpoints } from './payments/booking';
import { extrasPaymentEndpoints } from './payments/extras';
import { payHeld } from './payments/held';
import { identifyCard } from './payments/installments';
import { savedCardEndpoints } from './payments/savedCards';
import { screeningEndpoints } from './payments/screening';
import { placeEndpoints } from './places/places';
import { reservationEndpoints } from './reservations/endpoints';
import { onBoardEndpoints } from './reservations/onBoard';
import { seatEndpoints } from './seats/endpoints';
import type { Endpoint } from './service';
import { upgradeEndpoints } from './upgrades/endpoints';
import { boardingPassWalletEndpoints } from './wallet/boardingPass';
import { memberCardEndpoints } from './wallet/memberCard';

/** Every endpoint; each family of services adds its own list. The first one that fits a path answers it. */
export const endpoints: readonly Endpoint[] = [
  ...bundleEndpoints,
  ...storefrontEndpoints,
  ...splashEndpoints,
  ...pictureEndpoints,
  ...errorEndpoints,
  ...promotionEndpoints,
  ...memberCardEndpoints,
  ...boardingPassWalletEndpoints,
  ...checkinPromotionEndpoints,
  ...fareEndpoints,
  ...aircraftEndpoints,
  ...trackerEndpoints,
  ...airportEndpoints,
  ...placeEndpoints,
  ...salesPointEndpoints,
  savePassengers,
  ...personalisationEndpoints,
  ...pushEndpoints,
  ...screeningEndpoints,
  ...bookingPaymentEndpoints,
  ...extrasPaymentEndpoints,
  payHeld,
  ...reservationEndpoints,
  ...loginEndpoints,
  ...savedTripEndpoints,
  ...profileEndpoints,
  ...savedCardEndpoints,
  identifyCard,
  ...loyaltyEndpoints,
  ...consentEndpoints,
  ...associationEndpoints,
  ...codeEndpoints,
  ...enrolmentEndpoints,
  ...flightEndpoints,
  ...onBoardEndpoints,
  ...seatEndpoints,
  ...corporateEndpoints,
  ...benefitEndpoints,
  ...bagEndpoints,
  partnerErrors,
  updateDocuments,
  ...fareTermEndpoints,
  ...routeEndpoints,
  ...searchEndpoints,
  ...cartEndpoints,
  ...bookingExtraEndpoints,
  ...bookingSeatEndpoints,
  ...exchangeEndpoints,
  ...disruptionEndpoints,
  ...refundEndpoints,
  ...upgradeEndpoints,
  ...pointsEndpoints,
  ...joinEndpoints,
  ...activityEndpoints,
  ...cobrandEndpoints,
  ...sharingEndpoints,
  ...homeEndpoints,
  ...destinationEndpoints,
  ...questionEndpoints,
  ...listEndpoints,
  ...submissionEndpoints,
  ...reasonEndpoints,
];
