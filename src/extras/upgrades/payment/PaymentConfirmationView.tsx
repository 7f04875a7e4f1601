/*
 * Shows how a payment for upgrades ended, drawn from the receipt in the route params. The outer
 * component works out which upgraded flights can have a seat chosen now, and owns the one callback
 * that leaves the screen. The inner view takes that callback in two forms, to the trip and to the
 * seats. Its hook sets the confirmed upgrades apart from the failed ones, adds up what was
 * charged, and waits for the trip's new fares before it names bags. A ref carries the wish for
 * seats from the button to the leaving callback.
 */
import { useRef } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PriceRow } from '@/design-system/components/flow/rows';
import { PaymentBoundary } from '@/payments/checkout/PaymentBoundary';
import { PaymentConfirmationHeader } from '@/payments/checkout/PaymentHeader';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { ChargedList } from '@/payments/checkout/rows';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import { useBenefits } from '@/reservation/benefits/useBenefits';
import { openFlights } from '@/reservation/model/offers';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { bagsByLeg, groupsOf } from '../flights';
import type { UpgradeParams } from '../routes';
import { BaggageDetail } from './BaggageDetail';
import { navigateUpgradeToSeats } from './navigateUpgrade';
import type { UpgradeReceipt } from './upgradePurchase';

/** The end of a payment for upgrades: every way off this screen leads to the trip, or to its new seats. */
export function PaymentConfirmationViewWithBoundary({
  navigation,
  route,
}: ScreenProps<UpgradeParams, 'UPGRADE_PAYMENT_CONFIRMATION'>) {
  const { reservationCode, upgrades } = route.params;
  const { currentFlight } = useTripOfPayment(reservationCode);
  const storefront = useStorefront();
  const open = openFlights(useMinute(), currentFlight, 'seat', storefront).map((each) => each.segmentCode);
  // The flatMap filters and maps in one go: a code is kept as one item, and an empty array adds
  // nothing. With A confirmed and open, B failed, and C confirmed but not open for seats, the
  // result is ['A'].
  const toSeat = upgrades.flatMap(({ isConfirmed, segmentCode }) =>
    isConfirmed && open.includes(segmentCode) ? segmentCode : [],
  );
  // A ref and not state, because the press that sets it calls leave at once: the callback would
  // still see the old state value of its own render.
  const choosesSeats = useRef(false);
  // The header's close button, the trip button and the seats button all end here, so the trip is
  // refreshed whichever of them is used.
  const leave = useNoWayBack(() => {
    // The reload after the charge may have failed.
    refreshTrip(currentFlight);
    if (choosesSeats.current) navigateUpgradeToSeats(navigation, toSeat);
    else navigatePaymentConfirmationToReravoZoz(navigation);
  });
  return (
    <Screen>
      <PaymentConfirmationHeader onClose={leave} />
      <PaymentBoundary boundaryType={RERAVOZOZ.UPGRADE_SELECT}>
        <PaymentConfirmationView
          {...route.params}
          toTrip={leave}
          toSeats={
            toSeat.length > 0
              ? () => {
                  // Has to be set before leave is called, since the leaving callback reads it to
                  // pick the destination.
                  choosesSeats.current = true;
                  leave();
                }
              : undefined
          }
        />
      </PaymentBoundary>
    </Screen>
  );
}

/** Everything comes from the receipt: the cart and the offer are gone. */
function usePaymentConfirmationController({ reservationCode, upgrades }: UpgradeReceipt) {
  const translate = useTranslate();
  const { currentFlight } = useTripOfPayment(reservationCode);
  // Confirmed and failed upgrades are grouped together, so that the view can list the failed ones
  // too, struck through.
  const groups = groupsOf(currentFlight, upgrades, translate);
  // Only these count as charged: with 100 confirmed and 80 failed, the total is 100.
  const confirmed = upgrades.filter(({ isConfirmed }) => isConfirmed);
  // One confirmed row is enough for a leg to count. A leg whose upgrades all failed has no new
  // bags to ask for.
  const legCodes = groups
    .filter(({ rows }) => rows.some(({ isConfirmed }) => isConfirmed))
    .map(({ legCode }) => legCode);
  // Until the trip has its new fares, it would name the bags of the old ones.
  const isReloaded = confirmed.every(
    ({ segmentCode }) =>
      fareFamilyFacts(currentFlight.getSegmentBySegmentCode(segmentCode)?.getFareFamily()).isSummit,
  );
  // Fetching waits until each confirmed flight shows its new fare in the trip. With nothing
  // confirmed the check passes on an empty list, and legCodes is empty as well.
  const { benefitsData } = useBenefits({ legCodes, startFetching: isReloaded });
  return {
    groups,
    isWhole: confirmed.length === upgrades.length,
    isNothing: confirmed.length === 0,
    charged: {
      total: addAmounts(confirmed.map(({ total }) => total)),
      totalTax: addAmounts(confirmed.map(({ totalTax }) => totalTax)),
    },
    bags: isReloaded ? bagsByLeg(groups, benefitsData) : [],
  };
}

interface ViewProps extends UpgradeReceipt {
  /** Missing where the airport gives out the new seats. */
  toSeats?: () => void;
  toTrip: () => void;
}

/**
 * The rest pattern takes the two callbacks out, so that the hook gets the fields of the receipt
 * alone.
 */
function PaymentConfirmationView({ toSeats, toTrip, ...receipt }: ViewProps) {
  const { bags, charged, groups, isNothing, isWhole } = usePaymentConfirmationController(receipt);
  const { cardCode, currencyCode, lastDigits, reservationCode } = receipt;
  const doneText = toSeats ? 'TH_UPGRADE_DONE_TEXT' : 'TH_UPGRADE_DONE_TEXT_AT_AIRPORT';
  // Used only when something failed. Of two upgrades, two confirmed give the done title, one gives
  // PAY_PARTLY_TITLE and none gives PAY_NOTHING_TITLE; the last two share the warning look and the
  // detail text.
  const partTitle = isNothing ? 'PAY_NOTHING_TITLE' : 'PAY_PARTLY_TITLE';
  return (
    <FlowScreen
      isOnlyRead
      footer={
        <>
          {toSeats && <AppButton copyID="TH_UPGRADE_CHOOSE_SEATS" onPress={toSeats} />}
          <AppButton appearance={toSeats ? 'text' : 'filled'} copyID="PAY_BACK_TO_TRIP" onPress={toTrip} />
        </>
      }
    >
      <Outcome
        kind={isWhole ? 'done' : 'warning'}
        title={isWhole ? 'TH_UPGRADE_DONE_TITLE' : partTitle}
        detail={isWhole ? doneText : 'PAY_PARTLY_TEXT'}
        detailOptions={{ reservationCode }}
      />
      {groups.map(({ legCode, rows, title }) => (
        <CardList key={legCode} heading={asIs(title)}>
          {rows.map((row) => (
            <PriceRow
              key={row.segmentCode}
              testID={row.isConfirmed ? 'upgradedFlight' : 'missingUpgrade'}
              title={asIs(row.title)}
              detail={asIs(row.detail)}
              amount={formatPriceCurrency(row.total, currencyCode)}
              isStruck={!row.isConfirmed}
            />
          ))}
        </CardList>
      ))}
      <BaggageDetail isConfirmation bags={bags} />
      <ChargedList {...charged} cardCode={cardCode} currencyCode={currencyCode} lastDigits={lastDigits} />
    </FlowScreen>
  );
}
