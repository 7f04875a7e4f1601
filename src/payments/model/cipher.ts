import { cbc } from '@noble/ciphers/aes.js';

/** The Base64 text of the key that this build shares with the payment services. */
export const paymentKey = (): string => process.env.EXPO_PUBLIC_PAYMENT_KEY ?? '';

/** The body of a payment request: AES-CBC over its JSON, in Base64. The services expect a starting vector of zeros. */
export function encryptData(payload: object, base64Key: string): string {
  if (!base64Key) throw new Error('There is no payment key');
  const key = Uint8Array.from(atob(base64Key), (character) => character.charCodeAt(0));
  const bytes = cbc(key, new Uint8Array(16)).encrypt(new TextEncoder().encode(JSON.stringify(payload)));
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
