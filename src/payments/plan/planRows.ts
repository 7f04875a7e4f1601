import type { InstallmentFee } from './fetchInstallments';
import type { InstallmentOption } from './useInstallments';

/** One way to pay, as the plan picker lists it. */
export interface PlanRow {
  /** Each payment. */
  amountPrice: number;
  installmentFee: InstallmentFee;
  isInterestFree: boolean;
  totalPayments: number;
  totalPrice: number;
}

const NO_FEE: InstallmentFee = { base: 0, taxes: 0, total: 0 };

/** The single payment, then the card's plans in the bank's order. */
export const planRowsOf = (total: number, options: readonly InstallmentOption[] = []): PlanRow[] => [
  { amountPrice: total, installmentFee: NO_FEE, isInterestFree: false, totalPayments: 1, totalPrice: total },
  ...options.map((option) => ({
    amountPrice: option.installmentPayment,
    installmentFee: option.installmentFee ?? NO_FEE,
    isInterestFree: option.isInterestFree,
    totalPayments: option.numberOfMonth,
    totalPrice: option.totalPayment,
  })),
];
