/**
 * Holds the English texts for a balance that does not cover a purchase, and for baggage and seats
 * on employee and corporate trips. The `_CUSTOM` texts name the company through `{{companyName}}`;
 * the ones without that ending say "your company" and need no value.
 */
export const bagsEn = {
  TH_PAY_NOT_ENOUGH_POINTS_TITLE: 'Not enough points',
  TH_PAY_NOT_ENOUGH_POINTS_DESCRIPTION: 'Your balance doesn’t cover this. You can pay for it by card.',
  TH_PAY_NOT_ENOUGH_POINTS_BUTTON: 'Pay by card',
  TH_CORPORATE_TRIP: 'Corporate trip',
  TH_EMPLOYEETRIP_TITLE: 'Employee trip',
  TH_MANAGE_BAGGAGE_EMPLOYEE: 'Your employee ticket includes the baggage below.',
  TH_MANAGE_BAGGAGE_CORPORATE: 'Your company’s baggage benefits apply to this trip.',
  TH_MANAGE_BAGGAGE_CORPORATE_CUSTOM: 'Your {{companyName}} baggage benefits apply to this trip.',
  TH_MANAGE_SEATS_EMPLOYEE: 'Your employee benefits apply when you choose a seat.',
  TH_MANAGE_SEATS_CORPORATE: 'Your company’s benefits apply when you choose a seat.',
  TH_MANAGE_SEATS_CORPORATE_CUSTOM: 'Your {{companyName}} benefits apply when you choose a seat.',
} as const;
