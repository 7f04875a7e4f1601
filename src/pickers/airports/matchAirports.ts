import type { AirportRecord } from '@/core/cms/airports/record';
import { removeAccentsAndCapitalize as plain } from '@/core/text/removeAccentsAndCapitalize';

const FIELDS = ['code', 'city', 'country'] as const;

/** The airports that hold the text, blind to case and accents: by code first, then by city, then by country. */
export function matchAirports<Airport extends Pick<AirportRecord, (typeof FIELDS)[number]>>(
  airports: readonly Airport[],
  text: string,
): Airport[] {
  const wanted = plain(text).trim();
  return [
    ...new Set(FIELDS.flatMap((field) => airports.filter((each) => plain(each[field]).includes(wanted)))),
  ];
}

export const isMexicanAirport = (country: string): boolean =>
  ['mexico', 'méxico'].includes(country.toLowerCase());
