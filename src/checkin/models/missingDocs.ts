import type { CopyId } from '@/core/copy/dictionary';

/** What a passenger can owe, by the codes of the service. A visa's and a residence card's end in their country: "VISA_US". */
export const MISSING_DOCS = {
  BIRTH_DATE: 'BIRTH_DATE',
  CANADIAN_TRAVELLER_NUMBER: 'CANADIAN_TRAVELLER_NUMBER',
  COUNTRY_OF_RESIDENCE: 'COUNTRY_OF_RESIDENCE',
  DESTINATION_ADDRESS: 'DESTINATION_ADDRESS',
  EMAIL: 'EMAIL',
  EMERGENCY_CONTACT: 'EMERGENCY_CONTACT',
  FFN: 'FFN',
  GENDER: 'GENDER',
  KNOWN_TRAVELLER_NUMBER: 'KNOWN_TRAVELLER_NUMBER',
  PASSENGER_TRACING_CONTACT_EMAIL: 'PASSENGER_TRACING_CONTACT_EMAIL',
  PASSENGER_TRACING_CONTACT_PHONE: 'PASSENGER_TRACING_CONTACT_PHONE',
  PASSPORT: 'PASSPORT',
  PERMANENT_RESIDENT_CARD: 'PERMANENT_RESIDENT_CARD',
  PHONE: 'PHONE',
  REDRESS_NUMBER: 'REDRESS_NUMBER',
  RETURN_DATE: 'RETURN_DATE',
  VISA: 'VISA',
  STAY_IN_HAVANA: 'TAOK',
  NATIONALITY: 'NATIONALITY_DOM',
  IMMIGRATION: 'e-Ticket',
} as const;

/** Stands for the country of a document whose code names none. */
export const EMPTY_COUNTRY = 'EMPTY_COUNTRY';

const DOMESTIC: readonly string[] = [
  MISSING_DOCS.COUNTRY_OF_RESIDENCE,
  MISSING_DOCS.PASSPORT,
  MISSING_DOCS.EMAIL,
  MISSING_DOCS.PHONE,
  MISSING_DOCS.GENDER,
  MISSING_DOCS.BIRTH_DATE,
  MISSING_DOCS.NATIONALITY,
  MISSING_DOCS.EMERGENCY_CONTACT,
];

/** Abroad the nationality comes with the passport; no form sends it alone. */
const INTERNATIONAL: readonly string[] = Object.values(MISSING_DOCS).filter(
  (code) => code !== MISSING_DOCS.NATIONALITY,
);

export const isVisaException = (code: string): boolean =>
  code.includes(MISSING_DOCS.VISA) && code.includes('EXCEPTION');

/** The service's codes without their endings, each once; what no form of such a leg can supply is left out. */
export function recognisedCodes(codes: readonly string[], isInternational: boolean): string[] {
  const known = isInternational ? INTERNATIONAL : DOMESTIC;
  const recognised = codes.flatMap((code) =>
    isVisaException(code) ? code : (known.find((start) => code.startsWith(start)) ?? []),
  );
  return [...new Set(recognised)];
}

type MissingName = keyof typeof MISSING_DOCS;

/** The text that says what a recognised code lacks. */
export function missingCopyId(code: string): CopyId {
  const name = (Object.keys(MISSING_DOCS) as MissingName[]).find((each) => MISSING_DOCS[each] === code);
  if (name === 'PASSENGER_TRACING_CONTACT_EMAIL') return 'TH_PASSENGER_MISSING_EMAIL';
  if (name === 'PASSENGER_TRACING_CONTACT_PHONE') return 'TH_PASSENGER_MISSING_PHONE';
  // Only the exceptions of a visa have no name.
  return `TH_PASSENGER_MISSING_${name ?? 'VISA'}`;
}
