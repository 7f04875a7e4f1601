/*
 * Turns the AES-CBC text of a payment request into a record, and wraps a handler so that it
 * receives that record instead of the text. `enciphered` builds the endpoint: a body that yields
 * no record is refused with 400 before the handler runs. The log deciphers the body a second time
 * and gets a masked copy.
 */
import { createDecipheriv } from 'node:crypto';
import { isRecord } from '@/core/validation/recordSchema';
import type { Call, Endpoint } from '../service';
import { refuse } from '../service';
import { setting } from '../settings';

export const BAD_REQUEST = 'ERR.PC.PAYMENT.SERVICE.BAD_REQUEST';

/** The record in an enciphered body; nothing for any other text. */
export function decipher(body: unknown, base64Key = setting('PAYMENT_KEY')): object | undefined {
  try {
    const key = Buffer.from(base64Key, 'base64');
    // The key's length picks the cipher: 32 decoded bytes give aes-256-cbc. A length without such
    // a cipher throws into the catch below.
    const aes = createDecipheriv(`aes-${key.length * 8}-cbc`, key, Buffer.alloc(16));
    const record = JSON.parse(Buffer.concat([aes.update(String(body), 'base64'), aes.final()]).toString());
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined;
  }
}

const OF_THE_CARD =
  /^(cardNumber|ccNumber|number|maskedCreditCard|cardSecurityCode|cvc|(cardH|h)olderName|expir\w+Date)$/;

const masked = (body: unknown): unknown =>
  JSON.parse(
    JSON.stringify(decipher(body) ?? '*', (key, value) => (OF_THE_CARD.test(key) && value ? '*' : value)),
  );

/** A payment service that takes an enciphered body. The log keeps it deciphered, without the card. */
export const enciphered = <Body>(
  service: string,
  path: string,
  handle: (body: Partial<Body>, call: Call) => Response,
): Endpoint => ({
  service,
  family: 'PAYMENTS',
  method: 'POST',
  path,
  logged: masked,
  handle: (call) => {
    const body = decipher(call.body);
    return body ? handle(body, call) : refuse(400, BAD_REQUEST);
  },
});
