import { shared } from '@/core/store/shared';

/** What a service shows to act for the member. It is asked for anew each time and kept nowhere. */
export interface SessionToken {
  accountNumber: string;
  token: string;
  /** When it lapses, in ms since the epoch. */
  timeToExpire?: number;
}

/** Somebody whom the member has saved for later bookings. */
interface SavedTraveler {
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  /** Needs a wheelchair at the airport. */
  wheelchair: boolean;
}

/** The member who is logged in, as far as other features need one. */
export interface MemberSession {
  accountNumber: string;
  /** From the profile; empty until that has arrived. */
  lastName: string;
  travelers: readonly SavedTraveler[];
  /**
   * A valid token, renewed where needed; nothing when the login service refused to renew it. Name the last one where a
   * service has refused it before its time.
   */
  getToken: (refused?: string) => Promise<SessionToken | undefined>;
}

const session = shared<MemberSession | null>(null);

/** The login hands over the member, and null as soon as nobody is logged in. */
export const provideMemberSession = session.replace;

/** The member as of now, for code outside components; null while nobody is logged in. */
export const readMemberSession = session.read;

export const useMemberSession = session.useValue;
