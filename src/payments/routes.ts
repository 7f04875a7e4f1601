import type { Nested } from '@/core/navigation/params';

/** The stack that pays for what was added to a trip. */
export interface PaymentParams {
  ReviewAndPayView: undefined;
  PaymentMethod: undefined;
  PaymentConfirmationDetails: undefined;
}

declare module '@/core/navigation/params' {
  interface RootParams {
    PAYMENT_STACK_APP: Nested<PaymentParams>;
    PayReservationOnHoldStack: undefined;
  }
  interface AncillariesParams {
    PAYMENT_STACK: Nested<PaymentParams>;
  }
}
