import type { CartLeg, CartPassengerRecord } from '@/booking/model/cartAnswer';
import type { SearchFare, SearchFlight } from '@/booking/model/searchAnswer';
import type { PassengerCounts } from '@/booking/model/searchForm';
import type { Call, Endpoint } from '../service';
import { header, refuse } from '../service';
import type { World } from '../world';

const IDLE_LIMIT = 30 * 60_000;

/** What one search offered, and the one cart that is filled from it. */
export interface Session {
  trackCookie: string;
  trackId: string;
  lastUsed: number;
  travelers: PassengerCounts;
  outbound: SearchFlight[];
  /** Only of a round trip. */
  inbound?: SearchFlight[];
  /** The selected flights and, in the same order, their fares; both empty until then. */
  legs: CartLeg[];
  fares: SearchFare[];
  /** Names, seats and ancillaries are written into these; `cartOf` adds them up. */
  passengers: CartPassengerRecord[];
}

const sessions = (): Map<string, Session> => new Map();

/** Older sessions live on beside the new one. */
export function openSession(
  world: World,
  offer: Pick<Session, 'inbound' | 'outbound' | 'travelers'>,
): Session {
  const session: Session = {
    ...offer,
    trackCookie: crypto.randomUUID(),
    trackId: crypto.randomUUID(),
    lastUsed: world.now(),
    legs: [],
    fares: [],
    passengers: [],
  };
  const open = world.of(sessions);
  for (const [id, { lastUsed }] of open) if (world.now() - lastUsed >= IDLE_LIMIT) open.delete(id);
  open.set(session.trackId, session);
  return session;
}

/** The session of a pair, whose idle minutes start anew; nothing for an unknown pair or one that has ended. */
export function findSession(world: World, trackCookie: string, trackId: string): Session | undefined {
  const session = world.of(sessions).get(trackId);
  if (session?.trackCookie !== trackCookie || world.now() - session.lastUsed >= IDLE_LIMIT) return undefined;
  session.lastUsed = world.now();
  return session;
}

export const sessionExpired = (): Response => refuse(401, 'SESSION_EXPIRED');

/** The handler of an endpoint that only answers within a session. */
export const inSession =
  (handle: (call: Call, session: Session) => ReturnType<Endpoint['handle']>): Endpoint['handle'] =>
  (call) => {
    const session = findSession(call.world, header(call, 'trackCookie'), header(call, 'trackId'));
    return session ? handle(call, session) : sessionExpired();
  };
