/** Never leaves the app in any event. */
const SECRET_KEYS = new Set(
  [
    'pin nip newNip confirmNip otp otpCode codeOTP token accessToken access_token refreshToken refresh_token',
    'id_token session_id sessionId sessionToken authorization sensorData X-acf-sensor-data cookie trackcookie trackid',
    'cvv cvc securityCode security_code cardSecurityCode ccNumber cardNumber contractNumber qrCodeData',
    'passportNumber visaNumber residenceNumber permanentResidentCardNumber documentNumber',
  ]
    .join(' ')
    .split(' ')
    .map((key) => key.toLowerCase()),
);

const PASSWORD_KEYS = new Set(['password', 'newpassword', 'confirmpassword', 'accountpassword']);

/** Records whose plain `number` is that of a travel document. */
const DOCUMENT_KEYS = new Set(['passport', 'visa', 'permanentresidentcard', 'residencecard', 'residence']);

/** Personal data that a whole body or answer must not carry; an attribute that asks for one by name may. */
const PERSONAL_KEYS = new Set(
  [
    'dateOfBirth birthDate birthday dob eticket ticketNumber ticket tickets accountNumber ffNumber loyaltyNumber',
    'frequentFlyerNumber email emails mail phone phones phoneNumber phoneNumbers mobile telephone',
  ]
    .join(' ')
    .split(' ')
    .map((key) => key.toLowerCase()),
);

const MASK = '*';
const LONG_NUMBER = /(?<!\d)\d(?:[ -]?\d){13,18}(?!\d)/g;

function passesCardCheck(digits: string): boolean {
  let sum = 0;
  for (let index = 0; index < digits.length; index += 1) {
    const digit = Number(digits[digits.length - 1 - index]);
    const doubled = index % 2 === 1 ? digit * 2 : digit;
    sum += doubled > 9 ? doubled - 9 : doubled;
  }
  return sum % 10 === 0;
}

/** Blanks card numbers inside a text. Tickets have 13 digits and stay. */
export const maskCardNumbers = (text: string): string =>
  text.replace(LONG_NUMBER, (found) => (passesCardCheck(found.replace(/\D/g, '')) ? MASK : found));

/** A caller that masks a value leaves a number, nothing, "*" or a length of one or two digits. */
const isMasked = (value: unknown): boolean =>
  value === null ||
  typeof value === 'number' ||
  typeof value === 'boolean' ||
  /^(?:\**|\d{1,2})$/.test(String(value));

function redact(key: string, value: unknown): unknown {
  const name = key.toLowerCase();
  if (PASSWORD_KEYS.has(name)) return isMasked(value) ? value : String(value).length;
  if (SECRET_KEYS.has(name)) return isMasked(value) ? value : undefined;
  if (PERSONAL_KEYS.has(name)) return isMasked(value) ? value : MASK;
  if (DOCUMENT_KEYS.has(name)) {
    if (typeof value === 'string') return isMasked(value) ? value : undefined;
    if (value && typeof value === 'object' && 'number' in value) return { ...value, number: undefined };
  }
  return typeof value === 'string' ? maskCardNumbers(value) : value;
}

/** The JSON text of a body or an answer without what monitoring must not learn. Undefined for an absent value. */
export const toSafeText = (value: unknown): string | undefined => JSON.stringify(value, redact);

/** An address without the secrets in its query. */
export function redactUrl(url: string): string {
  const [base, query] = url.split('?', 2);
  if (query === undefined) return maskCardNumbers(url);
  const safe = query.split('&').filter((pair) => {
    const name = decodeURIComponent(pair.split('=')[0] ?? '').toLowerCase();
    return !SECRET_KEYS.has(name) && !PASSWORD_KEYS.has(name);
  });
  return `${base}${safe.length > 0 ? '?' : ''}${maskCardNumbers(safe.join('&'))}`;
}

/** The last net under every event: flat attributes lose secrets by name and card numbers by value. */
export function redactAttributes<Value>(
  attributes: Record<string, Value>,
): Record<string, Value | string | number> {
  const safe: Record<string, Value | string | number> = {};
  for (const [key, value] of Object.entries(attributes)) {
    const name = key.toLowerCase();
    if (PASSWORD_KEYS.has(name) && !isMasked(value)) safe[key] = String(value).length;
    else if (SECRET_KEYS.has(name) && !isMasked(value)) continue;
    else if (typeof value !== 'string') safe[key] = value;
    else safe[key] = /url$/i.test(key) ? redactUrl(value) : maskCardNumbers(value);
  }
  return safe;
}
