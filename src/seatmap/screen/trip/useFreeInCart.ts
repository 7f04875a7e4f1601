/*
 * Finds a seat or a bag in the cart that carries a price although a benefit covers it. Rendering
 * only brings the needed answers into the query cache; the returned functions look at them when
 * they are called, so that a press on the pay button works with the latest. Seats without a price
 * are not asked about.
 */
import { useQueries, useQueryClient } from '@tanstack/react-query';
import { useMinute } from '@/core/dates/useMinute';
import { useTripBaggage } from '@/extras/baggage/useTripBaggage';
import type { BenefitsCore } from '@/extras/benefits/benefitsCore';
import { benefitsCoreQuery } from '@/extras/benefits/benefitsCore';
import { isCarryOn } from '@/extras/cart/cartBags';
import { useCart } from '@/extras/cart/useCart';
import { isBagInCart } from '@/extras/model/tripCart';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { seatBenefitOf } from '../../select-seat/seatBenefit';
import type { PlacedSeat } from '../../services/seatSelectionRequestModel';

/** The seat and the bag that the cart would charge for although a benefit pays by now. Asks only about what it holds. */
export function useFreeInCart() {
  const client = useQueryClient();
  const now = useMinute();
  const { currentFlight } = useFlightDetail();
  const { cart } = useCart();
  const passengers = cart?.passengers ?? [];

  const hasBags = passengers.some(({ ancillaries }) =>
    ancillaries.some((extra) => isBagInCart(extra) && !isCarryOn(extra)),
  );
  // Carry-on bags alone do not start this fetch.
  const { baggage } = useTripBaggage({ startFetching: hasBags });

  const seats = passengers.flatMap(({ passengerNameNumber, seats }) =>
    seats
      .filter(({ total }) => total > 0)
      .map((seat) => ({
        nameNumber: passengerNameNumber,
        seat,
        query: benefitsCoreQuery(now, currentFlight, {
          isSeat: true,
          passengerNameNumber,
          segmentCode: seat.segmentCode,
        }),
      })),
  );
  // `useQueries` takes each query only once, and two flights of a leg may share theirs.
  const asked = new Map(
    seats.filter(({ query }) => query.enabled).map(({ query }) => [JSON.stringify(query.queryKey), query]),
  );
  // The result is not used: observing the queries fetches them into the cache, where freeSeat
  // reads them.
  useQueries({ queries: [...asked.values()] });

  return {
    freeBagOwner: (): string | undefined => baggage.whoPaysForFreeBag(),
    // Gives one seat per call, the first in cart order, so a second free seat turns up only once
    // the first has left the cart.
    freeSeat: (): (PlacedSeat & { redemptionType: string }) | undefined =>
      seats.flatMap(({ nameNumber, query, seat }) => {
        const { currencyCode, sectionCode = '', seatCode, segmentCode, total } = seat;
        // There may be no answer yet, or null; either way the seat counts as not free, so a slow
        // answer does not hold up the payment.
        const core = client.getQueryData<BenefitsCore | null>(query.queryKey);
        const benefit = core && seatBenefitOf(core, sectionCode);
        const choice = { currency: { currencyCode, total } };
        return benefit
          ? { ...benefit, nameNumber, sectionCode, segmentCode, seat: { code: seatCode, choice } }
          : [];
      })[0],
  };
}
