import { queryClient } from '@/core/cache/queryClient';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { mapBaggageToAncillaryCart } from '../cart/cartBags';
import { SOLD } from '../cart/cartLabels';
import type { OfferAnswer, OfferList } from '../model/Ancillaries';
import { Baggage, WEIGHTS } from '../model/Ancillaries';
import type { CartAncillary, CartPassenger, CartSeat } from '../model/tripCart';
import { toApiModel } from '../services/ancillariesOffer';
import { offerQuery } from '../services/useAncillaries';

/** Asks what these seats cost now, and gives them in the same order. The seat map lies above the extras and provides it. */
export type PriceSeats = (trip: FlightDetail, seats: readonly CartSeat[]) => Promise<CartSeat[]>;

/** Where the offer would name an extra; nothing for what is none of its own. */
const listOf = ({ code }: CartAncillary): OfferList | undefined =>
  (Object.keys(SOLD) as OfferList[]).find((list) => SOLD[list].some(({ codes }) => codes.includes(code)));

/** The extra at its price of now; nothing where it is no longer sold on its leg. What the offer says nothing of, stays. */
function priced(extra: CartAncillary, offer?: OfferAnswer): CartAncillary | undefined {
  const list = listOf(extra);
  const items = list && offer?.[list];
  if (!items) return extra;
  const item = items.find(({ rficSubcode }) => rficSubcode === extra.code);
  const now =
    item &&
    mapBaggageToAncillaryCart(new Baggage(item, WEIGHTS.extraBags), extra.legCode, extra.isCashPayment);
  return now && { ...extra, currency: now.currency };
}

/** The passengers of a cart, with all that they have chosen at the prices of now. */
export async function atPricesOfNow(
  trip: FlightDetail,
  passengers: readonly CartPassenger[],
  priceSeats: PriceSeats,
): Promise<CartPassenger[]> {
  const hasBags = passengers.some(({ ancillaries }) => ancillaries.some(listOf));
  const [offer, ...seats] = await Promise.all([
    hasBags ? queryClient.fetchQuery({ ...offerQuery(toApiModel(trip)), staleTime: 0 }) : undefined,
    ...passengers.map((passenger) => priceSeats(trip, passenger.seats)),
  ]);
  return passengers.map((passenger, index) => ({
    ...passenger,
    ancillaries: passenger.ancillaries.flatMap((extra) => priced(extra, offer) ?? []),
    seats: seats[index] ?? passenger.seats,
  }));
}
