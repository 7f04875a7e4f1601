import type { PaymentParams } from '@/payments/routes';

export const PAY_RESERVATION_ONHOLD_STACK_ID = 'PAY_RESERVATION_ONHOLD_STACK_ID';

/** The stack that pays for a held trip. */
export interface HeldParams {
  REVIEW_AND_PAY: undefined;
  SELECT_PAYMENT_METHOD: PaymentParams['PaymentMethod'];
  PAYMENT_SUCCESS: {
    /** Written already. */
    charged: string;
    /** The name numbers of those who have no ticket. */
    withoutTicket: string[];
  };
}
