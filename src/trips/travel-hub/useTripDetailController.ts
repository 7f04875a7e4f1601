import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { CartPassenger } from '@/extras/model/tripCart';
import { createCart } from '@/extras/store/cartSlice';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import type { CrashErrorData } from '@/telemetry/screens/crash';

/** Carts lie in the store, so they hold the plain records of the travellers. */
const cartPassengersOf = (flight: FlightDetail): CartPassenger[] =>
  flight.getPassengers2().map((passenger, index) => ({
    ancillaries: [],
    eticket: passenger.ticketInfo.eticket,
    firstName: passenger.getFirstName(),
    lastName: passenger.getLastName(),
    nameNumber: passenger.id,
    passengerData: flight.passengers[index],
    passengerNameNumber: passenger.passengerNameNumber,
    seats: [],
    type: passenger.passengerInfo.type,
  }));

/** What the open trip needs around its screen: a cart for its extras, and words for a crash report. */
export function useTripDetailController() {
  const { currentFlight } = useFlightDetail();
  const dispatch = useAppDispatch();
  const currentPnrCode = useAppSelector((state) => state.reserveFlow.currentPnrCode);
  const cart = useAppSelector((state) => state.cartSlice[currentPnrCode]);
  const { reservationCode } = currentFlight;
  return {
    cart,
    /** Keeps what the traveller has already chosen. */
    createCartForTrip: (): void => {
      if (cart) return;
      dispatch(createCart({ passengers: cartPassengersOf(currentFlight), reservationCode: currentPnrCode }));
    },
    errorData: (): CrashErrorData => ({
      boundaryType: RERAVOZOZ.RERAVOZOZ,
      lastName: currentFlight.lastName,
      modelData: currentFlight,
      reservationCode,
      tripType: currentFlight.tripType,
    }),
    reservationCode,
  };
}
