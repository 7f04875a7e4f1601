import { regExps } from '../validation/regExps';
import type { DeepLinkKind } from './routes';

/** The forms of the app's own links. */
export const DEEP_LINKS = {
  PREFIX: 'zenqoraapp://',
  ADD_TRIP: 'zenqoraapp://addtrip/',
  CKN: 'zenqoraapp://ckn',
  BP: 'zenqoraapp://bp/',
  DOCUMENTS: 'zenqoraapp://documents/',
  PASSPORT: 'zenqoraapp://passport/',
  VISA: 'zenqoraapp://visa/',
  RESIDENCE: 'zenqoraapp://residence/',
  SEAT: 'zenqoraapp://seat/',
  BAGGAGE: 'zenqoraapp://baggage',
  SPECIAL: 'zenqoraapp://special/',
} as const;

/** What a link that names a trip asks for, by the first part of its path. Everything else is no link of ours. */
const TRIP_LINKS: ReadonlyMap<string, DeepLinkKind> = new Map([
  ['reravozoz', 'TRIP_DETAIL'],
  ['addtrip', 'ADD_TRIP'],
  ['ckn', 'CKN'],
  ['bp', 'BP'],
  ['documents', 'DOCUMENTS'],
  ['passport', 'PASSPORT'],
  ['visa', 'VISA'],
  ['residence', 'RESIDENCE'],
  ['seat', 'SEAT'],
  ['baggage', 'BAGGAGE'],
  ['special', 'SPECIAL'],
]);

interface TripLink {
  action: DeepLinkKind;
  /** Reservation code in capitals. */
  pnr: string;
  lastName: string;
}

const LONGEST_NAME = 60;

/** Stands for a part that cannot be read; no path and no name holds it. */
const UNREADABLE = '?';

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return UNREADABLE;
  }
}

/** The decoded parts of a link's path, whether it comes with the app's scheme, a web address or by itself. */
export function pathParts(link: string): string[] {
  const path = link.replace(/^https?:\/\/[^/?#]*/i, '').replace(/^zenqoraapp:\/\//i, '');
  return (path.split(/[?#]/, 1)[0] ?? '').split('/').filter(Boolean).map(decode);
}

/**
 * Reads a link about a trip: undefined when it is about something else, "malformed" when its reservation code or
 * last name cannot be one. Links come from outside: nothing of them is used that has not passed here.
 */
export function readTripLink(link: string): TripLink | 'malformed' | undefined {
  const [kind = '', code = '', name = '', ...rest] = pathParts(link);
  const action = TRIP_LINKS.get(kind.toLowerCase());
  if (!action) return undefined;
  const pnr = code.trim().toUpperCase();
  const lastName = name.trim();
  const isCode = pnr.length === 6 && regExps.RESERVATION_CODE.test(pnr);
  const isName = lastName !== '' && lastName.length <= LONGEST_NAME && !lastName.includes(UNREADABLE);
  return isCode && isName && rest.length === 0 ? { action, pnr, lastName } : 'malformed';
}
