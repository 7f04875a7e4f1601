import type { AirportRecord } from '@/core/cms/airports/record';

const WEIGHTS = [
  ['code', 1000],
  ['city', 100],
  ['airportName', 10],
  ['country', 1],
] as const;

/** Texts as they are compared. They are kept, because every key that is typed compares the same few hundred again. */
const normalized = new Map<string, string>();

export function normalizeString(text = ''): string {
  const known = normalized.get(text);
  if (known !== undefined) return known;
  const plain = (text ?? '')
    .toLowerCase()
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .replace(/[-\s]+/g, ' ');
  normalized.set(text, plain);
  return plain;
}

function fitOf(value: string, query: string): number {
  if (value === query) return 2;
  if (value.startsWith(query)) return 1.5;
  return value.includes(query) ? 1 : 0;
}

const scoreOf = (airport: Partial<AirportRecord>, query: string): number =>
  WEIGHTS.reduce((sum, [field, weight]) => sum + weight * fitOf(normalizeString(airport[field]), query), 0);

/** The airports that hold the text, blind to case, accents and hyphens: by code first, then city, name and country. */
export function matchAirports<Airport extends Partial<AirportRecord>>(
  airports: readonly Airport[],
  text: string,
): readonly Airport[] {
  const query = normalizeString(text);
  if (!query) return airports;
  return airports
    .map((airport) => ({ airport, score: scoreOf(airport, query) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score)
    .map(({ airport }) => airport);
}

/** The airports that hold the text, for a booking, where those that the airline itself flies to lead. */
export function searchAirports<Airport extends Partial<AirportRecord>>(
  airports: readonly Airport[],
  text: string,
): readonly Airport[] {
  if (!normalizeString(text)) return airports;
  const isOwn = ({ isOperatingByZq }: Airport): number => Number(isOperatingByZq === 'true');
  return [...matchAirports(airports, text)].sort((one, other) => isOwn(other) - isOwn(one));
}

export const isMexicanAirport = (country: string): boolean =>
  ['mexico', 'méxico'].includes(country.toLowerCase());
