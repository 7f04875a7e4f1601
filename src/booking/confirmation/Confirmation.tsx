/*
 * Shows how a booking ended: bought, held without payment, or pending with an unknown result. The
 * route's params go to `useConfirmationController`, which returns the status and the actions, and
 * the kind of that status picks the heading, the buttons and the cards. The flights come from
 * `useFligthInfo` instead of the params, while the payment card reads the answer in the params.
 * Offers for seats, bags and a car wait until the purchase is complete for everyone.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { images } from '@/core/cms/images/images';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs } from '@/core/copy/translate';
import { dateWithin, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { formatPriceCurrency } from '@/core/money/money';
import type { ScreenProps } from '@/core/navigation/navigation';
import { routeLabel } from '@/core/text/signs';
import { upperFirst } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow, PriceRow } from '@/design-system/components/flow/rows';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { PaymentConfirmationHeader } from '@/payments/checkout/PaymentHeader';
import { CardCodeIcon, PaymentNotice } from '@/payments/checkout/rows';
import { cardName } from '@/payments/model/cardTypes';
import { useExternalUrl } from '@/reservation/offers/useExternalUrl';
import type { Booked } from '../pay/bookingPurchase';
import { useFligthInfo } from '../review/FlightInfo';
import type { BookingTabParams } from '../routes';
import { Clipboard } from './Clipboard';
import { useConfirmationController } from './useConfirmationController';

/**
 * Keyed by the kinds of `BookingStatus`, so a new kind needs an entry here before
 * `HEADS[status.kind]` compiles. `as const` keeps the kinds and copy IDs as literal types instead
 * of plain strings.
 */
const HEADS = {
  bought: { kind: 'done', title: 'BKN_CONFIRMATION_TITLE', detail: 'BKN_CONFIRMATION_TEXT' },
  held: { kind: 'warning', title: 'BKN_CONFIRMATION_HELD_TITLE', detail: 'BKN_CONFIRMATION_HELD_TEXT' },
  pending: {
    kind: 'warning',
    title: 'BKN_CONFIRMATION_PENDING_TITLE',
    detail: 'BKN_CONFIRMATION_PENDING_TEXT',
  },
} as const;

const momentLabel = (moment: Date): string => `${dateWithin(moment)}, ${timeFormatReravoZoz(moment)}`;

/** The end of a booking. No way leads from it back to the payment. */
export function Confirmation({ navigation, route }: ScreenProps<BookingTabParams, 'Confirmation'>) {
  const booked = route.params;
  const controller = useConfirmationController(booked, navigation);
  // A `deadline` of 0 counts as none: the row for it is drawn only above 0, since `new Date(0)`
  // would show a moment in 1970.
  const { close, contact, deadline, findTrip, hasBags, hasSeats, open, openReceipt, payNow, status } =
    controller;
  const { city } = useAirports();
  // The airport's code stands in when the lookup gives an empty name, so the heading and the car
  // offer still name a destination.
  const destination = city(booked.arrivalIATA) || booked.arrivalIATA;
  // Formatted once for both the unpaid row of a held booking and the total of a bought one. Pesos
  // are assumed only where the currency is null or undefined; an empty string would go through as
  // it is.
  const amount = formatPriceCurrency(booked.amount, booked.answer.currencyCode ?? 'MXN');
  // TypeScript narrows `status` through this constant, which is what lets the next line read
  // `withoutTicket`, a field of the bought kind alone.
  const isBought = status.kind === 'bought';
  // An empty list for a held or pending booking only keeps the notice away; it does not mean that
  // tickets exist.
  const withoutTicket = isBought ? status.withoutTicket : [];
  // Stricter than `isBought`. With one name in `withoutTicket`, the payment card still shows, but
  // the notice takes the place of the offers for seats, bags and a car.
  const isWhole = isBought && withoutTicket.length === 0;
  // Undefined unless the booking is held, because paying again while a charge is pending could
  // charge the card twice. It also decides the footer: without it the pay button is gone and the
  // trip button becomes the filled one.
  const pay = status.kind === 'held' ? payNow : undefined;

  // The code and the flights show for every status, the other cards each under their own
  // condition. A pending booking gets neither the unpaid amount nor the payment card, as neither
  // is known to be true.
  return (
    <Screen>
      <PaymentConfirmationHeader onClose={close} />
      <FlowScreen
        testID="bknConfirmation"
        footer={
          <>
            {pay && <AppButton copyID="BKN_CONFIRMATION_PAY_NOW" onPress={pay} />}
            <AppButton
              appearance={pay ? 'outline' : 'filled'}
              copyID="PAY_SEE_TRIP"
              onPress={() => open('TRAVEL_HUB')}
            />
          </>
        }
      >
        <Outcome
          {...HEADS[status.kind]}
          titleOptions={{ destination }}
          detailOptions={{ email: booked.email }}
        />
        {withoutTicket.length > 0 && (
          <PaymentNotice
            title="BKN_CONFIRMATION_NO_TICKET_TITLE"
            text="BKN_CONFIRMATION_NO_TICKET_TEXT"
            textOptions={{ names: withoutTicket.join(', ') }}
            onContact={contact}
          />
        )}
        <Clipboard reservationCode={booked.answer.reservationCode} />
        <Flights />
        {status.kind === 'held' && (
          <CardList>
            <PriceRow title="BKN_CONFIRMATION_UNPAID" amount={amount} />
            {deadline > 0 && (
              <FlowRow
                title="BKN_CONFIRMATION_PAY_BY"
                titleOptions={{ deadline: momentLabel(new Date(deadline)) }}
                detail="BKN_CONFIRMATION_YOUR_TIME"
              />
            )}
          </CardList>
        )}
        {controller.isTripMissing && (
          <CardList>
            <FlowRow
              title="BKN_CONFIRMATION_NOT_LISTED"
              detail="BKN_CONFIRMATION_NOT_LISTED_TEXT"
              onPress={findTrip}
            />
          </CardList>
        )}
        {isBought && <Payment booked={booked} amount={amount} onReceipt={openReceipt} />}
        {isWhole && (hasSeats || hasBags) && (
          <CardList heading="BKN_CONFIRMATION_NEXT">
            {hasSeats && <FlowRow title="BKN_CONFIRMATION_SEATS" onPress={() => open('MANAGE_SEAT')} />}
            {hasBags && <FlowRow title="BKN_CONFIRMATION_BAGS" onPress={() => open('MANAGE_BAGGAGE')} />}
          </CardList>
        )}
        {isWhole && <CartDetailHertzComponent destination={destination} />}
      </FlowScreen>
    </Screen>
  );
}

