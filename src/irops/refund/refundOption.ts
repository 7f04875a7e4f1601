/** The ways to be refunded, as they travel from screen to screen. */
export const REFUND_OPTION = {
  ZENQWALLET_CREDIT: 'Zenqwallet Credit',
  REDEEMABLE_POINTS: 'Redeemable Points',
  ORIGINAL_PAYMENT_METHOD: 'Original Payment Method',
} as const;

export type RefundOption = (typeof REFUND_OPTION)[keyof typeof REFUND_OPTION];
