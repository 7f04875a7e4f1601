/*
 * Shows the whole trip once more and guards the way to payment. The controller hook owns the
 * checks and the screen component only draws its results. A press on the footer button fetches the
 * cart anew, sends the traveller to the first incomplete passenger if there is one, and otherwise
 * looks for somebody whose fare calls for a seat still to be chosen. Depending on the fares and
 * the seat map, it then goes straight to payment or asks in a dialog first.
 */
import { useRef, useState } from 'react';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow, PassengerRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import { showDialog } from '@/platform/dialog';
import { capitalize } from '@/reservation/model/vocabulary';
import { getSeatZqPlusAvailable } from '@/seatmap/model/fareRules';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { Products } from '../../cart/Products';
import { useProducts } from '../../cart/useProducts';
import { navigateManageSeatToSeatmap } from '../../extras/navigateToExtras';
import { bookingCustomEvent } from '../../funnel/bookingCustomEvent';
import { navigateTripSummaryToReviewAndPay } from '../../funnel/navigateBooking';
import { firstIncompletePassenger } from '../../passengers/completeness';
import { openWhoIsTraveling } from '../../passengers/openWhoIsTraveling';
import { usePassengerEntries } from '../../passengers/usePassengerEntries';
import type { BookingFlowParams } from '../../routes';
import { seatMapOfSegment, useBookingSeatMaps } from '../../seats/useBookingSeatMaps';
import { useSeatsUpdate } from '../../seats/useSeatsUpdate';
import { useBookingForm } from '../../store/bookingForm';
import { Cart } from '../Cart';
import { useCheckoutEvents } from '../checkoutEvents';
import { FlightInfo, useFligthInfo } from '../FlightInfo';
import {
  checkIfFlightIsZQPlusBasic,
  hasZqplusFareAndPassengerWithoutSeat,
  leavesSomebodyOut,
} from './seatDemand';
import { useAddOns } from './useAddOns';

function useTripSummaryController() {
  const translate = useTranslate();
  const navigation = useNavigation<BookingFlowParams>();
  // The passengers typed into the form are compared with those in the cart, both for the button's
  // words and again at the press.
  const form = useBookingForm();
  const { products, refetch } = useProducts({ subFunnel: SubFunnels.TRIP_SUMMARY });
  const passengers = usePassengerEntries();
  const { trackViewCart } = useCheckoutEvents();
  const { hasSeatError } = useSeatsUpdate();
  const seatMaps = useBookingSeatMaps();
  // The ref takes effect at once, while the isChecking state reaches the button only with the next
  // render. A second quick press in between is therefore stopped by the ref; the state is there to
  // show the loading button.
  const isAtWork = useRef(false);
  const [isChecking, setIsChecking] = useState(false);

  // The one way to payment from this step, used both directly and from the dialog, so the
  // view-cart event is sent before leaving on either path.
  const goToPayment = (): void => {
    trackViewCart();
    navigateTripSummaryToReviewAndPay(navigation);
  };

  // Takes the freshly fetched cart as an argument because the products of the surrounding render
  // may still be the older ones. It ends in payment or in a dialog, or does nothing if the screen
  // has lost focus in the meantime.
  async function demandSeats(cart: Products): Promise<void> {
    const families = cart.legCollection.map(({ fare }) => fare.fareFamily);
    // Another airline's seats can't be chosen here, so nobody is asked to.
    const own = cart.getAllSegments().filter((segment) => segment.getIsOperatedByZQ());
    // Only the first match is used: the dialog and the seat map deal with one passenger and
    // segment at a time, and the next press on continue searches again.
    const [pending] = hasZqplusFareAndPassengerWithoutSeat(
      cart,
      own.map(({ segmentCode }) => segmentCode),
    );
    // Three cases need no seat question: nobody is pending, the cart counts as
    // getIsZqPlusNonZQOperated, or the fare families of its legs pass checkIfFlightIsZQPlusBasic.
    // Leaving here also saves loading the seat maps.
    if (!pending || cart.getIsZqPlusNonZQOperated() || checkIfFlightIsZQPlusBasic(...families))
      return goToPayment();

    // A map that does not load, or a full cabin, must not lock the traveller out.
    const { data, isError } = await seatMaps.refetch();
    // After a failed load the map is treated as absent, even if the result still carries data. It
    // is also absent if the data has none for this segment.
    const map = isError ? undefined : seatMapOfSegment(data, pending.segmentCode);
    // Choosing counts as impossible after a seat error, without a map, or with too few seats for
    // everyone but infants. With 2 available seats and 3 such passengers, 2 < 3 holds and the way
    // out is offered; with 3 seats it does not hold.
    const cannotChoose =
      hasSeatError || !map || getSeatZqPlusAvailable({ seatMap: [map] }) < cart.getPaxWithoutInfants().length;
    // The traveller may have left while the maps were loading; a dialog now would appear over
    // another screen.
    if (!navigation.isFocused()) return;
    const handleOnPressSeats = (): void => {
      navigateManageSeatToSeatmap(navigation, { ...pending, hasZQPlusForceSelectSeats: true });
      bookingCustomEvent('ZQPlusSeatsSelection');
    };
    // This button is added only if choosing is impossible or leavesSomebodyOut holds for the map.
    // Otherwise the dialog's single button leads to the seat map.
    const without = {
      text: translate('BKN_CUSTOMIZE_YOUR_TRIP_ZQ_PLUS_CONTINUE_WITHOUT_SEATS'),
      style: 'destructive',
      onPress: goToPayment,
    } as const;
    showDialog({
      title: translate('BKN_CUSTOMIZE_YOUR_TRIP_ZQ_PLUS_SELECT_SEATS_TITLE'),
      message: translate('BKN_CUSTOMIZE_YOUR_TRIP_ZQ_PLUS_SELECT_SEATS_DESC'),
      buttons: [
        { text: translate('BKN_SEATS_MODAL_SAVE_DONE'), onPress: handleOnPressSeats },
        ...(cannotChoose || leavesSomebodyOut(cart, pending.segmentCode, map) ? [without] : []),
      ],
    });
  }

  /** Only the cart as the service holds it says who would be on the tickets. */
  async function onPressContinueToPayment(): Promise<void> {
    // Set before the first await and released at the end, so that one press runs one check. A
    // failed refetch or a lost focus skips the checks and goes nowhere, but still releases the
    // button for another try.
    if (isAtWork.current) return;
    isAtWork.current = true;
    setIsChecking(true);
    const { data, isError } = await refetch();
    if (!isError && navigation.isFocused()) {
      // Builds the cart from the response itself, not from the hook's products, which change only
      // with a later render. Passengers are checked before seats, and awaiting demandSeats keeps
      // the button loading while the seat maps are fetched.
      const cart = new Products(data);
      const incomplete = firstIncompletePassenger(cart.passengers, form.passengers);
      if (incomplete) openWhoIsTraveling(navigation, incomplete);
      else await demandSeats(cart);
    }
    isAtWork.current = false;
    setIsChecking(false);
  }

  // isComplete comes from the cart already at hand and only picks the button's words. The press
  // doesn't rely on it and checks again with the refetched cart.
  return {
    isChecking,
    isComplete: !firstIncompletePassenger(products.passengers, form.passengers),
    onPressContinueToPayment,
    openPassenger: (passengerIndex: number): void => openWhoIsTraveling(navigation, passengerIndex),
    passengers,
  };
}

