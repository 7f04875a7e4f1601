import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useAppSelector } from '@/core/store/hooks';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { useCheckout } from '@/payments/checkout/useCheckout';
import { readReservation } from '@/reservation/data/reservationCache';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import type { ExchangeOutcome } from './exchangeOutcome';
import { exchangeContents, exchangePurchase } from './exchangePurchase';
import { readExchange } from './session';

/**
 * Books the flight that the airline offers in place of a disrupted one, which costs nothing. It goes through the
 * driver of all payments: one press, one exchange, and an unanswered one is looked up.
 */
export function useCompleteExchange(onOutcome: (outcome: CheckoutOutcome<ExchangeOutcome>) => void) {
  const exchange = useAppSelector((state) => state.reserveFlow.currentIropsPnr);
  const { timeOperatingWindow } = useStorefront();
  const { press, state } = useCheckout<ExchangeOutcome>({
    id: exchange.reservationCode,
    contents: exchangeContents(exchange),
    onOutcome,
  });
  return {
    /** As of `useCheckout`: only an "open" exchange can be completed. */
    state,
    /** Once a flight is selected. */
    completeExchange: (): Promise<void> => {
      const { lastName, reservationCode: pnr } = readExchange();
      const trip = lastTripFrom(readReservation({ lastName, pnr }));
      return press(exchangePurchase({ trip, timeOperatingWindow }));
    },
  };
}
