import type { AirportRecord } from '@/core/cms/airports/record';

const WEIGHTS = [
  ['code', 1000],
  ['city', 100],
  ['airportName', 10],
  ['country', 1],
] as const;

const OWN_AIRPORT = 10_000;

/** Every key that is typed compares the same few hundred texts again. */
const normalized = new Map<string, string>();

function normalizeString(text = ''): string {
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

function scoreOf(airport: Partial<AirportRecord>, query: string): number {
  const score = WEIGHTS.reduce(
    (sum, [field, weight]) => sum + weight * fitOf(normalizeString(airport[field]), query),
    0,
  );
  return score > 0 && airport.isOperatingByZq === 'true' ? score + OWN_AIRPORT : score;
}

/** The airports for a booking, best first: blind to case, accents and hyphens, and the airline's own ahead. */
export function searchAirports<Airport extends Partial<AirportRecord>>(
  airports: Airport[],
  text: string,
): Airport[] {
  const query = normalizeString(text);
  if (!query) return airports;
  return airports
    .map((airport) => ({ airport, score: scoreOf(airport, query) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score)
    .map(({ airport }) => airport);
}
