/*
 * Tells how a payment for extras ended: what was added, what is missing and what was charged. The
 * route's params are the receipt; its results are judged once for the whole screen, then grouped
 * by route and drawn as rows. The trip gives the names, airports and flying order. Both the
 * header's close and the footer's button run the same exit, which clears the cart, refreshes the
 * trip and navigates, in that order.
 */
import { asIs, useTranslate } from '@/core/copy/translate';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PriceRow } from '@/design-system/components/flow/rows';
import { PaymentBoundary } from '@/payments/checkout/PaymentBoundary';
import { PaymentConfirmationHeader } from '@/payments/checkout/PaymentHeader';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { ChargedList, PaymentNotice } from '@/payments/checkout/rows';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import { priceLabels } from '@/payments/model/prices';
import type { PaymentParams } from '@/payments/routes';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { nameOfPaid } from '../cart/cartLabels';
import { useCart } from '../cart/useCart';
import { getProductsSum, isSeat } from './items';
import type { Receipt, Result } from './receipt';
import { getBottomBannerText, resultsOf } from './receipt';

/** The end of a payment for extras, which can't be gone back on: every way off this screen leads to the trip. */
export function PaymentConfirmation({
  navigation,
  route,
}: ScreenProps<PaymentParams, 'PaymentConfirmationDetails'>) {
  const { reservationCode } = route.params.order;
  const { currentFlight } = useTripOfPayment(reservationCode);
  const { deleteReservationDataCart } = useCart({ reservationCode });
  // The one exit handed to both buttons. The cart is emptied here and not on arrival, so what was
  // bought stays in it while this screen is open.
  const goToReravoZoz = useNoWayBack(() => {
    deleteReservationDataCart();
    // The reload after the charge may have failed.
    refreshTrip(currentFlight);
    navigatePaymentConfirmationToReravoZoz(navigation);
  });
  return (
    <Screen>
      <PaymentConfirmationHeader onClose={goToReravoZoz} />
      <PaymentBoundary boundaryType={RERAVOZOZ.PAYMENT_CONFIRMATION}>
        <PaymentDetails receipt={route.params} trip={currentFlight} onClose={goToReravoZoz} />
      </PaymentBoundary>
    </Screen>
  );
}

/** "MEX – CUN": of a seat's flight, or of an extra's leg. */
function routeOf(trip: FlightDetail, result: Result): string {
  // A seat yields a list of one flight, so its first and last entries are the same. The hidden
  // segment is asked for first, and the ordinary segment stands in when there is none.
  const flights = isSeat(result)
    ? [
        trip.getHiddenSegmentInfoBySegmentCode(result.segmentCode) ??
          trip.getSegmentBySegmentCode(result.segmentCode),
      ]
    : trip.getSegmentsByLegCode(result.legCode);
  // For a leg flown MEX – GDL and GDL – CUN this takes MEX from the first flight and CUN from the
  // last. An airport that isn't found is dropped together with the dash, so a heading never shows
  // a dangling one.
  return [flights[0]?.departureAirport, flights.at(-1)?.arrivalAirport].filter(Boolean).join(' – ');
}

/** The results under their routes, in the order in which they are flown. */
function groupsOf(trip: FlightDetail, results: Result[]) {
  const legs = trip.getAllLegCodes();
  // The leg's position in the trip, matched by the result's own leg code or by a segment, hidden
  // stops included. A result that matches no leg gets -1 and therefore sorts before the first leg.
  const legOf = ({ legCode, segmentCode }: Result): number =>
    legs.findIndex(
      (code) =>
        code === legCode ||
        [...trip.getSegmentsIdSByLegCode(code), ...trip.getHiddenStopSegmentCodesByLegCode(code)].includes(
          segmentCode ?? '',
        ),
    );
  const groups = new Map<string, { route: string; rows: (Result & { key: number })[] }>();
  // Sorts a copy, because sort would reorder the caller's array. Results of the same leg keep
  // their order. The key is the position after sorting, counted across all groups, so no two rows
  // share one.
  for (const [key, result] of [...results].sort((a, b) => legOf(a) - legOf(b)).entries()) {
    const route = routeOf(trip, result);
    // The leg's index keeps two legs with the same route apart, while a seat on one flight of a
    // connecting leg gets a heading of its own beside that leg's bags. The Map keeps the order of
    // insertion, which is the sorted one.
    const id = `${legOf(result)} ${route}`;
    groups.set(id, { route, rows: [...(groups.get(id)?.rows ?? []), { ...result, key }] });
  }
  return [...groups];
}

