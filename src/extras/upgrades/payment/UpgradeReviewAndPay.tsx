/*
 * Draws the page on which the chosen upgrades are looked over and paid. Data and actions come from
 * one hook: its frame goes unopened to the shared ReviewAndPay, and the rest fills the notices,
 * the price rows of each leg and the bag list. With no upgrades to show, a notice with a way back
 * to the trip takes the place of the payment.
 */
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PriceRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { PaymentBoundary } from '@/payments/checkout/PaymentBoundary';
import { ReviewAndPay } from '@/payments/checkout/ReviewAndPay';
import { PaymentNotice } from '@/payments/checkout/rows';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { BaggageDetail } from './BaggageDetail';
import { useUpgradePayment } from './useUpgradePayment';

/** The chosen upgrades, and their payment. */
export const UpgradeReviewAndPay = () => (
  <PaymentBoundary boundaryType={RERAVOZOZ.UPGRADE_REVIEW_AND_PAY}>
    <Review />
  </PaymentBoundary>
);

/**
 * A component of its own, so that the hook runs beneath PaymentBoundary and not beside it.
 */
function Review() {
  const { bags, baggageSummary, frame, groups, losesPasses, losesSeats, toTrip } = useUpgradePayment();
  // The groups come from the cart copy that the hook holds during a payment, so the cart emptied
  // by a charge does not bring up this notice before the confirmation opens.
  if (groups.length === 0)
    return (
      <FlowScreen footer={<AppButton copyID="PAY_BACK_TO_TRIP" onPress={toTrip} />}>
        <Outcome kind="empty" icon="SystemAmenitiesCreditCard24" title="PAY_EMPTY_TITLE" />
      </FlowScreen>
    );
  return (
    <ReviewAndPay
      {...frame}
      terms={
        <>
          {losesPasses && <PaymentNotice text="TH_UPGRADE_CHECKIN_AGAIN" />}
          {losesSeats && <TextBase copyID="TH_UPGRADE_SEATS_RELEASED" fontColor="TextSeconday" />}
        </>
      }
    >
      {groups.map(({ legCode, rows, title }) => (
        <CardList key={legCode} heading={asIs(title)}>
          {rows.map(({ detail, segmentCode, title: route, total }) => (
            <PriceRow
              key={segmentCode}
              title={asIs(route)}
              detail={asIs(detail)}
              amount={formatPriceCurrency(total, frame.price.currencyCode)}
            />
          ))}
        </CardList>
      ))}
      <BaggageDetail bags={bags} summary={baggageSummary} />
    </ReviewAndPay>
  );
}
