import { matches, regExps } from '@/core/validation/regExps';
import { changeCardType, getCardCode, getCardType, removeSpace } from '../model/cardTypes';

type BillingAddress = Record<'addressOne' | 'addressTwo' | 'city' | 'country' | 'state' | 'zipCode', string>;

/** A card to be saved: the flat fields of the card form, the records of a saved card, or both. */
export interface CardValues {
  cardId?: string;
  ccNumber?: string;
  cardType?: string;
  cardCode?: string;
  cardHolderName?: string;
  email?: string;
  expiryDate?: string;
  makeDefaultPayment?: boolean;
  addressStreet?: string;
  addressApartment?: string;
  addressCity?: string;
  addressCountry?: string;
  addressStateIntl?: string;
  addressZip?: string;
  billingAddress?: Partial<BillingAddress>;
  phone?: string | { country?: string; number?: string };
  /** Counts when `phone` is a text. */
  phoneCode?: string;
  maskedCreditCard?: string;
  maskedEmail?: string;
}

interface AnyCard {
  cardCode: string;
  cardId?: string;
  defaultPayment?: boolean;
  email: string | null;
  expiryDate: string;
}

export interface SavedCardBody {
  accountNumber: string;
  creditCard?: AnyCard & {
    billingAddress: BillingAddress;
    cardHolderName: string;
    cardType: string;
    ccNumber: string | null;
    phone: { country?: string; number?: string };
  };
  /** A UATP card; the number of a new one travels as its `cardCode`. */
  giftCard?: AnyCard & { maskedCard?: string; maskedEmail?: string };
}

export const getCardTypeValueForRequest = (number?: string): string =>
  number ? changeCardType(getCardType(number)) : '';

/** The body that adds or changes a card. */
export function toApiModel(
  accountNumber: string,
  values: CardValues,
  makeDefault?: boolean,
  asGiftCard = false,
): SavedCardBody {
  const { billingAddress: held = {}, ccNumber = '', phone } = values;
  const card: AnyCard = {
    cardCode: values.cardCode || getCardCode(ccNumber),
    ...(values.cardId ? { cardId: values.cardId } : {}),
    defaultPayment: values.makeDefaultPayment || makeDefault,
    email: values.email || null,
    expiryDate: values.expiryDate ?? '',
  };
  if (asGiftCard) {
    const masks = { maskedCard: values.maskedCreditCard ?? '', maskedEmail: values.maskedEmail ?? '' };
    return { accountNumber, giftCard: { ...card, ...masks } };
  }
  return {
    accountNumber,
    creditCard: {
      ...card,
      billingAddress: {
        addressOne: values.addressStreet || held.addressOne || '',
        addressTwo: values.addressApartment || held.addressTwo || '',
        city: values.addressCity || held.city || '',
        country: values.addressCountry || held.country || '',
        state: values.addressStateIntl || held.state || '',
        zipCode: values.addressZip || held.zipCode || '',
      },
      cardHolderName: values.cardHolderName ?? '',
      cardType: changeCardType(values.cardType) || getCardTypeValueForRequest(ccNumber),
      ccNumber: removeSpace(ccNumber) || null,
      phone:
        typeof phone === 'string'
          ? { country: values.phoneCode ?? '', number: phone }
          : { country: phone?.country, number: phone?.number },
    },
  };
}

/** The body that adds a UATP card. */
// Kept, though nothing uses it yet.
export const uatpToApiModel = (accountNumber: string, values: CardValues): SavedCardBody => ({
  accountNumber,
  giftCard: {
    cardCode: removeSpace(values.ccNumber ?? ''),
    defaultPayment: values.makeDefaultPayment,
    email: values.email ?? null,
    expiryDate: values.expiryDate ?? '',
  },
});

const SHORTEST_NUMBER = 13;
const LONGEST_NUMBER = 19;

const isWhole = ({ cardCode, cardId, email, expiryDate }: AnyCard): boolean =>
  Boolean(cardCode && expiryDate && email && (cardId || matches(regExps.EMAIL, email)));

function isWholeCreditCard(card: NonNullable<SavedCardBody['creditCard']>): boolean {
  const { addressOne, city, country, state, zipCode } = card.billingAddress;
  const { cardHolderName, cardType, phone } = card;
  const length = card.ccNumber?.length ?? 0;
  return (
    isWhole(card) &&
    [addressOne, city, country, state, zipCode, cardHolderName, cardType].every(Boolean) &&
    Boolean(phone.country && phone.number) &&
    card.cardCode.length === 2 &&
    length >= SHORTEST_NUMBER &&
    // A saved card is sent with its token, which may be longer.
    (length <= LONGEST_NUMBER || Boolean(card.cardId))
  );
}

/** What a body must hold to be sent. */
export const paymentMethodSchema = {
  isValidSync: ({ accountNumber, creditCard, giftCard }: SavedCardBody): boolean =>
    Boolean(accountNumber && (creditCard || giftCard)) &&
    (!creditCard || isWholeCreditCard(creditCard)) &&
    (!giftCard || isWhole(giftCard)),
};

/** A copy of the body for monitoring: the number's length for the number, and no expiry. */
export const maskPaymentCard = ({ creditCard, ...body }: SavedCardBody): SavedCardBody => ({
  ...body,
  creditCard: creditCard && {
    ...creditCard,
    ccNumber: creditCard.ccNumber && String(creditCard.ccNumber.length),
    expiryDate: creditCard.expiryDate && 'XX-XXXX',
  },
});