interface PaymentDetailsProps {
  receipt: Receipt;
  trip: FlightDetail;
  onClose: () => void;
}

function PaymentDetails({ trip, onClose, receipt }: PaymentDetailsProps) {
  const translate = useTranslate();
  const { cardCode, currencyCode, lastDigits, reservationCode } = receipt.order;
  const results = resultsOf(receipt);
  const banner = getBottomBannerText(results, receipt.order);
  // Counts what was charged, which is judged apart from what was added. If one of two bags at 400
  // was charged, this comes to 400.
  const charged = getProductsSum(results.filter(({ isCharged }) => isCharged));
  const isWhole = results.every(({ isAdded }) => isAdded);
  // True when something is missing but may still turn up on the trip. The wording then says "not
  // shown" instead of "not added", and the strike-through, the banner and the list of charges are
  // left out, since each would state an end that isn't known yet.
  const mayFollow = receipt.isFound === true && !isWhole;
  const partTitle = results.some(({ isAdded }) => isAdded) ? 'PAY_PARTLY_TITLE' : 'PAY_NOTHING_TITLE';

  const missing = mayFollow ? 'PAY_NOT_SHOWN' : 'PAY_NOT_ADDED';
  const partText = mayFollow ? 'PAY_PARTLY_SHOWN_TEXT' : 'PAY_PARTLY_TEXT';

  // A passenger that the trip doesn't list leaves the name empty. The amount is the first label of
  // this one result's price, and a price without labels reads as free.
  const row = (result: Result & { key: number }) => {
    const { isAdded, key, passengerNameNumber, seatCode, weightKg } = result;
    const name =
      trip.passengers2.find((each) => each.passengerNameNumber === passengerNameNumber)?.getDisplayName() ??
      '';
    return (
      <PriceRow
        key={key}
        testID={isAdded ? 'addedItem' : 'missingItem'}
        title={seatCode ? 'TH_RNP_SEAT_INFO' : nameOfPaid(result)}
        titleOptions={{ seatCode, weightKg }}
        detail={isAdded ? asIs(name) : missing}
        detailOptions={{ name }}
        amount={priceLabels({ ...getProductsSum([result]), currencyCode })[0] ?? translate('PAY_FREE')}
        isStruck={!isAdded && !mayFollow}
        isMasked
      />
    );
  };

  return (
    <FlowScreen
      testID="paymentConfirmation"
      footer={<AppButton copyID="PAY_BACK_TO_TRIP" onPress={onClose} />}
    >
      <Outcome
        kind={isWhole ? 'done' : 'warning'}
        title={isWhole ? 'PAY_DONE_TITLE' : partTitle}
        detail={isWhole ? 'PAY_DONE_TEXT' : partText}
        detailOptions={{ reservationCode }}
      />
      {banner && !mayFollow && (
        <PaymentNotice testID="partialBanner" text={banner.copyID} textOptions={banner.copyOptions} />
      )}
      {groupsOf(trip, results).map(([id, { route, rows }]) => (
        <CardList key={id} heading={asIs(route)}>
          {rows.map(row)}
        </CardList>
      ))}
      {!mayFollow && (
        <ChargedList {...charged} cardCode={cardCode} currencyCode={currencyCode} lastDigits={lastDigits} />
      )}
    </FlowScreen>
  );
}
