/*
 * Takes the fares chosen for the current trip into the cart and then into the references that
 * later steps read. `checkAncillaries` compares the choice with the cached cart: a match is handed
 * over without a call, anything else goes through `askBeforeExtrasGo`, which is given a way to
 * save and a way to keep the cart. `saveSelectedFare` sends the fares, hands them over on success
 * and then compares prices in the background. Both ways end in `handOver`, the one place that
 * confirms references.
 */
import { useRef } from 'react';
import { showErrorAlertWithSessionId, showGenericAlert } from '@/core/alerts/alerts';
import { asIs, translate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { isRefusal } from '@/core/requests/failure';
import { useAppDispatch } from '@/core/store/hooks';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { askBeforeExtrasGo } from '../cart/askBeforeExtrasGo';
import { Products } from '../cart/Products';
import { useProducts } from '../cart/useProducts';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import type { BookingFlowParams } from '../routes';
import { removeSearchFlight, useSearchFlightData } from '../search/searchSession';
import { setIsAppliedPromo } from '../store/bookingFormSlice';
import type { Fare, Flight } from './Flight';
import type { BookedFares, Trip } from './fareChoice';
import { priceOf } from './fareChoice';
import { choiceInCart, referencesOf, tripOf } from './references';
import { useFareConfiguration } from './useFareConfiguration';
import { useIsSelecting, useSelectFlight } from './useSelectFlight';

/**
 * Compares leg code and fare family, not fare ids. For the return of a one-way trip leg, flight
 * and fare are all undefined and so match, while a return left in the cart does not.
 */
const isLegOf = (leg: Products['legCollection'][number] | undefined, flight?: Flight, fare?: Fare): boolean =>
  leg?.legCode === flight?.getFirstLeg()?.legCode && leg?.fare.fareFamily === fare?.fareFamily;

/**
 * Brings fares of the chosen flights into the cart. Only once they are there do the references change, and `onDone`
 * runs; a failure is told in an alert with a way on.
 */
export function useConfirmFares(onDone?: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<BookingFlowParams>();
  const options = useChosenFlights();
  const rules = useFareConfiguration();
  const { data: search } = useSearchFlightData();
  const { isError: hasCartFailed, products, refetch } = useProducts({ subFunnel: SubFunnels.SELECT_FARE });
  const { isError, saveSelectedFlight } = useSelectFlight();
  const isSaving = useIsSelecting();
  // A ref changes at once, so a second tap before the next render is stopped too, which `isSaving`
  // would let through.
  const isAtWork = useRef(false);
  const trip = tripOf(options);

  const handOver = (flights: Trip, booked: BookedFares): void => {
    options.confirmFares(trip.outbound, trip.inbound, referencesOf(flights, booked, rules.cabins));
    dispatch(
      setIsAppliedPromo(booked.outbound.isDiscountActive || booked.inbound?.isDiscountActive === true),
    );
    // The traveller may have left while the call was under way.
    if (navigation.isFocused()) onDone?.();
  };

  /** The service prices the fares anew on their way into the cart. Cents are a matter of rounding. */
  const tellIfDearer = async (booked: BookedFares): Promise<void> => {
    // Joins a refetch that is already under way, such as the one a successful selection starts. A
    // failed one rejects, so that no old price is compared.
    const { data } = await refetch({ cancelRefetch: false, throwOnError: true });
    const cart = new Products(data);
    // A cart without a total counts as unchanged. From 1000 to 1000.60 nothing is said, from 1000
    // to 1001 the alert shows, and a lower price stays silent.
    const [before, now = before] = [priceOf(booked), cart.getFlightsTotalPerAdult()];
    if (now - before < 1) return;
    const label = (amount: number) => formatPriceCurrency(amount, cart.currencyTotal.currencyCode ?? 'MXN');
    showGenericAlert({
      title: 'BKN_SELECT_FARE_DEARER_TITLE',
      description: asIs(translate('BKN_SELECT_FARE_DEARER_DESC', { before: label(before), now: label(now) })),
      confirmText: translate('GENERAL_CLOSE'),
      hasSessionId: false,
    });
  };

  const searchAgain = (): void => {
    navigation.popTo(BookingFlowScreens.FLIGHT_OPTIONS);
    options.resetFlightOptions();
    removeSearchFlight();
  };

  const tellOfFailure = (error: unknown, retryFunction: () => void): void => {
    if (error && !isRefusal(error)) {
      const [title, message] = ['BKN_SELECT_FARE_ERROR_TITLE', 'BKN_SELECT_FARE_ERROR_DESC'] as const;
      showErrorAlertWithSessionId({ title, message, retryFunction });
      return;
    }
    // No error means that nothing was sent, because a fare id or the session's cookie or id was
    // missing. That gets the same title as a 401; other refusals get the one for a fare that is
    // gone.
    const hasEnded = !isRefusal(error) || error.status === 401;
    showGenericAlert({
      title: hasEnded ? 'BKN_SELECT_FARE_EXPIRED_TITLE' : 'BKN_SELECT_FARE_GONE_TITLE',
      description: 'BKN_SELECT_FARE_GONE_DESC',
      confirmText: translate('BKN_SELECT_FARE_SEARCH_AGAIN'),
      confirmAction: searchAgain,
      cancelText: translate('GENERAL_CLOSE'),
      cancelStyle: 'cancel',
    });
  };

  const saveSelectedFare = (booked: BookedFares): void => {
    const { inbound, outbound } = booked;
    // Built outside `send`, so a retry from the alert sends the very same fares.
    const selection = {
      fareFamily: outbound.fareFamily,
      fareId: outbound.fareId,
      flight: trip.outbound,
      fareFamilyRT: inbound?.fareFamily,
      fareIdRT: inbound?.fareId,
      flightRT: trip.inbound,
    };
    async function send(): Promise<void> {
      if (isAtWork.current) return;
      isAtWork.current = true;
      // This never rejects, so the flag below is reset after a failure as well and a retry can get
      // through.
      const { error, isSaved } = await saveSelectedFlight(selection, true);
      isAtWork.current = false;
      if (!isSaved) {
        tellOfFailure(error, send);
        return;
      }
      handOver(trip, booked);
      // The steps that follow show what the cart holds, whether it can be compared or not.
      tellIfDearer(booked).catch(() => undefined);
    }
    send();
  };

  /** The later steps show the references, so these go back to what the cart holds. */
  const keepCart = (): void => {
    // Undefined when the cart is empty or its outbound flight or fare is not in the search; then
    // the references stay as they are.
    const held = choiceInCart(products, search, rules);
    if (held) handOver(held.trip, held.booked);
    else onDone?.();
  };

  const checkAncillaries = (booked: BookedFares): void => {
    // After a failed call the cached cart proves nothing.
    const isUnchanged =
      !isError &&
      !hasCartFailed &&
      isLegOf(products.getFirstLeg(), trip.outbound, booked.outbound) &&
      isLegOf(products.getSecondLeg(), trip.inbound, booked.inbound);
    if (isUnchanged) handOver(trip, booked);
    else askBeforeExtrasGo(products, () => saveSelectedFare(booked), keepCart);
  };

  return { checkAncillaries, isSaving, saveSelectedFare };
}
