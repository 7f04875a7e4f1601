import { getUserAgent } from '@/core/requests/conventions';
import { ServiceFailure } from '@/core/requests/failure';
import { transformAccountNumber } from '../session/accountNumber';
import { readMemberSession, useMemberSession } from '../session/memberSession';
import { tokenEvent } from '../session/sessionEvents';

export interface AsMember {
  accountNumber: string;
  token: string;
}

export const NO_TOKEN = 'Refresh token is failed';

/** What the profile and loyalty services are sent. */
export const profileHeaders = (token: string): Record<string, string> => ({
  'Content-Type': 'application/json',
  'User-Agent': getUserAgent(),
  flow: 'profile',
  pos: 'app',
  token,
});

/** The member's number as the services want it; empty for a guest. */
export const useAccountNumber = (): string => transformAccountNumber(useMemberSession()?.accountNumber ?? '');

export const readAccountNumber = (): string =>
  transformAccountNumber(readMemberSession()?.accountNumber ?? '');

/** Whether this member is still logged in: an answer that arrives after the logout must leave no trace. */
export const isLoggedInAs = (accountNumber: string): boolean =>
  accountNumber !== '' && readAccountNumber() === transformAccountNumber(accountNumber);

interface Watch {
  /** The names under which monitoring hears of a token that the service refused, and of having none. */
  refused?: string;
  missing?: string;
  message?: string;
  /** A call that changes nothing is made again, once, where a new token is all that it lacked. */
  isRead?: boolean;
}

/** Makes a call with a valid token of this member; rejects where there is none to be had. */
export async function asMember<Result>(
  accountNumber: string,
  call: (member: AsMember) => Promise<Result>,
  { refused, missing, message = NO_TOKEN, isRead = false }: Watch = {},
): Promise<Result> {
  const session = isLoggedInAs(accountNumber) ? await readMemberSession()?.getToken() : undefined;
  const report = (eventType?: string): void => {
    if (eventType)
      tokenEvent({ accountNumber, eventType, timeToExpired: session?.timeToExpire, timestamp: Date.now() });
  };
  if (!session?.token) {
    report(missing);
    throw new Error(message);
  }
  try {
    return await call({ accountNumber, token: session.token });
  } catch (error) {
    if (!(error instanceof ServiceFailure) || error.status !== 401) throw error;
    report(refused);
    // Where there is nothing to renew the login with, this asks for the password.
    const renewed = isLoggedInAs(accountNumber)
      ? await readMemberSession()
          ?.getToken(session.token)
          .catch(() => undefined)
      : undefined;
    if (!isRead || !renewed || renewed.token === session.token || !isLoggedInAs(accountNumber)) throw error;
    return call({ accountNumber, token: renewed.token });
  }
}

/** `asMember` for what only reads. */
export const readAsMember = <Result>(
  accountNumber: string,
  call: (member: AsMember) => Promise<Result>,
  watch?: Watch,
): Promise<Result> => asMember(accountNumber, call, { ...watch, isRead: true });

/**
 * What a query for the member's data begins with: it is asked with their token, kept under their number, and forgotten
 * with them.
 */
export const memberQuery = <Result>(
  accountNumber: string,
  key: readonly string[],
  staleTime: number,
  call: (member: AsMember) => Promise<Result>,
) => ({
  queryKey: [...key, accountNumber],
  meta: { of: 'member' } as const,
  queryFn: () => readAsMember(accountNumber, call),
  enabled: accountNumber !== '',
  staleTime,
});
