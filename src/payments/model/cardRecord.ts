import type { CardPhone } from './savedCards';

/** The card of a purchase in progress. It lives in memory only: never on the device, in a log or an event. */
export interface CardRecord {
  billingAddress?: BillingAddress;
  cardCode: string;
  cardHolderName: string;
  /** Of a saved card. */
  cardId?: string;
  /** The digits of a typed card; the masked number of a saved one. Labels show its end. */
  cardNumber: string;
  /** Typed with a new card; empty for a saved one, whose code is asked for at each payment. */
  cardSecurityCode: string;
  email: string;
  /** "MM-YYYY" */
  expireDate: string;
  /** Whatever its name says: the token (`ccNumber`) of a saved card, and empty for a typed one. */
  maskedCreditCard: string;
  maskedEmail: string;
  phone: CardPhone;
}

export interface BillingAddress {
  addressOne?: string;
  addressApartment?: string;
  city?: string;
  state?: string;
  zipCode?: string;
  country?: string;
  maskedEmail?: string;
}

export type CardFields = Omit<CardRecord, 'maskedEmail'>;

/** Takes the fields of a card out of whatever a form or a service hands over with them. */
export const toCardRecord = (fields: CardFields): CardRecord => ({
  billingAddress: fields.billingAddress,
  cardCode: fields.cardCode,
  cardHolderName: fields.cardHolderName,
  cardId: fields.cardId,
  cardNumber: fields.cardNumber,
  cardSecurityCode: fields.cardSecurityCode,
  email: fields.email,
  expireDate: fields.expireDate,
  maskedCreditCard: fields.maskedCreditCard,
  maskedEmail: fields.billingAddress?.maskedEmail || '',
  phone: fields.phone,
});
