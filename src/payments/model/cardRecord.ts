/** The card of a purchase in progress. It lives in memory only: never on the device, in a log or an event. */
export interface CardRecord {
  billingAddress?: BillingAddress;
  cardCode: string;
  cardHolderName: string;
  cardNumber: string;
  cardSecurityCode: string;
  email: string;
  /** Month and year, joined by "-". */
  expireDate: string;
  maskedCreditCard: string;
  maskedEmail: string;
  phone: string;
}

interface BillingAddress {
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
  cardNumber: fields.cardNumber,
  cardSecurityCode: fields.cardSecurityCode,
  email: fields.email,
  expireDate: fields.expireDate,
  maskedCreditCard: fields.maskedCreditCard,
  maskedEmail: fields.billingAddress?.maskedEmail || '',
  phone: fields.phone,
});
