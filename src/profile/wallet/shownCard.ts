import type { Breakpoint } from '@/design-system/components/layout/useBreakpoint';
import type { CreditCard } from '@/payments/model/savedCards';
import { deleting } from '../rows/confirm';

/** What the wallet shows of a card, and all that a route may carry of it. */
export type ShownCard = Pick<
  CreditCard,
  'cardHolderName' | 'cardId' | 'cardType' | 'defaultPayment' | 'expiryDate' | 'maskedCreditCard'
>;

export const shownCardOf = (card: CreditCard): ShownCard => ({
  cardHolderName: card.cardHolderName,
  cardId: card.cardId,
  cardType: card.cardType,
  defaultPayment: card.defaultPayment,
  expiryDate: card.expiryDate,
  maskedCreditCard: card.maskedCreditCard,
});

/** "****4444" */
export const maskedLabel = ({ maskedCreditCard }: ShownCard): string => `****${maskedCreditCard.slice(-4)}`;

/** "07/27"; nothing for a card without an expiry that can be read. */
export const expiryLabel = ({ expiryDate }: ShownCard): string =>
  /^\d\d-\d{4}$/.test(expiryDate) ? `${expiryDate.slice(0, 2)}/${expiryDate.slice(5)}` : '';

/** Under very large letters a long name gives way to the expiry beside it. */
export const truncateName = (name: string, breakpoint: Breakpoint): string =>
  breakpoint === 'high' && name.length >= 10 ? `${name.slice(0, 7)}...` : name;

export const DELETING_CARD = deleting(
  'ZQR_WALLET_DELETE_TITLE',
  'ZQR_WALLET_DELETE_MESSAGE',
  'ZQR_WALLET_DELETE',
);
