import type { Nested } from '@/core/navigation/params';
import type { Receipt } from '@/extras/pay/receipt';
import type { FormFlow } from './cards/form/paymentCardSchema';
import type { InstallmentFlow } from './plan/fetchInstallments';
import type { PlanRow } from './plan/planRows';

/** The choice of a card within that payment. No route carries a number or a token. */
export interface PaymentMethodsParams {
  /** `selectedCardId` is the saved card that the payment has at present. */
  SelectPaymentMethod: { selectedCardId?: string; showVoluntaryChanges?: boolean } | undefined;
  PaymentPlan: {
    card: { cardId: string; cardHolderName: string; cardType: string; maskedCreditCard: string };
    flow: InstallmentFlow;
    total: number;
    selectInstallment: (choice: { cardId: string; installment: PlanRow | null }) => void;
  };
}

/** The stack that pays for what was added to a trip. */
export interface PaymentParams {
  /** The seat map names the flight that it comes from; otherwise a change of flights may be paid. */
  ReviewAndPayView: { segmentCode?: string; showVoluntaryChanges?: boolean } | undefined;
  PaymentMethod: PaymentMethodsParams['SelectPaymentMethod'];
  PaymentConfirmationDetails: Receipt;
}

declare module '@/core/navigation/params' {
  interface RootParams {
    PAYMENT_STACK_APP: Nested<PaymentParams>;
    PayReservationOnHoldStack: undefined;
  }
  interface ModalParams {
    ADD_PAYMENT_METHOD: {
      /** The booking unless given, and then it is opened in the booking's own stack. */
      flow?: Exclude<FormFlow, 'PROFILE'>;
      /** Called once the form has handed its card over and closed: for a list of cards that stands in between. */
      returnToReviewAndPay?: () => void;
    };
  }
  interface AncillariesParams {
    PAYMENT_STACK: Nested<PaymentParams>;
  }
}
