import { changeCardType, getCardType, removeSpace } from './cardTypes';

export interface CardPhone {
  country?: string;
  number?: string;
}

interface SavedBillingAddress {
  addressOne?: string;
  addressTwo?: string;
  city?: string;
  country?: string;
  state?: string;
  zipCode?: string;
}

/** A saved card as the profile service lists it. */
export interface CreditCardRecord {
  cardHolderName?: string;
  cardCode?: string;
  /** "MM-YYYY" */
  expiryDate?: string;
  email?: string;
  defaultPayment?: boolean;
  /** "AMEX", "MASTER", "VISA" or "UATP". */
  cardType?: string;
  /** The token by which the card is charged; never a number. */
  ccNumber?: string;
  phone?: CardPhone;
  billingAddress?: SavedBillingAddress;
  cardId?: string;
  maskedEmail?: string;
  /** "XXXXXXXXXXXX4444" */
  maskedCreditCard?: string;
}

interface GiftCardRecord
  extends Pick<
    CreditCardRecord,
    'cardCode' | 'cardId' | 'defaultPayment' | 'email' | 'expiryDate' | 'maskedEmail'
  > {
  maskedCard?: string;
}

export interface PaymentMethodsAnswer {
  accountNumber?: string;
  creditCard?: CreditCardRecord[] | null;
  giftCard?: GiftCardRecord[] | null;
}

/** Whether a card has ended: it is good to the end of its month, "MM-YYYY". One without a date may be good. */
export function hasRunOut(now: number, expiryDate = ''): boolean {
  const [month = Number.NaN, year = Number.NaN] = expiryDate.split('-').map(Number);
  return new Date(year, month).getTime() <= now;
}

export class CreditCard {
  readonly cardHolderName: string;
  readonly cardCode: string;
  readonly expiryDate: string;
  readonly email: string;
  readonly defaultPayment: boolean;
  readonly cardType: string;
  readonly ccNumber: string;
  readonly phone: CardPhone;
  readonly billingAddress: SavedBillingAddress;
  readonly cardId: string;
  readonly maskedEmail: string;
  readonly maskedCreditCard: string;

  constructor(record?: CreditCardRecord | null) {
    this.cardHolderName = record?.cardHolderName ?? '';
    this.cardCode = record?.cardCode ?? '';
    this.expiryDate = record?.expiryDate ?? '';
    this.email = record?.email ?? '';
    this.defaultPayment = record?.defaultPayment ?? false;
    this.cardType = record?.cardType ?? '';
    this.ccNumber = record?.ccNumber ?? '';
    this.phone = record?.phone ?? {};
    this.billingAddress = record?.billingAddress ?? {};
    this.cardId = record?.cardId ?? '';
    this.maskedEmail = record?.maskedEmail ?? '';
    this.maskedCreditCard = record?.maskedCreditCard ?? '';
  }

  /** True from the first day of the expiry month, when a bank still takes the card: payments ask `hasRunOut`. */
  isExpired(now: number): boolean {
    if (this.expiryDate === '') return false;
    const [month, year] = this.expiryDate.split('-').map(Number);
    return new Date(year ?? Number.NaN, (month ?? Number.NaN) - 1, 1).getTime() < now;
  }

  /** The number as it may be shown: as the service masks it, or with stars for its first twelve digits. */
  // Kept, though nothing uses it yet.
  getMaskedCardNumber(): string {
    return this.maskedCreditCard || this.ccNumber.replace(/\d{12}/, '************');
  }
}

/** A saved UATP card. */
export class GiftCard {
  readonly cardHolderName = '';
  readonly cardType = 'UATP';
  readonly cardCode: string;
  readonly expiryDate: string;
  readonly defaultPayment: boolean;
  readonly email: string;
  readonly maskedEmail: string;
  readonly maskedCreditCard: string;
  readonly cardId: string;

  constructor(record?: GiftCardRecord | null) {
    this.cardCode = record?.cardCode ?? '';
    this.expiryDate = record?.expiryDate ?? '';
    this.defaultPayment = record?.defaultPayment ?? false;
    this.email = record?.email ?? '';
    this.maskedEmail = record?.maskedEmail ?? '';
    this.maskedCreditCard = record?.maskedCard ?? '';
    this.cardId = record?.cardId ?? '';
  }
}

/** A member's cards. */
export class PaymentMethods {
  readonly accountNumber: string;
  readonly creditCards: readonly CreditCard[];
  readonly giftCards: readonly GiftCard[];

  constructor({ accountNumber = '', creditCard, giftCard }: PaymentMethodsAnswer) {
    this.accountNumber = accountNumber;
    this.creditCards = (creditCard ?? []).map((record) => new CreditCard(record));
    this.giftCards = (giftCard ?? []).map((record) => new GiftCard(record));
  }

  /** All cards but the UATP ones, in the order of the answer; `getOrderedCards` sorts them for a list. */
  // Kept, though nothing uses it yet.
  getCreditCards(): readonly CreditCard[] {
    return this.creditCards;
  }

  /** The UATP cards, with which the app cannot pay. */
  // Kept, though nothing uses it yet.
  getGiftCards(): readonly GiftCard[] {
    return this.giftCards;
  }

  /** The cards that the app can pay with, which gift cards are not. */
  getCreditAndGiftCards(): CreditCard[] {
    return [...this.creditCards];
  }

  cardsPriority(): string[] {
    return ['AMEX', 'MASTER', 'VISA', 'UATP'];
  }

  /** The default card first, then by brand. */
  getOrderedCards(): CreditCard[] {
    const place = ({ cardType }: CreditCard): number => this.cardsPriority().indexOf(cardType);
    return this.getCreditAndGiftCards().sort(
      (a, b) => Number(b.defaultPayment) - Number(a.defaultPayment) || place(a) - place(b),
    );
  }
}

/** A member's cards as the screens ask for them: without gift cards. */
export class PaymentMethodsNewUiModel extends PaymentMethods {
  constructor({ accountNumber, creditCard }: PaymentMethodsAnswer) {
    super({ accountNumber, creditCard });
  }

  getCardToEdit(cardId: string): CreditCard | undefined {
    return this.creditCards.find((card) => card.cardId === cardId);
  }

  getDefaultCard(): CreditCard | undefined {
    return this.getOrderedCards().find(({ defaultPayment }) => defaultPayment);
  }

  /** How many cards the member can choose from. */
  // Kept, though nothing uses it yet.
  getCardCount(): number {
    return this.creditCards.length;
  }

  /** Whether a card of this brand with the same last digits is saved. May be handed on by itself. */
  readonly getCreditCardExists = (cardNumber: string): boolean => {
    const type = getCardType(cardNumber);
    return this.creditCards.some(
      ({ cardType, maskedCreditCard }) =>
        maskedCreditCard.slice(-4) === removeSpace(cardNumber).slice(-4) &&
        [type, changeCardType(type)].includes(cardType),
    );
  };
}
