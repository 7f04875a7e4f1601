/*
 * Shows a trip on hold with its flights, prices and payment, or a plain screen when there is
 * nothing to pay for. `useReviewAndPay` supplies the trip, the prices and the state of the
 * payment, and the early returns are checked in a fixed order: trip not found, no longer on hold,
 * expired or unsold. What passes them is drawn inside `ReviewAndPay`, whose heading and notice
 * depend on whether the traveller should still be urged to pay.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { getDateOnHoldHeader } from '@/core/dates/tripDates';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { TripType } from '@/core/reservation/tripType';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PriceRow } from '@/design-system/components/flow/rows';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { TextBase } from '@/design-system/components/text/TextBase';
import { countsOfExtras } from '@/extras/cart/cartLabels';
import { ReviewAndPay } from '@/payments/checkout/ReviewAndPay';
import { PaymentNotice } from '@/payments/checkout/rows';
import { totalLabels } from '@/payments/model/prices';
import { lookOf } from '@/reservation/cards/extras/extrasCodes';
import { timeToPay } from '@/reservation/leg-card/stepWords';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { Clipboard } from '../confirmation/Clipboard';
import { FlightInfo, useFligthInfo } from '../review/FlightInfo';
import type { CurrencyProducts } from './heldPrices';
import { useReviewAndPay } from './useReviewAndPay';

/**
 * Trip types without an entry, the round trip among them, fall through to the general text in
 * `Description`.
 */
const DESCRIPTIONS: Record<string, CopyId | undefined> = {
  [TripType.MULTI_CITY]: 'TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION_MC',
  [TripType.ONE_WAY]: 'TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION_OW',
};

function Description({ trip }: { trip: FlightDetail }) {
  const first = trip.getFirstLeg();
  const dateFirstOrigin = getDateOnHoldHeader(first?.segments[0]?.departureDateTime);
  // Takes the arrival of the last segment, not its departure, so a return flight that lands after
  // midnight counts as ending on the next day.
  const dateFinalDestination = getDateOnHoldHeader(trip.getLastLeg()?.getLastSegment()?.arrivalDateTime);
  // Out and back on one day is one date.
  const isDayTrip = trip.tripType === TripType.ROUND_TRIP && dateFirstOrigin === dateFinalDestination;
  // A day trip borrows the one-way text. The second city is where the first leg ends, not the
  // trip: for MEX – CUN – MEX it is CUN. The additional destinations are the legs after the first,
  // so three legs give 2.
  return (
    <TextBase
      copyID={
        DESCRIPTIONS[isDayTrip ? TripType.ONE_WAY : trip.tripType] ??
        'TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_HEADER_DESCRIPTION'
      }
      copyIDOptions={{
        cityName1: first?.segments[0]?.departureAirport,
        cityName2: first?.getLastSegment()?.arrivalAirport,
        dateFirstOrigin,
        dateFinalDestination,
        numberAdditionalDestinations: trip.legCollection.length - 1,
      }}
      fontColor="TextSeconday"
    />
  );
}

/** What the trip costs: every price as it was offered, and last the taxes in them. */
function SectionPriceDetails({ currencyProducts }: { currencyProducts: CurrencyProducts }) {
  const translate = useTranslate();
  const { bags, currencyCode, extras, flight, seats, totalTaxes } = currencyProducts;
  // Builds one price row, with `name` completing the copy key of its title. Points default to 0
  // for the taxes, which come as an amount only, and without items the row has no detail line.
  const block = (
    name: 'FLIGHT' | 'SEATS' | 'BAGGAGE' | 'EXTRAS' | 'TAXES',
    { points = 0, total }: { points?: number; total: number },
    items: string[] = [],
  ) => (
    <PriceRow
      title={`TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_${name}_TITLE`}
      detail={items.length > 0 ? asIs(items.join(', ')) : undefined}
      amount={totalLabels({ currencyCode, total, totalPoints: points })}
    />
  );
  // An extra paid wholly in points has a total of 0 and still needs its row, so either value being
  // other than zero is enough. Flight and taxes skip this test and are listed even at zero.
  const costs = ({ points, total }: { points: number; total: number }) => total !== 0 || points !== 0;
  // Seat codes lose their leading zeros for display, so 012A reads 12A. The bags are summed up by
  // `countsOfExtras` into one text, while seats and extras are listed one by one.
  return (
    <CardList heading="TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_TITLE">
      {block('FLIGHT', flight)}
      {costs(seats) &&
        block(
          'SEATS',
          seats,
          seats.items.map(({ seatCode }) => seatCode.replace(/^0+/, '')),
        )}
      {costs(bags) &&
        block('BAGGAGE', bags, [
          countsOfExtras(
            bags.items.map(({ code, nameDescription }) => ({ code, commercialName: nameDescription })),
            translate,
          ),
        ])}
      {costs(extras) &&
        block(
          'EXTRAS',
          extras,
          extras.items.map(({ code, nameDescription: name }) =>
            translate(lookOf({ code, name }).labelCopyID),
          ),
        )}
      {block('TAXES', { total: totalTaxes })}
    </CardList>
  );
}

