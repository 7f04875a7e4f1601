/*
 * Sends the analytics events of a finished booking: a purchase if it was bought, and in either
 * case a journey success marked as success or on hold. The outcome is settled first, from the
 * booking's answer or, while that is pending, from the new trip. The values to report come from
 * hooks and are held in a ref from the first render, because the cart may be gone when the outcome
 * is known.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { addAmounts } from '@/core/money/addAmounts';
import { getCardTypeByCardCode } from '@/payments/model/cardTypes';
import { DefaultValues, Events, FopTypeItem, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { bookingAnalytics } from '@/telemetry/booking/bound';
import { startTelemetry } from '@/telemetry/start';
import { useProducts } from '../cart/useProducts';
import { getTua } from '../extras/detail/TaxesAndFeesComponent';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import type { Booked } from '../pay/bookingPurchase';
import { useRegion } from '../search/region';
import { useBookingAnalyticsEvents, useBookingForm } from '../store/bookingForm';
import { bookingStatusOf } from './bookingStatus';
import type { newTripQuery } from './newTrip';

const { NA } = DefaultValues;

const JourneySuccessStatus = { ON_HOLD: 'On hold', SUCCESS: 'Success' } as const;

/** What became of the booking. Without tickets the new trip tells; if that cannot be had, it counts as held. */
async function endOf(booked: Booked, newTrip: ReturnType<typeof newTripQuery>): Promise<'bought' | 'held'> {
  const { kind } = bookingStatusOf(booked);
  if (kind !== 'pending') return kind;
  // `fetchQuery` works on the same cache entry as the screen's query: it joins a lookup that is
  // under way and reuses a result that is still fresh. It belongs to no component, so it goes on
  // after the screen is gone.
  return queryClient.fetchQuery(newTrip).then(
    (trip) => (trip.isOnHold() ? 'held' : 'bought'),
    () => 'held',
  );
}

/** Records the end of the booking as soon as it is known whether it was bought, also when the traveller has left by then. */
export function useConfirmationEvents(booked: Booked, newTrip: ReturnType<typeof newTripQuery>): void {
  const { amount, answer } = booked;
  const { data: cart, products } = useProducts();
  const { data: region } = useRegion();
  const { fareListFromCMS: fareTable, isNewBF } = useFareConfiguration();
  const { isAppliedPromo, isPersoSearch, promoCode } = useBookingForm();
  const itemParams = useBookingAnalyticsEvents();

  const record = (kind: 'bought' | 'held'): void => {
    const analytics = bookingAnalytics(cart, region);
    // The parameters are spread last, so an event can replace one of these shared values.
    const send = (name: string, parameters: object): void =>
      analytics.bookingEvent(fareTable, name, isNewBF, SubFunnels.CONFIRMATION, {
        corp_discount: NA,
        corp_id: NA,
        corp_program: NA,
        corp_spid: NA,
        ffn_id: analytics.getFFNNumber(),
        ffn_program: analytics.getFFNProgram(),
        pnr: answer.reservationCode,
        ...parameters,
      });
    // Only the first payment is reported. Without one, the card fields are undefined and the
    // installments count as 1.
    const [payment] = answer.paymentDetails ?? [];
    // Reported on its own and taken out of `tax`, so the two do not overlap: of 900 in total taxes
    // with an airport tax of 600, `tax` is 300.
    const airportTax = getTua(products);
    if (kind === 'bought')
      send(Events.PURCHASE, {
        airport_tax: airportTax,
        bank_id: payment?.cardCode,
        card_type: getCardTypeByCardCode(payment?.cardCode),
        coupon: isAppliedPromo ? promoCode : NA,
        creative_name: isPersoSearch ? 'Perso' : NA,
        currency: answer.currencyCode,
        discount: 0,
        fop_type: FopTypeItem.CASH,
        installments: payment?.installment?.quantityPayments ?? 1,
        items: [
          ...analytics.getItems(itemParams, fareTable, isNewBF),
          ...analytics.getLuggageItems(fareTable, isNewBF),
          ...analytics.getSeats(fareTable, isNewBF),
        ],
        payment_type: 'Credit Card',
        share_brand: NA,
        stops_number: analytics.getStopsNumber(),
        tax: addAmounts([products.currencyTotal.totalTaxes, -airportTax]),
        transaction_id: payment?.supplierTransactionId,
        value: amount,
        value_points: 0,
      });
    send(Events.JOURNEY_SUCCESS, {
      adult_minor: 0,
      change_reason: NA,
      change_type: NA,
      hnd_carrier: NA,
      mkt_carrier: analytics.getMktCarrier(),
      op_carrier: analytics.getOpCarrier(),
      success_type: kind === 'held' ? JourneySuccessStatus.ON_HOLD : JourneySuccessStatus.SUCCESS,
      timatic_status: NA,
    });
  };

  // The cart goes with the session as soon as the confirmation is left.
  const withCart = useRef(record);
  const follow = useEffectEvent(async () => {
    const kind = await endOf(booked, newTrip);
    startTelemetry('booking confirmation', () => withCart.current(kind));
  });
  // The empty list runs this once per mount, not after each render. `void` drops the promise,
  // since an effect may return nothing but a cleanup function.
  useEffect(() => void follow(), []);
}
