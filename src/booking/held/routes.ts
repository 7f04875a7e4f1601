import type { Charged } from '@/payments/checkout/rows';
import type { PaymentParams } from '@/payments/routes';

/** What a held trip's payment has come to. */
export interface HeldReceipt {
  reservationCode: string;
  charged: Charged;
  /** The name numbers of those who have no ticket. */
  withoutTicket: string[];
}

/** The stack that pays for a held trip. */
export interface HeldParams {
  REVIEW_AND_PAY: undefined;
  SELECT_PAYMENT_METHOD: PaymentParams['PaymentMethod'];
  PAYMENT_SUCCESS: HeldReceipt;
}
