import type { BillingAddress, CardRecord } from './cardRecord';
import { toCardRecord } from './cardRecord';
import { isTypedNumber, removeSpace } from './cardTypes';
import type { CardPhone, CreditCard } from './savedCards';

// A card comes in several shapes, which use the same names for different things. Each has its converter here; none is
// ever spread into another.

/** How a card enters and leaves the card form. */
export interface CardFormRecord {
  /** Empty for a card that is not saved. */
  cardId: string;
  /** The typed digits, or the token of a saved card whose number was left alone. */
  cardNumber: string;
  /** Empty when a number was typed. */
  cardNumberMasked: string;
  cardCode: string;
  cardType: string;
  cardHolderName: string;
  /** "MM-YYYY" */
  expiryDate: string;
  cardSecurityCode: string;
  email: string;
  emailMasked: string;
  addressStreet: string;
  addressApartment: string;
  addressCity: string;
  addressCountry: string;
  addressStateIntl: string;
  addressZip: string;
  phoneCountryCode: string;
  phoneNumber: string;
  isDefaultPayment: boolean;
  saveInProfile: boolean;
  forceBillingInformation?: boolean;
}

/** A typed card as the add-card modal hands it over. Its e-mail is the address's `maskedEmail`. */
interface AddedCard {
  billingAddress: BillingAddress;
  cardCode: string;
  cardHolderName: string;
  cardNumber: string;
  cardSecurityCode: string;
  /** "MM-YYYY" */
  expiryDate: string;
  makeDefaultPayment?: boolean;
  phone: CardPhone;
}

export const fromSavedCard = (card: CreditCard): CardRecord =>
  toCardRecord({
    billingAddress: {
      addressApartment: card.billingAddress.addressTwo,
      addressOne: card.billingAddress.addressOne,
      city: card.billingAddress.city,
      country: card.billingAddress.country,
      maskedEmail: card.email,
      state: card.billingAddress.state,
      zipCode: card.billingAddress.zipCode,
    },
    cardCode: card.cardCode,
    cardHolderName: card.cardHolderName,
    cardId: card.cardId,
    cardNumber: card.maskedCreditCard,
    cardSecurityCode: '',
    email: card.email,
    expireDate: card.expiryDate,
    maskedCreditCard: card.ccNumber,
    phone: card.phone,
  });

export const fromAddedCard = (card: AddedCard): CardRecord =>
  toCardRecord({
    billingAddress: card.billingAddress,
    cardCode: card.cardCode,
    cardHolderName: card.cardHolderName,
    cardNumber: removeSpace(card.cardNumber),
    cardSecurityCode: card.cardSecurityCode,
    email: card.billingAddress.maskedEmail ?? '',
    expireDate: card.expiryDate,
    maskedCreditCard: '',
    phone: card.phone,
  });

export function fromCardForm(form: CardFormRecord): CardRecord {
  const card = fromAddedCard({
    billingAddress: {
      addressApartment: form.addressApartment,
      addressOne: form.addressStreet,
      city: form.addressCity,
      country: form.addressCountry,
      maskedEmail: form.email,
      state: form.addressStateIntl,
      zipCode: form.addressZip,
    },
    cardCode: form.cardCode,
    cardHolderName: form.cardHolderName,
    cardNumber: form.cardNumber,
    cardSecurityCode: form.cardSecurityCode,
    expiryDate: form.expiryDate,
    phone: { country: form.phoneCountryCode, number: form.phoneNumber },
  });
  if (isTypedNumber(form.cardNumber)) return card;
  return {
    ...card,
    cardId: form.cardId,
    cardNumber: form.cardNumberMasked,
    cardSecurityCode: '',
    maskedCreditCard: form.cardNumber,
  };
}

/** A new card for whoever has typed this one: they are reached as before. */
export const sameOwner = ({
  billingAddress = {},
  cardHolderName,
  cardNumber,
  email,
  phone,
}: CardRecord): CardFormRecord => ({
  addressApartment: billingAddress.addressApartment ?? '',
  addressCity: billingAddress.city ?? '',
  addressCountry: billingAddress.country ?? '',
  addressStateIntl: billingAddress.state ?? '',
  addressStreet: billingAddress.addressOne ?? '',
  addressZip: billingAddress.zipCode ?? '',
  cardCode: '',
  // Another card may have another name; one that has lost its number is typed again.
  cardHolderName: cardNumber ? '' : cardHolderName,
  cardId: '',
  cardNumber: '',
  cardNumberMasked: '',
  cardSecurityCode: '',
  cardType: '',
  email,
  emailMasked: '',
  expiryDate: '',
  isDefaultPayment: false,
  phoneCountryCode: phone.country ?? '',
  phoneNumber: phone.number ?? '',
  saveInProfile: false,
});

/** Whether it is a saved card, which is charged by its token; any other was typed for this payment. */
export const isSavedCard = (card: CardRecord): boolean => !isTypedNumber(card.cardNumber);

/** Whether the security code is missing: a saved card has none, and a typed one loses its own with the first charge. */
export const needsCode = (card: CardRecord): boolean => !card.cardSecurityCode;

/** What the payment services know a card by. */
export const numberToCharge = (card: CardRecord): string => card.maskedCreditCard || card.cardNumber;

export const lastFourOf = (card?: Pick<CardRecord, 'cardNumber'>): string => card?.cardNumber.slice(-4) ?? '';

/** "12-2030" as "122030"; null for what has not these two parts. */
export function formateDateToMMYYYY(expiry?: string | null): string | null {
  const parts = expiry?.split('-') ?? [];
  return parts.length === 2 ? parts.join('') : null;
}

export const formatDateToBillCybersource = (expiry: string): string => formateDateToMMYYYY(expiry) ?? '';

/** "12-2030" as "2030-12", which the booking's payment wants. */
export const formatDateToYearMonth = (expiry: string): string => expiry.split('-').reverse().join('-');
