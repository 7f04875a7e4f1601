import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useCart } from '@/extras/cart/useCart';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { partyOfTrip } from '../../model/party';
import { SeatMapDetail } from '../../model/SeatMapDetail';
import type { SeatMapResponse } from '../../model/seatMapResponse';
import { plainSeatCode, Status } from '../../model/seatMapResponse';

/** A seat in the cart is not held for anybody: one that the flight's map shows as gone leaves the cart, and that is said. */
export function useLostSeats(map: SeatMapResponse | undefined, segmentCode: string): void {
  const isFocused = useIsFocused();
  const { addToast } = useToast();
  const { currentFlight, refetchAddTrip } = useFlightDetail();
  const { cart, removeSeatFromCart } = useCart();

  const gone = new SeatMapDetail(map).seats
    .filter(({ seat }) => seat.status !== Status.Available)
    .map(({ seat }) => plainSeatCode(seat.code));
  const lost = (cart?.passengers ?? []).flatMap(({ passengerNameNumber: nameNumber, seats }) =>
    seats
      .filter((seat) => seat.segmentCode === segmentCode && gone.includes(plainSeatCode(seat.seatCode)))
      .map((seat) => ({ nameNumber, seat })),
  );

  const drop = useEffectEvent(async () => {
    for (const each of lost) removeSeatFromCart(each);
    // A seat that is gone may be this very passenger's, after a payment or a save whose answer never came.
    const { data } = await refetchAddTrip();
    const party = partyOfTrip(data ? new FlightDetail(data) : currentFlight);
    const codes = lost
      .map(({ nameNumber, seat }) => ({ nameNumber, code: plainSeatCode(seat.seatCode) }))
      .filter(
        ({ code, nameNumber }) =>
          !party
            .find(({ passengerNameNumber }) => passengerNameNumber === nameNumber)
            ?.seats.some((held) => held.segmentCode === segmentCode && held.seatCode === code),
      )
      .map(({ code }) => code);
    if (codes.length > 0)
      addToast({
        iconType: 'alert',
        text1: 'TH_SEATMAP_SEAT_LOST',
        copyIDOptions: { seats: codes.join(', ') },
      });
  });
  // Seats leave the cart only while the map is in front: a payment above it must keep the cart that it began with.
  const isToDrop = isFocused && lost.length > 0;
  useEffect(() => {
    if (isToDrop) drop();
  }, [isToDrop]);
}
