import type { FieldRule } from './fieldRule';
import { required, text } from './fieldRule';
import { matches, regExps } from './regExps';

const withoutBlanks = (cardNumber: string): string => cardNumber.replace(/\s/g, '');

interface CardChecks {
  /** The brand of a card number, "UNKNOWN" for none; payments knows the brands. */
  getCardType: (cardNumber: string) => string;
  isDuplicate?: (cardNumber: string) => boolean;
}

/** The number of a payment card, typed with or without blanks. */
export const cardNumberValidation = ({ getCardType, isDuplicate }: CardChecks): FieldRule =>
  required(
    'CKI_CHECK_IN_EMPTY',
    text((typed) => matches(regExps.CARD_NUMBER_MIN, withoutBlanks(typed)), 'ZQR_WALLET_15_OR_16_DIGITS'),
    text((typed) => matches(regExps.CARD_NUMBER, withoutBlanks(typed)), 'ZQR_WALLET_CARD_TYPE'),
    text((typed) => getCardType(typed) !== 'UNKNOWN', 'ZQR_WALLET_CARD_TYPE'),
    text((typed) => !isDuplicate?.(typed), 'ZQR_WALLET_ALREADY_EXISTS'),
  );
