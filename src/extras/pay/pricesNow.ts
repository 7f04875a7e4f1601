import { queryClient } from '@/core/cache/queryClient';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { mapBaggageToAncillaryCart } from '../cart/cartBags';
import type { OfferAnswer } from '../model/Ancillaries';
import { Baggage, WEIGHTS } from '../model/Ancillaries';
import type { CartAncillary, CartPassenger, CartSeat } from '../model/tripCart';
import { toApiModel } from '../services/ancillariesOffer';
import { offerQuery } from '../services/useAncillaries';

/** Asks what these seats cost now, and gives them in the same order. The seat map lies above the extras and provides it. */
export type PriceSeats = (trip: FlightDetail, seats: readonly CartSeat[]) => Promise<CartSeat[]>;

/** The bag at its price of now; nothing where it is no longer sold on its leg. */
function priced(bag: CartAncillary, { carryOn = [], extraBags = [], extraBagsLight = [] }: OfferAnswer) {
  const item = [...carryOn, ...extraBags, ...extraBagsLight].find(
    ({ rficSubcode }) => rficSubcode === bag.code,
  );
  const now =
    item && mapBaggageToAncillaryCart(new Baggage(item, WEIGHTS.extraBags), bag.legCode, bag.isCashPayment);
  return now ? { ...bag, currency: now.currency } : undefined;
}

/** The passengers of a cart, with all that they have chosen at the prices of now. */
export async function atPricesOfNow(
  trip: FlightDetail,
  passengers: readonly CartPassenger[],
  priceSeats: PriceSeats,
): Promise<CartPassenger[]> {
  const hasBags = passengers.some(({ ancillaries }) => ancillaries.length > 0);
  const [offer, ...seats] = await Promise.all([
    hasBags ? queryClient.fetchQuery({ ...offerQuery(toApiModel(trip)), staleTime: 0 }) : undefined,
    ...passengers.map((passenger) => priceSeats(trip, passenger.seats)),
  ]);
  return passengers.map((passenger, index) => ({
    ...passenger,
    ancillaries: passenger.ancillaries.flatMap((bag) => (offer && priced(bag, offer)) ?? []),
    seats: seats[index] ?? passenger.seats,
  }));
}
