/*
 * Pins down how card values become the body that is sent, which bodies pass the check, and what
 * monitoring sees of them. The cases share one complete card and state only their changes, so a
 * row shows the effect of those fields.
 */
import { vendorLog } from '@/platform/vendorLog';
import type { CardValues } from './savedCardBody';
import { maskPaymentCard, paymentMethodSchema, toApiModel, uatpToApiModel } from './savedCardBody';
import { zqWalletFailedRequest } from './walletEvents';

/**
 * Passes the check as it stands, so a `false` in a row below comes from that row's changes.
 */
const card: CardValues = {
  ccNumber: '5200 0000 0005 2222',
  cardHolderName: 'ANA GARCIA',
  email: 'ana@example.com',
  expiryDate: '07-2031',
  phone: '5512345678',
  phoneCode: '52',
  billingAddress: { addressOne: 'Roble 1', city: 'Leon', country: 'MEX', state: 'GUA', zipCode: '37000' },
};

/**
 * The flag goes in twice: `toApiModel` joins both with `||`, so false gives false and a missing
 * one stays undefined.
 */
const bodyOf = (changes: CardValues) => toApiModel('1', { ...card, ...changes }, changes.makeDefaultPayment);

test.each<[CardValues, object]>([
  [{}, { cardCode: 'MC', cardType: 'MASTER', ccNumber: '5200000000052222', defaultPayment: undefined }],
  [{}, { phone: { country: '52', number: '5512345678' } }],
  [
    { cardType: 'MASTERCARD', makeDefaultPayment: false },
    { cardType: 'MASTER', defaultPayment: false },
  ],
  [{ ccNumber: '9999999999999999' }, { cardCode: 'NA' }],
  [{ addressStreet: 'Pino 2', addressCity: '' }, { billingAddress: { addressOne: 'Pino 2', city: 'Leon' } }],
])('%j is sent with %j', (changes, sent) => {
  expect(bodyOf(changes).creditCard).toMatchObject(sent);
});

// A `cardId` excuses a malformed e-mail and a number longer than 19, but not one shorter than 13:
// 20 digits pass with it, 12 don't.
test.each<[CardValues, boolean]>([
  [{}, true],
  [{ email: 'ana' }, false],
  [{ email: 'ana', cardId: 'c1' }, true],
  [{ ccNumber: '4'.repeat(12), cardId: 'c1' }, false],
  [{ ccNumber: '4'.repeat(20) }, false],
  [{ ccNumber: '4'.repeat(20), cardId: 'c1' }, true],
  [{ phoneCode: '' }, false],
  [{ billingAddress: {} }, false],
])('%j may be sent: %s', (changes, isValid) => {
  expect(paymentMethodSchema.isValidSync(bodyOf(changes))).toBe(isValid);
});

test('a UATP card sends its number as its code', () => {
  const body = uatpToApiModel('1', { ...card, ccNumber: '1354 10000 000005' });
  expect(body.giftCard?.cardCode).toBe('135410000000005');
  expect(paymentMethodSchema.isValidSync(body)).toBe(true);
});

test('masking for monitoring leaves the body that is sent as it is', () => {
  const body = bodyOf({});
  expect(maskPaymentCard(body).creditCard).toMatchObject({ ccNumber: '16', expiryDate: 'XX-XXXX' });
  // The yardstick is built afresh, as a body changed by masking couldn't vouch for itself.
  expect(body).toEqual(bodyOf({}));
});

test.each([
  ['a card', bodyOf({}), { creditCard: { cardCode: 'xxx', ccNumber: 'xxxxxxxxxxxxxxxx' } }],
  ['a UATP card', uatpToApiModel('1', card), { giftCard: { cardCode: 'xxx' } }],
])(
  'monitoring learns that the number of %s was there when its save fails, and not which it was',
  (_name, bodyRQ, masked) => {
    zqWalletFailedRequest({ accountNumber: '1', bodyRQ, errorPaymentMethods: undefined, method: 'POST' });
    // Takes the third argument of the first recorded call; if nothing was recorded the defaults
    // leave it undefined, and the next line throws.
    const [[, , attributes] = []] = vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args);
    expect(JSON.parse((attributes as { bodyRQ: string }).bodyRQ)).toMatchObject(masked);
  },
);