/** A held trip: its flights, what they cost, and the payment. */
export function HeldReviewAndPay() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const {
    currencyProducts,
    findTrip,
    trip,
    frame,
    hasAccepted,
    isExpired,
    isInDoubt,
    isLoading,
    isUnsold,
    minutesLeft,
    toggleAccepted,
    toTrip,
  } = useReviewAndPay();
  // Called before the early returns, because hooks must run in the same order on every render.
  // With no trip yet, it simply gets the legs the trip has at that point.
  const { flightInfoArray } = useFligthInfo(
    trip.legCollection.map((leg) => ({ leg, fareFamily: leg.segments[0]?.fareFamily ?? '' })),
    trip.isNewBF,
  );

  // A trip that has just been booked may not be on the device yet.
  if (!trip.reservationCode) {
    // The missing reservation code is what marks a trip as not found. While loading there is only
    // an indicator; afterwards the traveller can start the search again through `findTrip`.
    return (
      <FlowScreen>
        {isLoading ? (
          <CenteredIndicator />
        ) : (
          <ScreenNotLoaded title="TH_TRIP_MISSING_TITLE" detail="TH_TRIP_MISSING_DESC" retry={findTrip} />
        )}
      </FlowScreen>
    );
  }
  // Checked before the expiry, so a trip that is no longer on hold is told that nothing is due,
  // even if its time has also run out.
  if (!trip.isOnHold()) {
    return (
      <FlowScreen footer={<AppButton copyID="PAY_BACK_TO_TRIP" onPress={toTrip} />}>
        <Outcome
          kind="empty"
          icon="SystemAmenitiesCreditCard24"
          title="TH_HELD_NOTHING_TO_PAY"
          detail="TH_HELD_NOTHING_TO_PAY_DESC"
        />
      </FlowScreen>
    );
  }
  // Holds only while the payment is still open. If the time runs out during or after a payment,
  // the payment screen stays and can show how it went. When a trip is both unsold and expired, the
  // unsold texts win.
  if ((isExpired || isUnsold) && frame.state === 'open') {
    return (
      <FlowScreen
        footer={
          <>
            <AppButton copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON" onPress={() => openContact(navigation)} />
            <AppButton appearance="outline" copyID="PAY_BACK_TO_TRIP" onPress={toTrip} />
          </>
        }
      >
        <Outcome
          kind="empty"
          icon="SystemAmenitiesCreditCard24"
          title={isUnsold ? 'TH_NEXT_UNSOLD' : 'TH_NEXT_UNPAID_EXPIRED'}
          detail={isUnsold ? 'TH_HELD_UNSOLD_DESC' : 'TH_HELD_EXPIRED_DESC'}
        />
      </FlowScreen>
    );
  }
  // Nobody is urged to pay who may have been charged, as long as they can wait to see.
  const isDue = frame.state === 'open' || frame.state === 'paying' || frame.state === 'done';
  // Narrower than `isDue`: with a charge in doubt the checkbox can still be shown, but the heading
  // turns neutral and the notice with the remaining time is left out.
  const isUrged = isDue && !isInDoubt;
  // Starts from `hasAccepted`, so a checkbox that is mounted anew shows what was accepted before.
  const condition = (
    <AppCheckBox
      isRightLabel
      initialChecked={hasAccepted}
      label={translate('TH_HELD_ACCEPT')}
      onCheckedChange={toggleAccepted}
    />
  );
  // The frame is spread first, so the condition and terms set here win over any of the same name
  // in it. In the list of flights, the test for an index above 0 keeps a single flight, which is
  // first and last at once, from being marked as the return.
  return (
    <ReviewAndPay
      {...frame}
      condition={isDue && condition}
      terms={<TextBase copyID="TH_RP_TERMS_CONDITIONS_LINK" />}
    >
      <Column $gap={8}>
        <TextBase
          copyID={isUrged ? 'TH_NEXT_UNPAID' : 'TH_HELD_YOUR_TRIP'}
          textType="largeTitle3"
          role="heading"
        />
        <Description trip={trip} />
      </Column>
      <Column $gap={8}>
        {isUrged && minutesLeft > 0 && (
          <PaymentNotice text="TH_HELD_NOTICE" textOptions={{ time: timeToPay(minutesLeft) }} />
        )}
        <Clipboard reservationCode={trip.reservationCode} />
        {flightInfoArray.map((entry, index) => (
          <FlightInfo
            key={entry.legCode}
            {...entry}
            isReturnFlight={index > 0 && index === flightInfoArray.length - 1}
          />
        ))}
      </Column>
      <SectionPriceDetails currencyProducts={currencyProducts} />
    </ReviewAndPay>
  );
}
