import type { errorsDisclaimerConfirmation } from '@/core/reservation/disruption';
import { useAppSelector } from '@/core/store/hooks';
import type { Charged } from '@/payments/checkout/rows';
import type { ExchangeKind } from './session';

/** What has become of an exchange, once its new flights are booked. */
export interface ExchangeOutcome {
  exchangeType: ExchangeKind;
  reservationCode: string;
  lastName: string;
  /** The codes of the new legs, in travel order; none while the reservation only notes the exchange. */
  legCodes: string[];
  /** What did not come along, as `errorsDisclaimerConfirmation` takes it. */
  reattachment: Parameters<typeof errorsDisclaimerConfirmation>[0];
  /** Missing where nothing was due. */
  charged?: Charged;
}

/** What has become of the last exchange. It outlives the exchange's record, and goes with the next one. */
export const useExchangeOutcome = (): ExchangeOutcome | undefined =>
  useAppSelector((state) => state.reserveFlow.exchangeOutcome);