/** What was booked. The cart lives until the confirmation is left. */
function Flights() {
  const { flightInfoArray } = useFligthInfo();
  // `legCode` is the key, so it has to differ between the flights. Titles and details are put
  // together from data, hence `asIs` instead of a copy ID. A flight without a first leg leaves the
  // line of flight numbers empty.
  return (
    <CardList>
      {flightInfoArray.map(({ departureLabel, flight, hours, iatas, legCode }) => (
        <FlowRow
          key={legCode}
          title={asIs(routeLabel(iatas.departure, iatas.arrival))}
          detail={asIs(`${upperFirst(departureLabel)} · ${hours.departure} – ${hours.arrival}`)}
        >
          <TextBase fontColor="TextSeconday">{flight.getFirstLeg()?.getFlightNumbers().join(', ')}</TextBase>
        </FlowRow>
      ))}
    </CardList>
  );
}

function Payment({ amount, booked, onReceipt }: { amount: string; booked: Booked; onReceipt: () => void }) {
  const { answer, lastDigits } = booked;
  // Only the first payment is read. Where the list is absent or empty, both values are undefined,
  // and the total and the link to the receipt are still drawn.
  const { cardCode, installment } = answer.paymentDetails?.[0] ?? {};
  const label = cardName(cardCode, lastDigits);
  // Without a label for the card, the title falls back to a copy text that is given the last
  // digits. The options of the detail are worked out even without installments, so the amount
  // defaults to 0; that 0 is not shown, because the detail itself is then undefined.
  return (
    <CardList heading="PAY_CHARGED">
      <PriceRow title="TH_PAYCONFIRMATION_TOTAL" amount={amount} />
      <FlowRow
        testID="bknConfirmation_pnl_paymentInfo"
        icon={<CardCodeIcon cardCode={cardCode} />}
        title={label ? asIs(label) : 'PAY_CARD_ENDING'}
        titleOptions={{ lastDigits }}
        detail={installment ? 'BKN_INSTALLMENTS_PLAN_OPTION' : undefined}
        detailOptions={{
          amount: formatPriceCurrency(installment?.amount ?? 0, answer.currencyCode ?? 'MXN'),
          quantityPayments: installment?.quantityPayments,
        }}
        isMasked
      />
      <FlowRow
        testID="bknConfirmation_btn_paymentInfo"
        title="BKN_CONFIRMATION_SEE_RECEIPT"
        onPress={onReceipt}
      />
    </CardList>
  );
}

/** The partner's cars, on the partner's site. */
function CartDetailHertzComponent({ destination }: { destination: string }) {
  const { hertzRedirect, showBannerRedirectHertz } = useStorefront();
  // This hook has to run before the early return below, since React needs the same hooks in the
  // same order on each render. It may therefore get an empty address, but then no row is drawn
  // that could open it.
  const { showAlertRedirect } = useExternalUrl({
    url: hertzRedirect,
    copyIdTitle: 'TH_REDIRECT_NOTIFICATION_TITLE',
    copyIdMessage: 'TH_REDIRECT_NOTIFICATION_DESCRIPTION',
  });
  const isStacked = useIsStacked();
  // The flag alone is not enough: without an address the row would lead nowhere.
  if (!showBannerRedirectHertz || !hertzRedirect) return null;
  return (
    <CardList>
      <FlowRow
        testID="bknConfirmation_lbl_hertzLink"
        icon={!isStacked && <Picture source={images.HERTZ} aria-hidden />}
        title="BKN_CONFIRMATION_CAR_TITLE"
        titleTestID="bknConfirmation_lbl_hertzTitle"
        detailTestID="bknConfirmation_lbl_hertzDescription"
        detail="BKN_CONFIRMATION_CAR_TEXT"
        detailOptions={{ destination }}
        onPress={showAlertRedirect}
      />
    </CardList>
  );
}

/**
 * The fixed size keeps the row's height independent of the image's own dimensions.
 */
const Picture = styled(Image)`
  width: 80px;
  height: 56px;
  border-radius: ${CORNER_RADIUS}px;
`;
