/*
 * Draws the page on which an exchange is reviewed and paid, entirely from what useChangePayment
 * returns. Without costs it shows an ended page whose button leads to the trip. With them, the
 * frame is spread onto ReviewAndPay, which surrounds the new flights and the parts of the price.
 * While the payment runs, a status message from the timeout hook is shown as well.
 */
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow, PriceRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ReviewAndPay } from '@/payments/checkout/ReviewAndPay';
import type { ExchangeCosts } from '../../exchange/useProductsViewModel';
import { useTimeoutAfterFetching } from '../../shell/useTimeoutAfterFetching';
import { useChangePayment } from './useChangePayment';

/** What a change by choice costs, and its payment. */
export default function ChangeReviewAndPay() {
  const { costs, frame, legs, toTrip, totalPassengers } = useChangePayment();
  const isPaying = frame.state === 'paying';
  // Called ahead of the early return below, because React needs the same hooks in the same order
  // on each render, with or without costs.
  const { timePassedMessage } = useTimeoutAfterFetching({ isFetching: isPaying, customTime: 20_000 });

  // A page that was loaded anew knows nothing of the exchange any more.
  if (!costs)
    return (
      <FlowScreen footer={<AppButton copyID="PAY_BACK_TO_TRIP" onPress={toTrip} />}>
        <Outcome
          kind="empty"
          icon="SystemAmenitiesCreditCard24"
          title="IROPS_REVIEW_AND_PAY_ENDED"
          detail="IROPS_REVIEW_AND_PAY_ENDED_DETAIL"
        />
      </FlowScreen>
    );
  return (
    <ReviewAndPay
      {...frame}
      condition={
        isPaying && (
          <News role="status">
            <TextBase copyID={timePassedMessage} align="center" />
          </News>
        )
      }
    >
      <CardList heading="IROPS_REVIEW_AND_PAY_FLIGHTS">
        {legs.map(({ day, route, times }) => (
          <FlowRow key={route} title={asIs(route)} detail={asIs(`${day} · ${times}`)} />
        ))}
      </CardList>
      <FlightChangesOption flightChangeCosts={costs} totalPassengers={totalPassengers} />
    </ReviewAndPay>
  );
}

/**
 * The costs come straight from the cart of the exchange; the number of passengers leaves out those
 * who were refunded.
 */
interface FlightChangesProps {
  flightChangeCosts: ExchangeCosts;
  totalPassengers: number;
}

/**
 * Splits the price into the change fee and the new flights. Either part may be unknown, and then
 * neither is shown. The test is against undefined, so a fee of 0 still gets its row.
 */
function FlightChangesOption({ flightChangeCosts, totalPassengers }: FlightChangesProps) {
  const { changeFee, currencyCode, newFlightTotal } = flightChangeCosts;
  const label = (amount: number) => formatPriceCurrency(amount, currencyCode);
  // The total stands beside the payment, also where nobody has told what it is made of.
  if (changeFee === undefined || newFlightTotal === undefined) return null;
  // The passenger count goes into the wording of the fee row only. The amounts are shown as the
  // cart gives them and are not multiplied here.
  return (
    <CardList heading="IROPS_REVIEW_AND_PAY_HEADER">
      <PriceRow
        title="IROPS_FARE_OPTIONS_CHANGE"
        detail="IROPS_REVIEW_AND_PAY_DESCRIPTION"
        detailOptions={{ passengers: totalPassengers }}
        amount={label(changeFee)}
      />
      <PriceRow
        title="IROPS_CONFIRMATION_NEW_FLIGHT"
        detail="IROPS_REVIEW_AND_PAY_DIFFERENCE"
        amount={label(newFlightTotal)}
      />
    </CardList>
  );
}
