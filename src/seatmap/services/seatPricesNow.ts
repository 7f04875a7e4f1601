/*
 * Gives the seats of a cart fresh prices by asking again for the seat map of each one's flight.
 * Each held seat is looked up there by its plain code, and the new amounts are laid over a copy of
 * it. The lookups run side by side, the result keeps the order of the input, and one failed map
 * rejects the whole call.
 */
import { queryClient } from '@/core/cache/queryClient';
import { toCartSeat } from '@/extras/cart/cartSeat';
import type { CartSeat } from '@/extras/model/tripCart';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { SeatMapDetail } from '../model/SeatMapDetail';
import { plainSeatCode } from '../model/seatMapResponse';
import { seatMapQuery } from './useSeatMapViewModel';

/** The seats of a cart at what their flights' maps ask for them now. One that its map lacks stays as it is. */
export async function seatPricesNow(trip: FlightDetail, seats: readonly CartSeat[]): Promise<CartSeat[]> {
  return Promise.all(
    seats.map(async (held) => {
      // With a stale time of 0 a cached map doesn't count as fresh, so the service is asked again.
      // Seats on one flight share a query key, and with it a request under way.
      const map = await queryClient.fetchQuery({ ...seatMapQuery(trip, held.segmentCode), staleTime: 0 });
      const seat = new SeatMapDetail(map).seats.find(
        (each) => plainSeatCode(each.seat.code) === plainSeatCode(held.seatCode),
      )?.seat;
      if (!seat?.choice) return held;
      const {
        farelogixDesignator,
        farelogixPrice,
        sabrePrice,
        subTotal,
        tax,
        total,
        totalCPPoints,
        totalUSD,
      } = toCartSeat({ passengerId: '', seat });
      // Only amounts leave the conversion: the empty passenger id given to it never reaches the
      // held seat.
      const price = { subTotal, tax, total, totalCPPoints, totalUSD };
      return { ...held, ...price, farelogixDesignator, farelogixPrice, sabrePrice };
    }),
  );
}