/** The third step: everything at one look, and the details that the tickets need. */
export function TripSummary() {
  const translate = useTranslate();
  const { isChecking, isComplete, onPressContinueToPayment, openPassenger, passengers } =
    useTripSummaryController();
  // The flag asks useAddOns for the summary's version of the add-ons. Unlike the cards of the
  // previous step, the rows here use only the add-on's own onPress and open no allowance sheet.
  const addOns = useAddOns({ isFromTripSummary: true });
  const { flightInfoArray } = useFligthInfo();

  const footer = (
    <Cart subFunnel={SubFunnels.TRIP_SUMMARY}>
      <AppButton
        copyID={isComplete ? 'BKN_TRIP_SUMMARY_CONTINUE' : 'BKN_TRIP_SUMMARY_COMPLETE_PASSENGERS'}
        isLoading={isChecking}
        idTest="bknTripSummary_btn_continue"
        onPress={onPressContinueToPayment}
      />
    </Cart>
  );
  return (
    <FlowScreen heading="BKN_TRIP_SUMMARY_HEADING" footer={footer}>
      <CardList heading="BKN_TRIP_SUMMARY_PASSENGERS">
        {passengers.map(({ initials, name, passengerIndex, statusIconName, statusLabel, typeLabel }) => (
          <PassengerRow
            key={passengerIndex}
            name={capitalize(name)}
            initials={initials}
            detail={asIs(`${translate(typeLabel)} · ${translate(statusLabel)}`)}
            onPress={() => openPassenger(passengerIndex)}
          >
            <CustomIcon name={statusIconName} />
          </PassengerRow>
        ))}
      </CardList>
      <CardList heading="BKN_TRIP_SUMMARY_ADD_ONS">
        {addOns.map(({ icon, isLoading, key, msg, msgOptions, onPress, title }) => (
          <FlowRow
            key={key}
            icon={<CustomIcon name={icon} testID={`bknTripSummary_icn_${icon}`} />}
            title={title}
            titleTestID={`bknTripSummary_lbl_${key}Title`}
            chevronTestID="bknTripSummary_icn_chevronRight"
            detail={isLoading ? 'GENERAL_LOADER_LOADING' : msg}
            detailOptions={msgOptions}
            isDisabled={isLoading}
            onPress={onPress}
          />
        ))}
      </CardList>
      <Column $gap={8}>
        {flightInfoArray.map((entry) => (
          <FlightInfo key={entry.legCode} {...entry} />
        ))}
      </Column>
    </FlowScreen>
  );
}
