const words = (text: string): ReadonlySet<string> => new Set(text.toLowerCase().split(/\s+/));

/** Never leaves the app in any event; neither does anything whose name ends in "token" or "secret". */
const SECRET_KEYS = words(
  `pin nip newNip confirmNip otp otpCode codeOTP
  session_id sessionId authorization sensorData X-acf-sensor-data cookie cookies cookieApp trackcookie trackid execution
  field_value request_id
  cvv cvc securityCode security_code cardSecurityCode ccNumber cardNumber contractNumber
  maskedCreditCard maskedCard cardNumberMasked cardHolderName holderName expiryDate expireDate expirationDate
  qrCodeData qrCodeImage barcodeImage appleWalletPass googleWalletPass documentInfo
  passportNumber visaNumber residenceNumber residenceDocumentNumber permanentResidentCardNumber documentNumber
  travelerNumber knownTravelerNumber globalEntryNumber ktn canadianTravelNumber ctn redress redressNumber`,
);

const PASSWORD_KEYS = words('password newPassword confirmPassword accountPassword');

/** Records whose plain `number` is that of a travel document, by their key or their own `type`. */
const DOCUMENTS = words(
  `passport passports visa visas residence residences residenceCard residenceCards
  permanentResidentCard permanentResidentCards residenceDocumentDetails`,
);

/** Personal data that a whole body or answer must not carry; an attribute that asks for one by name may. */
const PERSONAL_KEYS = words(
  `dob issueDate nombre
  eticket etickets eticketNumber ticketNumber ticketsNumber ticketNumberTrans ticket tickets issuedDocumentNumber
  accountNumber guardianAccount ffn ffNumber loyaltyNumber frequentFlyer frequentFlyerNumber`,
);

/** Fields come and go, and most of them say what they are: `maskedEmail`, `addressOne`, `usDestinationAddress`. */
const PERSONAL_NAME = /mail|correo|phone|mobile|telefono|address|street|zip|postal|birth|nacimiento/;

const isPersonal = (name: string): boolean => PERSONAL_KEYS.has(name) || PERSONAL_NAME.test(name);

const MASK = '*';
/** A card number, written in one or in groups as on the card. Other groups are something else: two dates joined by "-", an id. */
const LONG_NUMBER =
  /(?<!\d)(?:\d{14,19}|\d{4}([ -])(?:\d{4}\1\d{4}\1\d{4}|\d{6}\1\d{4,5}|\d{5}\1\d{6}))(?!\d)/g;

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
const maskCardNumbers = (text: string): string =>
  text.replace(LONG_NUMBER, (found) => (passesCardCheck(found.replace(/\D/g, '')) ? MASK : found));

/** An e-mail address under any name, also in the path of an address. "logo@2x.png" is none. */
const EMAIL = /(?<![\w.+*-])[\w.+*-]{1,64}(?:@|%40)(?!\dx\.)[\w-]+(?:\.[\w-]+)+/g;
const ONLY_EMAIL = new RegExp(`^${EMAIL.source}$`);

/** A caller that masks a value leaves nothing, stars, "xxxx", "XX-XXXX" for a date, or the value's length. */
const isMasked = (value: unknown): boolean =>
  value === null ||
  value === undefined ||
  typeof value === 'boolean' ||
  (typeof value === 'object'
    ? Object.keys(value).length === 0
    : /^(?:\**|x{3,}|XX-XXXX|\d{1,2})$/.test(String(value)));

const isSecret = (name: string): boolean => SECRET_KEYS.has(name) || /(?:token|secret)$/.test(name);

/** The pairs of a query without its secrets, and with its personal data masked. */
const redactQuery = (query: string): string =>
  query
    .split('&')
    .flatMap((pair) => {
      const key = pair.split('=', 1)[0] ?? '';
      const name = key.toLowerCase();
      if (isSecret(name) || PASSWORD_KEYS.has(name) || DOCUMENTS.has(name)) return [];
      return isPersonal(name) && pair.length > key.length + 1 ? `${key}=${MASK}` : pair;
    })
    .join('&');

/** An address may stand anywhere in any text, with or without its host: what counts is the query. */
const QUERY = /\?([^\s"\\<>?=]*=[^\s"\\<>?]*)/g;

const redactQueries = (text: string): string =>
  text.replace(QUERY, (_, query: string) => {
    const safe = redactQuery(query);
    return safe && `?${safe}`;
  });

/** A text without what monitoring must not learn. JSON loses the same as the record that it stands for. */
export function redactText(text: string): string {
  if (/^\s*["[{]/.test(text)) {
    try {
      return JSON.stringify(JSON.parse(text), redact);
    } catch {
      // The text only began like JSON.
    }
  }
  return maskCardNumbers(redactQueries(text)).replace(EMAIL, MASK);
}

const isDocument = (name: string, record: object): boolean =>
  DOCUMENTS.has(name) || ('type' in record && DOCUMENTS.has(String(record.type).toLowerCase()));

function redactRecord(name: string, record: object): unknown {
  if (Array.isArray(record)) return DOCUMENTS.has(name) ? record.map((item) => redact(name, item)) : record;
  return 'number' in record && isDocument(name, record) ? { ...record, number: undefined } : record;
}

/** A phone is a record with its number among other fields, which say nothing of the person. */
function redactPersonal(value: unknown): unknown {
  if (isMasked(value)) return value;
  if (Array.isArray(value)) return value.map(redactPersonal);
  return typeof value === 'object' && value !== null && 'number' in value ? { ...value, number: MASK } : MASK;
}

function redact(key: string, value: unknown): unknown {
  const name = key.toLowerCase();
  if (PASSWORD_KEYS.has(name)) return isMasked(value) ? value : String(value).length;
  if (isSecret(name)) return isMasked(value) ? value : undefined;
  if (isPersonal(name)) return redactPersonal(value);
  if (typeof value === 'object' && value !== null) return redactRecord(name, value);
  if (DOCUMENTS.has(name)) return isMasked(value) ? value : undefined;
  return typeof value === 'string' ? redactText(value) : value;
}

/** The JSON text of a body or an answer without what monitoring must not learn. Undefined for an absent value. */
export const toSafeText = (value: unknown): string | undefined => JSON.stringify(value, redact);

/** A copy for people to read, in which a star stands where a secret stood. */
export const withSecretsMasked = (record: object): unknown =>
  JSON.parse(
    JSON.stringify(record, (key, value: unknown) => {
      const safe = redact(key, value);
      return value !== undefined && (safe === undefined || PASSWORD_KEYS.has(key.toLowerCase()))
        ? MASK
        : safe;
    }),
  );

/** Made by the app itself; the ids in it are as long as card numbers, and a changed one leads nowhere. */
const REPLAY_LINKS = words('fullstory fullstoryUrl');

/** The last net under every event: attributes lose secrets by name, card numbers by value, and what is absent. */
export function redactAttributes<Value>(
  attributes: Record<string, Value>,
): Record<string, Value | string | number> {
  const safe: Record<string, Value | string | number> = {};
  for (const [key, value] of Object.entries(attributes)) {
    const name = key.toLowerCase();
    if (value === undefined) continue;
    if (PASSWORD_KEYS.has(name) && !isMasked(value)) safe[key] = String(value).length;
    else if (isSecret(name) && !isMasked(value)) continue;
    else if (typeof value !== 'string' || REPLAY_LINKS.has(name)) safe[key] = value;
    else if (isPersonal(name) && ONLY_EMAIL.test(value)) safe[key] = value;
    else safe[key] = redactText(value);
  }
  return safe;
}
