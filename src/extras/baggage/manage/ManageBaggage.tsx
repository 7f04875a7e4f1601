/*
 * Draws the baggage overview of a trip: a header, one block per traveller, the footer for the cart
 * and the sheet that lists it. What it draws of bags and cart comes from one TripBaggage object
 * handed out by useTripBaggage, so the parts of the screen agree with each other. An effect also
 * reports that object to the store, writing only the values that differ from those already there.
 * The footer leads on to payment, by way of the redeem screen when the baggage names a passenger
 * for it.
 */
import { useEffect, useRef } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { ManageBaggageScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { requestKey } from '@/core/store/requestCache';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { ErrorLoadSomeBenefit } from '@/reservation/benefits/ErrorLoadSomeBenefit';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import { useEligibilityFF } from '../../benefits/useEligibilityFF';
import { CartSummarySheet } from '../../cart/CartSummarySheet';
import { countItems } from '../../cart/cartLabels';
import { FooterCart } from '../../cart/FooterCart';
import { useCartPoints } from '../../cart/useCartPoints';
import type { ManageBaggageParams } from '../../routes';
import { addToCache } from '../../store/bagsCacheSlice';
import { addCountBaggage } from '../../store/totalBaggagePassengersSlice';
import { navigateManageBaggageToReviewAndPay } from '../navigation';
import type { TripBaggage } from '../TripBaggage';
import { travellersOf } from '../TripBaggage';
import { useTripBaggage } from '../useTripBaggage';
import { FooterManageBaggage } from './FooterManageBaggage';
import { HeaderManageBaggage } from './HeaderManageBaggage';
import { PassengerBaggage } from './PassengerBaggage';

/** What each traveller takes along on each leg, and the way to more. */
export function ManageBaggage() {
  const navigation = useNavigation<ManageBaggageParams>();
  const { askAbout, baggage, corporate, isError, isLoadingBenefits, isLoadingOffer, retry } =
    useTripBaggage();
  const { isLoadingBalance } = useCartPoints();
  const { data: sharing } = useEligibilityFF();
  const summary = useRef<SheetModalControls>(null);
  // Called ahead of the early return below, because React needs the same hooks in the same order
  // on each render. With no legs its loop does nothing.
  useReportedBags(baggage);
  const { cart, trip } = baggage.sources;

  // An empty list of legs means "not available" only once the trip has a reservation code. Without
  // a code the normal screen is drawn instead of this outcome.
  if (trip.reservationCode && baggage.legs.length === 0) {
    return (
      <FlowScreen>
        <Outcome
          kind="empty"
          icon="SystemManageBaggage24"
          title="TH_BAGS_NOT_AVAILABLE_TITLE"
          detail={baggage.closed ? CLOSED_WORDS[baggage.closed] : 'TH_BAGS_NOT_AVAILABLE_DESC'}
        />
      </FlowScreen>
    );
  }
  const toPayment = (): void => {
    // A name number sends the press to the redeem screen of that passenger; an empty or missing
    // one goes straight to payment.
    const passengerNameNumber = baggage.whoPaysForFreeBag();
    if (passengerNameNumber)
      navigation.navigate(ManageBaggageScreens.REDEEM_BAGGAGE, { passengerNameNumber });
    else navigateManageBaggageToReviewAndPay(navigation);
  };
  // With no cart, or a cart of zero items, this is a falsy value and the screen gets no footer.
  const footer = cart && countItems(cart) > 0 && (
    <FooterCart
      cart={cart}
      navigateToCart={() => summary.current?.present()}
      navigateReviewAndPay={toPayment}
    />
  );
  return (
    <FlowScreen footer={footer} testID="manage-baggage">
      <HeaderManageBaggage
        baggage={baggage}
        corporate={corporate}
        isLoadingBalance={isLoadingBalance}
        isLoadingBenefits={isLoadingBenefits}
      />
      {isError && <ErrorLoadSomeBenefit onRefresh={retry} />}
      <Column $gap={32}>
        {travellersOf(trip).map((passenger) => (
          <PassengerBaggage
            key={passenger.passengerNameNumber}
            passenger={passenger}
            baggage={baggage}
            askAbout={askAbout}
            isLoading={isLoadingBenefits || isLoadingOffer}
            sharing={sharing}
          />
        ))}
      </Column>
      <FooterManageBaggage />
      <CartSummarySheet ref={summary} />
    </FlowScreen>
  );
}

/** Tells the store what each leg's fare includes and how many bags everybody holds; only what is news to it. */
function useReportedBags(baggage: TripBaggage): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { fares, trip } = baggage.sources;
    // Read at the moment the effect runs and not subscribed to: the dispatches below write to
    // these same slices, and a subscription would render the screen again for its own writes.
    const { bagsCacheSlice, totalBaggagePassengersSlice: counts } = readState();
    for (const leg of baggage.legs) {
      const { legCode } = leg;
      const data = fares[legCode];
      // A leg without fare data is skipped whole, so its bag counts aren't reported either until
      // the data is there and the effect runs again.
      if (!data) continue;
      const params = { reservationCode: trip.reservationCode, route: leg.getAllConcatAirports() };
      // Compared by reference: the same data object isn't written twice, but an equal copy from a
      // new fetch is.
      if (bagsCacheSlice[requestKey(params)] !== data) dispatch(addToCache({ data, params }));
      for (const { passengerNameNumber } of travellersOf(trip)) {
        const counterBaggage = baggage.countHeld(passengerNameNumber, legCode);
        // A passenger or leg the store doesn't have reads as undefined, which differs from any
        // number, so a first count of 0 is written too. Held 2 against stored 1 dispatches; 2
        // against 2 doesn't.
        if (counts[passengerNameNumber]?.[legCode] !== counterBaggage)
          dispatch(addCountBaggage({ counterBaggage, legCode, passengerNameNumber }));
      }
    }
  }, [baggage, dispatch]);
}
