/*
 * Pins down how cards and prices are encrypted, recognised, sorted, converted and labelled. Most
 * cases are tables whose rows sit on either side of a rule. The saved card and the form record
 * below are shared by the rows that follow a card from its converter through the payment lines to
 * its label.
 */
import { decipher } from '@backend/payments/cipher';
import { getCardCode, getCardType } from './cardTypes';
import { encryptData } from './cipher';
import type { CardFormRecord } from './converters';
import { formateDateToMMYYYY, fromCardForm, fromSavedCard, isSavedCard } from './converters';
import { createPaymentDetails, getCardPayment } from './paymentLines';
import { priceLabels, totalLabels } from './prices';
import { CreditCard, PaymentMethods, PaymentMethodsNewUiModel } from './savedCards';

// These are the three key lengths that AES allows.
test.each([16, 24, 32])('a body under a key of %i bytes is read by another implementation', (length) => {
  // Each key byte is 200, above the ASCII range, so a key decoded as text rather than bytes would
  // fail.
  const key = Buffer.alloc(length, 200).toString('base64');
  // "✈" lies beyond what `btoa` accepts, so this passes only if the text becomes UTF-8 bytes
  // first.
  const body = { holder: 'JOSÉ PEÑA ✈', amount: 1000.5 };
  expect(decipher(encryptData(body, key), key)).toEqual(body);
});

test('without a key there is no body', () => expect(() => encryptData({}, '')).toThrow());

// 2221 opens the Mastercard range and 2721 lies just past its end at 2720. The masked number
// starts with 4 but holds letters, so it has no brand.
test.each([
  ['4000 0000 0008 4444', 'VISA', 'VI'],
  ['5200000000052222', 'MASTERCARD', 'MC'],
  ['2221000000000009', 'MASTERCARD', 'MC'],
  ['2721000000000004', 'UNKNOWN', 'NA'],
  ['3400 000000 13333', 'AMEX', 'AX'],
  ['4XXXXXXXXXXX4444', 'UNKNOWN', 'NA'],
  ['', 'UNKNOWN', 'NA'],
])('the brand of "%s"', (number, type, code) =>
  expect([getCardType(number), getCardCode(number)]).toEqual([type, code]),
);

test('saved cards stand default first, then by brand, and a number is known by brand and last digits', () => {
  const creditCard = [
    { cardId: 'a', cardType: 'VISA', defaultPayment: true },
    { cardId: 'b', cardType: 'VISA', maskedCreditCard: 'XXXX2222' },
    { cardId: 'c', cardType: 'MASTER', maskedCreditCard: 'XXXX4444' },
    { cardId: 'd', cardType: 'AMEX', defaultPayment: true },
    { cardId: 'e' },
  ];
  // Both defaults lead, AMEX before VISA, which gives "da"; then come the card without a type,
  // MASTER and VISA: "ecb".
  const model = new PaymentMethodsNewUiModel({ creditCard, giftCard: [{ cardId: 'g' }] });
  expect(
    model
      .getOrderedCards()
      .map(({ cardId }) => cardId)
      .join(''),
  ).toBe('daecb');
  // The gift card is not in the count of 5.
  expect([model.getDefaultCard()?.cardId, model.getCardCount()]).toEqual(['d', 5]);
  // "5100…4444" matches card c in brand and last digits. The other ends in 2222 like card b, but
  // that one is a VISA. The method is passed unbound, so it must work without its `this`.
  expect(['5100 0000 0000 4444', '5200000000052222'].map(model.getCreditCardExists)).toEqual([true, false]);
  expect(
    new PaymentMethods({ creditCard: null, giftCard: [{ maskedCard: 'X5' }] }).getGiftCards(),
  ).toMatchObject([{ cardType: 'UATP', maskedCreditCard: 'X5' }]);
});

// An empty or unreadable expiry does not count as expired. Months in `Date` start at zero, so 11
// is December.
test.each([
  ['12-2026', true],
  ['01-2027', false],
  ['', false],
  ['soon', false],
])('on 20 December 2026 a card of "%s" has expired: %s', (expiryDate, isExpired) =>
  expect(new CreditCard({ expiryDate }).isExpired(new Date(2026, 11, 20).getTime())).toBe(isExpired),
);

/**
 * Token and masked number end in different digits, so a mix-up of the two shows in the result.
 */
const saved = new CreditCard({
  cardCode: 'VI',
  ccNumber: 'tok-0000000001',
  maskedCreditCard: 'XXXX0444',
  expiryDate: '12-2030',
});
const form = {
  cardCode: 'MC',
  cardSecurityCode: '012',
  expiryDate: '12-2030',
  email: 'a@b.mx',
} as CardFormRecord;

// The typed card keeps its own code 012 and needs none here. The form's token is not all digits,
// so that card loses 012 and is charged with 123.
test.each([
  ['a saved card', fromSavedCard(saved), '123', 'tok-0000000001', 'Visa •••• 0444'],
  [
    'a typed one',
    fromCardForm({ ...form, cardNumber: '5200000000052222' }),
    '',
    '5200000000052222',
    'Master Card •••• 2222',
  ],
  [
    'a saved one from the form',
    fromCardForm({ ...form, cardNumber: 'tok-0000000002', cardNumberMasked: 'XXXX1111' }),
    '123',
    'tok-0000000002',
    'Master Card •••• 1111',
  ],
])(
  '%s is charged by the right number and shown by the right digits',
  (_name, card, code, cardNumber, label) => {
    // The 500 becomes the card's line; the 1500 points become a second line worth 150.
    const lines = createPaymentDetails(
      { total: 500, totalPoints: 1500, totalCashPoints: 150, paymentDetails: [card] },
      code,
    );
    expect(lines).toMatchObject([
      {
        amount: 500,
        cardNumber,
        cardSecurityCode: code || '012',
        expireDate: '122030',
        isSavedCard: isSavedCard(card),
      },
      { amount: 150, cardCode: 'REWARDS', points: 1500 },
    ]);
    // `String` as the translator returns each copy id unchanged.
    expect(getCardPayment([card], { creditCard: [{}] }, [saved], true, true, String)).toBe(label);
  },
);

// "122030" has one part and "1-2-3" has three; only exactly two are joined.
test('an expiry without its two parts is not sent', () =>
  expect(['', '122030', '1-2-3'].map(formateDateToMMYYYY)).toEqual([null, null, null]));

test.each([
  [1500, 0, 'MXN', ['$1,500 MXN']],
  [45, 0, 'USD', ['$45.00 USD']],
  [45.5, 0, 'USD', ['$45.50 USD']],
  [100, 2500, 'MXN', ['$100 MXN', '+ 2,500 pts']],
  [0, 0, 'MXN', []],
])('%d and %d points in %s', (total, totalPoints, currencyCode, labels) => {
  expect(priceLabels({ currencyCode, total, totalPoints })).toEqual(labels);
  // With nothing to pay the price has no labels, but a total still shows a zero amount.
  expect(totalLabels({ currencyCode, total, totalPoints })).toEqual(labels.length > 0 ? labels : ['$0 MXN']);
});
