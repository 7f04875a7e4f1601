import { regExps } from '../validation/regExps';

/**
 * The links that name a trip, by what they ask for: how each begins, and which function serves it. One that a trip's
 * screen serves waits in `DeepLinksProvider` until that function takes it.
 */
const TRIP_LINKS = {
  TRIP_DETAIL: { form: 'zenqoraapp://reravozoz/', servedBy: 'useDeepLink' },
  ADD_TRIP: { form: 'zenqoraapp://addtrip/', servedBy: 'useDeepLink' },
  CKN: { form: 'zenqoraapp://ckn', servedBy: 'followCheckinLink' },
  DOCUMENTS: { form: 'zenqoraapp://documents/', servedBy: 'followCheckinLink' },
  PASSPORT: { form: 'zenqoraapp://passport/', servedBy: 'followCheckinLink' },
  VISA: { form: 'zenqoraapp://visa/', servedBy: 'followCheckinLink' },
  RESIDENCE: { form: 'zenqoraapp://residence/', servedBy: 'followCheckinLink' },
  BP: { form: 'zenqoraapp://bp/', servedBy: 'useBPDeepLinkHandler' },
  SEAT: { form: 'zenqoraapp://seat/', servedBy: 'useAncillariesDeepLinkHandler' },
  BAGGAGE: { form: 'zenqoraapp://baggage', servedBy: 'useAncillariesDeepLinkHandler' },
  SPECIAL: { form: 'zenqoraapp://special/', servedBy: 'useAncillariesDeepLinkHandler' },
} as const;

type Rows = typeof TRIP_LINKS;
type TripLinkAction = keyof Rows;
type Server = Rows[TripLinkAction]['servedBy'];

/** The actions that one function serves; what it holds by these does not compile until it knows a new one. */
export type ActionServedBy<Name extends Server> = {
  [Action in TripLinkAction]: Rows[Action]['servedBy'] extends Name ? Action : never;
}[TripLinkAction];

export const isServedBy = <Name extends Server>(
  name: Name,
  action: TripLinkAction,
): action is ActionServedBy<Name> => TRIP_LINKS[action].servedBy === name;

const ACTIONS = Object.keys(TRIP_LINKS) as TripLinkAction[];

const byAction = <Value>(of: (action: TripLinkAction) => Value) =>
  Object.fromEntries(ACTIONS.map((action) => [action, of(action)])) as Record<TripLinkAction, Value>;

/** How the app's own links begin: any of them, and each that names a trip. */
export const DEEP_LINKS = { PREFIX: 'zenqoraapp://', ...byAction((action) => TRIP_LINKS[action].form) };

/** What a screen can be opened for, as its parameter `action`: what a link asks, and what only the app does. */
export const DeepLinkParam = {
  ...byAction((action) => action),
  SEARCH: 'SEARCH',
  ADD_TRIP_MODA: 'ADD_TRIP_MODA',
} as const;

/** A link about a trip, once it has been read. */
export interface TripLink {
  action: TripLinkAction;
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
  const action = ACTIONS.find((each) => pathParts(TRIP_LINKS[each].form)[0] === kind.toLowerCase());
  if (!action) return undefined;
  const pnr = code.trim().toUpperCase();
  const lastName = name.trim();
  const isCode = pnr.length === 6 && regExps.RESERVATION_CODE.test(pnr);
  const isName = lastName !== '' && lastName.length <= LONGEST_NAME && !lastName.includes(UNREADABLE);
  return isCode && isName && rest.length === 0 ? { action, pnr, lastName } : 'malformed';
}
