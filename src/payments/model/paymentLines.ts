import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import type { BillingAddress, CardRecord } from './cardRecord';
import { CardsCodeTypes } from './cardTypes';
import { formateDateToMMYYYY, isSavedCard, lastFourOf, numberToCharge } from './converters';
import type { CardPhone, CreditCard } from './savedCards';

export interface CardLine {
  amount: number;
  billingAddress: BillingAddress;
  cardCode: string;
  cardHolderName: string;
  cardNumber: string;
  cardSecurityCode: string;
  email: string;
  /** "MMYYYY" */
  expireDate: string | null;
  isSavedCard: boolean;
  phone: CardPhone;
  /** What the items paid by card would cost in points. */
  points?: number;
}

interface PointsLine {
  /** What the items paid in points would cost in money. */
  amount: number;
  cardCode: 'REWARDS';
  points: number;
}

export type PaymentLine = CardLine | PointsLine;

export const isCardLine = (line: PaymentLine): line is CardLine => line.cardCode !== 'REWARDS';

/** What is due, and the card to pay it with. */
interface Payable {
  total: number;
  totalPoints: number;
  totalCashPoints: number;
  paymentDetails?: readonly CardRecord[];
}

/** The lines of one purchase, the card first. `securityCode` is the one typed for a card that has none. */
export function createPaymentDetails(cart: Payable, securityCode = ''): PaymentLine[] {
  const lines: PaymentLine[] = [];
  const card = cart.paymentDetails?.[0];
  if (cart.total > 0 && card) {
    lines.push({
      amount: cart.total,
      billingAddress: { ...card.billingAddress, maskedEmail: card.maskedEmail },
      cardCode: card.cardCode,
      cardHolderName: card.cardHolderName,
      cardNumber: numberToCharge(card),
      cardSecurityCode: securityCode || card.cardSecurityCode,
      email: card.email,
      expireDate: formateDateToMMYYYY(card.expireDate),
      isSavedCard: securityCode !== '' && isSavedCard(card),
      phone: card.phone,
    });
  }
  if (cart.totalPoints > 0)
    lines.push({ amount: cart.totalCashPoints, cardCode: 'REWARDS', points: cart.totalPoints });
  return lines;
}

export const maskCard = (text?: string | null): string => '*'.repeat(text?.length ?? 0);

/** The only form in which a line may reach a log. */
export const maskLine = (line: Partial<CardLine>) => ({
  ...line,
  cardHolderName: maskCard(line.cardHolderName),
  cardNumber: maskCard(line.cardNumber),
  cardSecurityCode: maskCard(line.cardSecurityCode),
  expireDate: maskCard(line.expireDate),
});

const NAMES = new Map<string | undefined, string>([
  [CardsCodeTypes.MASTERCARD, 'Master Card'],
  [CardsCodeTypes.VISA, 'Visa'],
]);

type Translate = (id: CopyId, options?: CopyOptions) => string;

/**
 * "Visa •••• 4444", or "Card ending in 4444" for another brand: no card may be charged without being named. The booking
 * and the held trip write "AMEX".
 */
export function cardLabel(
  card: Pick<CardRecord, 'cardCode' | 'cardNumber'>,
  translate: Translate,
  amex = 'Amex',
): string {
  const lastDigits = lastFourOf(card);
  const name = card.cardCode === CardsCodeTypes.AMEX ? amex : NAMES.get(card.cardCode);
  return name ? `${name} •••• ${lastDigits}` : translate('PAY_CARD_ENDING', { lastDigits });
}

/** The label of the card that will be charged. */
export function getCardPayment(
  paymentLines: readonly CardRecord[] | undefined,
  savedPaymentData: { creditCard?: readonly unknown[] | null } | undefined,
  savedCards: readonly CreditCard[],
  isLoggedIn: boolean,
  showsSavedCards: boolean,
  translate: Translate,
): string {
  const [card] = paymentLines ?? [];
  if (card?.cardNumber) return cardLabel(card, translate);
  const offersSaved = isLoggedIn && showsSavedCards && savedPaymentData?.creditCard?.length;
  const [saved] = offersSaved ? savedCards : [];
  return saved
    ? cardLabel({ cardCode: saved.cardCode, cardNumber: saved.maskedCreditCard }, translate)
    : translate('TH_PAYMENT_METHOD_SELECT_PM');
}
