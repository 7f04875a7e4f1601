import { useIsFetching } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { identity } from '@/core/config/identity';
import { getUserAgent } from '@/core/requests/conventions';
import { exchange, toQuery } from '@/core/requests/http';
import { isNotEmptyString } from '@/core/text/text';
import { recordRequest } from '@/telemetry/requests/recordRequest';

interface AuthToken {
  access_token: string;
  /** Seconds. */
  expires_in: number;
}

const KEY = ['authToken'];
/** A token is renewed this many seconds before it runs out. */
const RESERVE = 300;

const isToken = (body: unknown): body is AuthToken => {
  const { access_token, expires_in } = (body ?? {}) as Partial<AuthToken>;
  return isNotEmptyString(access_token) && Number(expires_in) > 0;
};

/** Asks the identity provider for a token of the app itself. */
export async function getAuthToken(): Promise<AuthToken> {
  const form = { grant_type: 'client_credentials' };
  const reply = await exchange({
    method: 'POST',
    url: identity.tokenUrl,
    headers: {
      Authorization: `Basic ${btoa(`${identity.clientId}:${identity.clientSecret}`)}`,
      'Content-Type': 'application/x-www-form-urlencoded',
      'User-Agent': getUserAgent(),
    },
    textBody: toQuery(form).slice(1),
  });
  recordRequest(
    // The answer is the token itself.
    { recorder: 'booking', eventType: 'mobileRequestEventsBKN', response: () => undefined },
    { service: 'pingOne', method: 'POST', input: undefined, body: form, reply, thrown: undefined },
  );
  if (reply.ok && isToken(reply.body)) return reply.body;
  throw toBookingFailure(reply);
}

/** Makes a call with a token that is valid now; without one the service itself refuses. */
export async function withOauth<Argument, Result>(
  call: (token: string, argument: Argument) => Promise<Result>,
  argument: Argument,
): Promise<Result> {
  const { data, dataUpdatedAt = 0 } = queryClient.getQueryState<AuthToken>(KEY) ?? {};
  if (data && Date.now() <= dataUpdatedAt + (data.expires_in - RESERVE) * 1000)
    return call(data.access_token, argument);

  const renewed = await queryClient
    .fetchQuery({ queryKey: KEY, queryFn: getAuthToken, gcTime: Number.POSITIVE_INFINITY })
    .catch(() => undefined);
  return call(renewed?.access_token ?? '', argument);
}

export const useAuthToken = () => ({ isLoading: useIsFetching({ queryKey: KEY }) > 0, withOauth });
