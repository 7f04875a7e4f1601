/*
 * Builds the analytics calls of the review steps from the cart, region, fares and booking form.
 * Two of the returned functions write to the analytics slice of the store, and two send an event
 * at once through a shared sender. The item categories are filed on the itinerary step, before the
 * later steps send their events, and the booking's analytics parameters are read back from the
 * store hook when items are built.
 */
import { addAmounts } from '@/core/money/addAmounts';
import { useAppDispatch } from '@/core/store/hooks';
import type { EventParameters } from '@/platform/vendors';
import { DefaultValues, Events, FopTypeItem, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { bookingAnalytics } from '@/telemetry/booking/bound';
import { getCabinName, getFareTypeMetric, getItemCategory2 } from '@/telemetry/booking/cartValues';
import { useProducts } from '../cart/useProducts';
import { getTua } from '../extras/detail/TaxesAndFeesComponent';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { useRegion } from '../search/region';
import {
  setItemCategory,
  setItemCategory2,
  setItemCategory3,
  setUpsellAmount,
} from '../store/bookingAnalyticsSlice';
import { useBookingAnalyticsEvents, useBookingForm } from '../store/bookingForm';

const { NA } = DefaultValues;

/** What analytics learns of the cart on the way to the payment. */
export function useCheckoutEvents() {
  const dispatch = useAppDispatch();
  const { products: cart } = useProducts();
  const { data: region } = useRegion();
  const { fareListFromCMS: fares, isNewBF } = useFareConfiguration();
  const { outboundRef } = useChosenFlights();
  const { passengers, promoCode } = useBookingForm();
  const itemParams = useBookingAnalyticsEvents();

  // Fills in the parameters that both events share and binds the analytics helper to the cart and
  // region of the current render. The extra values are spread last, so a caller can override a
  // shared parameter as well as add its own.
  function send(event: string, subFunnel: string, extra: EventParameters): void {
    const analytics = bookingAnalytics(cart, region);
    analytics.bookingEvent(fares, event, isNewBF, subFunnel, {
      corp_discount: NA,
      corp_id: NA,
      corp_program: NA,
      corp_spid: NA,
      ffn_id: analytics.getFFNNumber(),
      ffn_program: analytics.getFFNProgram(),
      fop_type: FopTypeItem.CASH,
      items: [
        ...analytics.getItems(itemParams, fares, isNewBF),
        ...analytics.getLuggageItems(fares, isNewBF),
        ...analytics.getSeats(fares, isNewBF),
      ],
      stops_number: analytics.getStopsNumber(),
      value: cart.currencyTotal.total,
      value_points: 0,
      ...extra,
    });
  }

  // The upsell triple always ends in 0 and has an amount in the second place only if children
  // travel: an amount of 200 is filed as [200, 200, 0] with a child and as [200, 0, 0] without
  // one.
  return {
    /** Files the flights for the events of the later steps. */
    fileFlights: (): void => {
      dispatch(setItemCategory(getCabinName(cart, isNewBF)));
      dispatch(setItemCategory2(getItemCategory2(cart, fares, isNewBF)));
      dispatch(setItemCategory3(getFareTypeMetric(cart, fares, isNewBF)));
    },
    /** What an upsell adds for each type of passenger in the cart, in their order; an infant's share is left out. */
    fileUpsell: (amount: number): void =>
      void dispatch(setUpsellAmount([amount, passengers.childs > 0 ? amount : 0, 0])),
    trackBeginCheckoutMetrics: (): void => {
      // A cart without a first leg gives empty names here instead of throwing, and the discount
      // check below then runs on those. The promo code is reported only if that check finds the
      // discount active for this fare and cabin; otherwise NA is sent.
      const { cabinClass = '', fareFamily = '' } = cart.getFirstLeg()?.fare ?? {};
      send(Events.BEGIN_CHECKOUT, SubFunnels.CUSTOMIZE_YOUR_TRIP, {
        adult_minor: 0,
        coupon: outboundRef.flight.isFareDiscountActive(fareFamily, cabinClass) ? promoCode : NA,
        currency: cart.passengerFareBreakdowns[0]?.currencyValue,
        discount: 0,
      });
    },
    // The getTua share is taken out of the reported tax by adding it with a minus sign: taxes of
    // 900 with a share of 300 are reported as 600.
    trackViewCart: (): void =>
      send(Events.VIEW_CART, SubFunnels.TRIP_SUMMARY, {
        currency: cart.currencyTotal.currencyCode,
        tax: addAmounts([cart.currencyTotal.totalTaxes, -getTua(cart)]),
      }),
  };
}
