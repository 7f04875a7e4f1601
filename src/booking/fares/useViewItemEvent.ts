/*
 * Sends one analytics event when the fare cards open, describing the chosen flights, the cheapest
 * fares in the wished cabins and the cards on offer. The hook gathers its data from the fare
 * choice, the booking form in the store and the region, and an effect on mount hands the recording
 * to the telemetry starter. Whether there is an inbound flight decides the trip type, the inbound
 * dates and how the value is added up.
 */
import { useEffect, useEffectEvent } from 'react';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { useAppSelector } from '@/core/store/hooks';
import { getCabinCodeFromFareFamily } from '@/telemetry/analytics/cabins';
import { formatDateMetrics, getTimeRemainingItinerary } from '@/telemetry/analytics/dates';
import { DefaultValues, Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { bookingItineraryEvent } from '@/telemetry/booking/events';
import {
  getClassItinerary,
  getMarketSegmentItinerary,
  getMktCarrierItinerary,
  getStopsNumberItinerary,
} from '@/telemetry/booking/legValues';
import { getItemsViewItem } from '@/telemetry/booking/offerItems';
import { startTelemetry } from '@/telemetry/start';
import { useRegion } from '../search/region';
import type { FareChoiceState } from './useFareChoice';

const { NA } = DefaultValues;

/** Tells analytics which fare cards the traveller is shown when they open. */
export function useViewItemEvent({ cards, rules, trip: { inbound, outbound }, wish }: FareChoiceState): void {
  const { itineraryList, passengers, promoCode } = useAppSelector((state) => state.bookingForm);
  const { data: region } = useRegion();

  // As an effect event this reads the values of the latest render when it runs, so the effect
  // below needs no dependencies and a later change of cards or region does not send the event
  // again.
  const record = useEffectEvent(() => {
    const legs = outbound.legCollection;
    const [there, back] = [outbound.getFlightDetails(), inbound?.getFlightDetails()];
    // The empty object keeps the reads of totals below from failing when no fare is found. With a
    // return, a totalRT of 300 and a return total of 40 give a value of 340, and a missing amount
    // counts as 0. One way, the value is the plain total, which stays undefined without a fare.
    const prices = outbound.getCheapFareByCabin(wish.cabins.OUTBOUND, rules.cabins)?.currency ?? {};
    const returnPrices = inbound?.getCheapFareByCabin(wish.cabins.INBOUND, rules.cabins)?.currency;
    const tripType = inbound ? BookingTripType.RT : BookingTripType.OW;
    bookingItineraryEvent(
      Events.VIEW_ITEM,
      SubFunnels.SELECT_FARE,
      itineraryList,
      passengers,
      region,
      tripType,
      {
        adult_minor: 0,
        cabin: getCabinCodeFromFareFamily(wish.cabins.OUTBOUND, wish.cabins.INBOUND),
        class: getClassItinerary(legs),
        coupon: outbound.isDiscountActive() ? promoCode : NA,
        discount: 0,
        dtd: getTimeRemainingItinerary(there.departureDate),
        inbound_arrival_date: back ? formatDateMetrics(back.arrivalDate) : NA,
        inbound_departure_date: back ? formatDateMetrics(back.departureDate) : NA,
        items: getItemsViewItem(cards.OUTBOUND, legs, region, prices, returnPrices, inbound?.legCollection),
        market_segment: getMarketSegmentItinerary(legs),
        mkt_carrier: getMktCarrierItinerary(legs),
        outbound_arrival_date: formatDateMetrics(there.arrivalDate),
        stops_number: getStopsNumberItinerary(legs),
        value: inbound ? (prices.totalRT ?? 0) + (returnPrices?.total ?? 0) : prices.total,
      },
    );
  });
  // The empty list ties the event to mounting, not to rendering.
  useEffect(() => {
    startTelemetry(Events.VIEW_ITEM, () => record());
  }, []);
}
