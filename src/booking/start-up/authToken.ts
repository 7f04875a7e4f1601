import { useIsFetching } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { identity } from '@/core/config/identity';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aNumber, aRecord, aText } from '@/core/validation/expected';

interface AuthToken {
  access_token: string;
  /** Seconds. */
  expires_in: number;
}

const GRANT = 'client_credentials';
const KEY = ['authToken'];
/** A token is renewed this many seconds before it runs out. */
const RESERVE = 300;

/** Asks the identity provider for a token of the app itself. */
export const getAuthToken = service<void, AuthToken>({
  name: 'pingOne',
  url: () => identity.tokenUrl,
  method: 'POST',
  headers: () => ({
    Authorization: `Basic ${btoa(`${identity.clientId}:${identity.clientSecret}`)}`,
    'Content-Type': 'application/x-www-form-urlencoded',
    'User-Agent': getUserAgent(),
  }),
  textBody: () => `grant_type=${GRANT}`,
  expects: aRecord({ access_token: aText, expires_in: aNumber.min(1) }),
  failure: toBookingFailure,
  event: {
    recorder: 'booking',
    eventType: 'mobileRequestEventsBKN',
    bodyRQ: () => ({ grant_type: GRANT }),
    // The answer is the token itself.
    response: () => undefined,
  },
});

/** Makes a call with a token that is valid now; without one the service itself refuses. */
export async function withOauth<Argument, Result>(
  call: (token: string, argument: Argument) => Promise<Result>,
  argument: Argument,
): Promise<Result> {
  const { data, dataUpdatedAt = 0 } = queryClient.getQueryState<AuthToken>(KEY) ?? {};
  if (data && Date.now() <= dataUpdatedAt + (data.expires_in - RESERVE) * 1000)
    return call(data.access_token, argument);

  const renewed = await queryClient
    .fetchQuery({ queryKey: KEY, queryFn: () => getAuthToken(), gcTime: LIFETIMES.untilTheAppCloses })
    .catch(() => undefined);
  return call(renewed?.access_token ?? '', argument);
}

export const useAuthToken = () => ({ isLoading: useIsFetching({ queryKey: KEY }) > 0, withOauth });
