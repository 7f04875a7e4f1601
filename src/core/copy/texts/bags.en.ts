export const bagsEn = {
  TH_PAY_NOT_ENOUGH_POINTS_TITLE: 'Not enough points',
  TH_PAY_NOT_ENOUGH_POINTS_DESCRIPTION: 'Your balance doesn’t cover this. You can pay for it by card.',
  TH_PAY_NOT_ENOUGH_POINTS_BUTTON: 'Pay by card',
} as const;
