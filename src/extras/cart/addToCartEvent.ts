/*
 * Reports to analytics that seats or bags were added to a cart. One helper works out the amounts
 * and items from the additions, the other the fare and route facts from the trip. A single seat
 * among the additions is enough to file the event under the seat map; otherwise it counts as
 * baggage.
 */
import { startFirebaseEvent } from '@/telemetry/analytics/send';
import { Events } from '@/telemetry/analytics/tripEvents';
import { Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { FirebaseAnalyticsCartHelper } from '@/telemetry/trips/FirebaseAnalyticsCartHelper';
import { FirebaseAnalyticsHelper } from '@/telemetry/trips/FirebaseAnalyticsHelper';
import type { AnalysedTrip, BrandedFaresCMS } from '@/telemetry/trips/reservation';
import type { CartAncillary, CartSeat } from '../model/tripCart';
import { totalsOf } from '../model/tripCart';

interface Added {
  ancillaries?: CartAncillary[];
  seats?: CartSeat[];
  brandedFaresCMS?: BrandedFaresCMS;
  currencyCode: string;
  currentFlight: AnalysedTrip;
}

/** Seats or bags have gone into the cart. The event tells of them alone, not of what it held before. */
export const addToCart = ({
  ancillaries = [],
  brandedFaresCMS,
  currencyCode,
  currentFlight,
  seats = [],
}: Added): Promise<void> =>
  startFirebaseEvent(Events.ADD_TO_CART, () => {
    const passengers = [{ passengerNameNumber: '', ancillaries, seats }];
    // The totals cover that passenger alone: a seat for 200 added to a cart of 500 is reported as
    // 200.
    const added = new FirebaseAnalyticsCartHelper({ ...totalsOf(passengers), currencyCode, passengers });
    const facts = new FirebaseAnalyticsHelper(currentFlight);
    return {
      funnel_name: Funnels.TRAVEL_HUB,
      sub_funnel_name: seats.length > 0 ? SubFunnels.SEATMAP : SubFunnels.MANAGE_BAGGAGE,
      branded_fare_event: facts.getBrandedFareCMS(brandedFaresCMS),
      currency: added.getCurrency(),
      value: added.getValue(),
      value_points: added.getValuePoints(),
      fop_type: added.getFopType(),
      market_od: facts.getMarketOd(),
      trip_type: facts.getTripTypeCode(),
      items: added.getItems(currentFlight),
    };
  });
