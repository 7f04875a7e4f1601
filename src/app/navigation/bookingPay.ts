import { Confirmation } from '@/booking/confirmation/Confirmation';
import { Receipt } from '@/booking/confirmation/Receipt';
import FareRules from '@/booking/fare-rules/FareRules';
import { BookingReviewAndPay } from '@/booking/pay/BookingReviewAndPay';
import { PaymentPlan, SelectPaymentMethod } from '@/booking/pay/choiceScreens';

/** The payment with its confirmation, which must not wait for a download once the card is charged. */
export const bookingPay = {
  BookingReviewAndPay,
  SelectPaymentMethod,
  PaymentPlan,
  FareRules,
  Receipt,
  Confirmation,
};
