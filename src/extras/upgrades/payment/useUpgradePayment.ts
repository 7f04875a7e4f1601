/*
 * Supplies the review page with its contents and runs its payment. Cart, trip, offer and benefits
 * are read here and shaped into groups, bags and notices. A press builds a purchase and hands it
 * to the checkout, whose result comes back to one handler that opens the confirmation, returns to
 * the trip or explains the failure. The page is drawn from a held copy of the cart, because a
 * successful charge empties the real one before the confirmation is open.
 */
import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import { useNavigation } from '@/core/navigation/navigation';
import { UpgradeScreens } from '@/core/navigation/routes';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { displayPaymentError, displayUnknownPayment, ErrorReason } from '@/payments/checkout/paymentErrors';
import { isBusy } from '@/payments/checkout/paymentState';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { useCheckout } from '@/payments/checkout/useCheckout';
import { useScreeningNotice } from '@/payments/checkout/useScreeningNotice';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import { useBenefits } from '@/reservation/benefits/useBenefits';
import { pricesOf } from '../data/upgradeOffer';
import { useCartUpgrades } from '../data/useCartUpgrades';
import { forgetUpgradeOffer, useUpgradeOffer } from '../data/useUpgradeOffer';
import { baggageSummaryOf, bagsByLeg, faresAfter, groupsOf } from '../flights';
import type { UpgradeParams } from '../routes';
import { navigateUpgradeToPaymentMethod } from './navigateUpgrade';
import type { UpgradeReceipt } from './upgradePurchase';
import { upgradeContentsOf, upgradePurchase } from './upgradePurchase';

/** Review and pay of the upgrade cart. */
export function useUpgradePayment() {
  const navigation = useNavigation<UpgradeParams>();
  const translate = useTranslate();
  const now = useMinute();
  const notice = useScreeningNotice();
  const storefront = useStorefront();
  const { addPaymentUpgrade, cart } = useCartUpgrades();
  const { chargeSentAt, currentFlight, reravoZozEvents } = useTripOfPayment(cart.reservationCode);
  const { reservationCode } = currentFlight;
  const toTrip = (): void => navigatePaymentConfirmationToReravoZoz(navigation);
  // For endings without a receipt, where the charge went through or may have: the trip is
  // refreshed before it is shown.
  const toNewTrip = (): void => {
    refreshTrip(currentFlight);
    toTrip();
  };

  function onChooseCard(): void {
    // The default object covers a cart without a card; selectedCardId is then undefined.
    const [{ cardId: selectedCardId } = {}] = cart.paymentDetails;
    navigateUpgradeToPaymentMethod(navigation, { selectedCardId, showVoluntaryChanges: false });
  }

  const onOutcome = (outcome: CheckoutOutcome<UpgradeReceipt>): void => {
    if (outcome.kind === 'done') {
      // Replaces the review instead of stacking on it, so that a paid review does not lie beneath
      // the confirmation.
      if (outcome.answer) navigation.replace(UpgradeScreens.UPGRADE_PAYMENT_CONFIRMATION, outcome.answer);
      else toNewTrip();
      return;
    }
    if (outcome.failure) reravoZozEvents.logErrorApi('UPGRADE_REVIEW_AND_PAY', outcome.failure);
    if (outcome.kind !== 'unknown' && outcome.reason === ErrorReason.NO_PRODUCTS_ASSOCIATED) {
      // Bought elsewhere, or no longer for sale: the screen below has to ask again.
      refreshTrip(currentFlight);
      // Both the trip and the offer are out of date here; keeping either would offer the same
      // flights again.
      forgetUpgradeOffer(reservationCode);
    }
    // Comes first because the money may have been taken: this way leads to the refreshed trip, not
    // to another card.
    if (outcome.kind === 'unknown') displayUnknownPayment(toNewTrip);
    else if (outcome.reason === PayReasons.SCREENING) notice.show(onChooseCard);
    else displayPaymentError(outcome.reason, { onChooseCard });
  };
  const { press, sentAt, state } = useCheckout({
    id: reservationCode,
    contents: upgradeContentsOf(cart),
    onOutcome,
  });

  // What is being paid stays on the screen, although it leaves the cart before the confirmation is there.
  const [shown, setShown] = useState(cart);
  // Setting state while rendering makes React render again at once, and the comparison ends the
  // loop as soon as both are the same cart. While the payment is busy, or once it is done, the old
  // copy stays.
  if (shown !== cart && !isBusy(state) && state !== 'done') setShown(cart);
  const { currencyCode, paymentDetails, total, upgradesSelected } = shown;
  const [card] = paymentDetails;

  const groups = groupsOf(currentFlight, upgradesSelected, translate);
  const chosen = upgradesSelected.map(({ segmentCode }) => segmentCode);
  // Does not start a fetch by itself: the page uses the offer data at hand, and fetchOffer goes to
  // the purchase, which calls it to compare prices.
  const { fetchOffer, upgradeOfferData } = useUpgradeOffer({
    lastName: currentFlight.lastName,
    reservationCode,
    startFetching: false,
  });
  // Asks for the benefits of the fares as they would be after the upgrade, not of those the trip
  // has now.
  const { benefitsData } = useBenefits({
    isBenefitsUpgrade: true,
    faresByLegCode: faresAfter(currentFlight, chosen),
  });

  return {
    groups,
    bags: bagsByLeg(groups, benefitsData),
    baggageSummary: baggageSummaryOf(
      currentFlight.getLegsAvailable(now).flatMap((leg) => leg.getAllSegmentCodesArray()),
      chosen,
      pricesOf(upgradeOfferData).map(({ segmentCode }) => segmentCode),
    ),
    /** The party gives up its seats behind the front cabin, and its boarding passes with them. */
    losesSeats: currentFlight.hasSeatsInThisSegments(chosen),
    losesPasses: chosen.some((segmentCode) => currentFlight.somePaxHasCKINBySegment(segmentCode)),
    toTrip,
    frame: {
      id: reservationCode,
      chargeSentAt,
      card,
      keepCard: addPaymentUpgrade,
      price: { total, currencyCode },
      sentAt,
      state,
      onChooseCard,
      // Pays for the held copy, so that what is charged is what the page shows. A screening notice
      // from an earlier try is hidden first.
      onPay: (securityCode: string): void => {
        notice.hide();
        press(
          upgradePurchase({
            cart: shown,
            trip: currentFlight,
            fetchOffer,
            isScreened: storefront.isEnableCybersourceMYB,
            securityCode,
            store: storefront.code,
            rules: storefront,
          }),
        );
      },
    },
  };
}
