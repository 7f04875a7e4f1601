import { capitalizeWords } from '@/core/text/text';

/** The airline's own carrier code. */
export const ZQ = 'ZQ';

/** Which kind of company trip a reservation is; an ordinary trip is neither. */
export const CorporateType = {
  EMPLOYEE: 'EMPLOYEE',
  CORPORATE: 'CORPORATE',
} as const;

export type CorporateType = (typeof CorporateType)[keyof typeof CorporateType];

/** What a text that lists several values is joined with, and split at. */
// Kept, though nothing uses it yet.
export const Separators = {
  COMMA: ',',
} as const;

/** What the airline's service offers for a leg at the moment. */
export const WINDOW_LEG_STATUS = {
  /** Check-in is open. */
  CKI: 'CKI',
  /** The booking can be managed; check-in opens later. */
  MYB: 'MYB',
  CLOSED: 'CLOSED',
} as const;

/** States of a flight after a schedule change. */
export const SegmentState = {
  /** As it was confirmed. */
  WK: 'WK',
  /** As the change set it. */
  SC: 'SC',
} as const;

export const FLOWN_COUPON = 'USED';

/**
 * Coupons in these states belong to travellers who have checked in or flown. Whoever checked in at a counter has one of
 * the last three.
 */
export const USED_COUPON_STATUSES: readonly string[] = ['CKIN', 'LFTD', FLOWN_COUPON, 'CTRL', 'ACTL', 'PRTD'];

export const REFUNDED_COUPON = 'RFND';

/** Nobody can fly on the coupon any more. */
export const isSpent = ({ couponStatus }: { couponStatus: string }): boolean =>
  couponStatus === FLOWN_COUPON || couponStatus === REFUNDED_COUPON;

/** The money for all of the ticket that was not flown has been given back. */
export const isRefundedTicket = (coupons: readonly { couponStatus: string }[]): boolean =>
  coupons.some(({ couponStatus }) => couponStatus === REFUNDED_COUPON) && coupons.every(isSpent);

/** Each word with a capital first letter; names come in capitals. */
export const capitalize = (text?: string | null): string => capitalizeWords(text ?? '');
