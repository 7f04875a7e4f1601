/*
 * Shows what a traveller is about to pay for in a trip's cart, split into seats, bags and other
 * extras, each group with its own sum. The items, the payment's frame and the way back to the trip
 * come from one hook, and the frame is handed on whole to the shared checkout around the rows. A
 * press on a row opens the same cart summary, whichever group it belongs to. With no items, an
 * empty state takes the checkout's place.
 */
import { useRef } from 'react';
import { asIs, useTranslate } from '@/core/copy/translate';
import { getCopyIdByCodeBag } from '@/core/reservation/bagNames';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PriceRow } from '@/design-system/components/flow/rows';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { ReviewAndPay } from '@/payments/checkout/ReviewAndPay';
import { PaymentNotice } from '@/payments/checkout/rows';
import { priceLabels } from '@/payments/model/prices';
import { CartSummarySheet } from '../cart/CartSummarySheet';
import { countsOfExtras } from '../cart/cartLabels';
import type { Item } from './items';
import { getProductsSum, isSeat } from './items';
import type { PriceSeats } from './pricesNow';
import { useExtrasPayment } from './useExtrasPayment';

/** What is in the trip's cart, and its payment. */
export function ExtrasReviewAndPay({ priceSeats }: { priceSeats: PriceSeats }) {
  const { frame, items, seatsGivenUp, toTrip } = useExtrasPayment(priceSeats);
  const translate = useTranslate();
  const summary = useRef<SheetModalControls>(null);
  // Does nothing while the ref is null, as it is until the sheet has mounted.
  const openSummary = (): void => summary.current?.present();
  const seats = items.filter(isSeat);
  const extras = items.filter((item) => !isSeat(item));
  const bags = extras.filter(({ code }) => getCopyIdByCodeBag(code));
  // Compares by object identity, which works because bags was filtered from this same array. An
  // extra whose code has no bag copy lands here, so none drops out of the rows.
  const others = extras.filter((extra) => !bags.includes(extra));
  // The sum is labelled in the frame's currency, and the row is disabled unless the payment's
  // state is open.
  const row = (own: Item[]) => ({
    amount: priceLabels({ ...getProductsSum(own), currencyCode: frame.price.currencyCode }),
    isDisabled: frame.state !== 'open',
  });

  // This return must stay below the hooks, so that they run in the same order when the cart
  // empties or fills between renders.
  if (items.length === 0)
    return (
      <FlowScreen footer={<AppButton copyID="PAY_BACK_TO_TRIP" onPress={toTrip} />}>
        <Outcome
          kind="empty"
          icon="SystemAmenitiesCreditCard24"
          title="PAY_EMPTY_TITLE"
          detail="PAY_EMPTY_TEXT"
        />
      </FlowScreen>
    );
  return (
    <ReviewAndPay {...frame}>
      {seatsGivenUp.map(({ segmentCode, ...seats }) => (
        <PaymentNotice key={segmentCode + seats.old} text="PAY_BENEFIT_SEAT_GIVEN_UP" textOptions={seats} />
      ))}
      <CardList heading="PAY_YOUR_PURCHASE">
        {seats.length > 0 && (
          <PriceRow
            {...row(seats)}
            onPress={openSummary}
            title="TH_SEATCHANGES_BUTTON"
            detail={asIs(seats.map(({ seatCode }) => seatCode).join(', '))}
          />
        )}
        {bags.length > 0 && (
          <PriceRow
            {...row(bags)}
            onPress={openSummary}
            title="TH_BAGS_RNP_CART_TITLE"
            detail={asIs(countsOfExtras(bags, translate))}
          />
        )}
        {others.length > 0 && (
          <PriceRow
            {...row(others)}
            onPress={openSummary}
            title="TH_FLIGHTDETAILS_EXTRAS_TITLE"
            detail={asIs(countsOfExtras(others, translate))}
          />
        )}
      </CardList>
      <CartSummarySheet ref={summary} />
    </ReviewAndPay>
  );
}
