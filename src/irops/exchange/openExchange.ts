import { queryClient } from '@/core/cache/queryClient';
import type { PnrData } from './fetchPnrData';
import { fetchPnrData } from './fetchPnrData';
import { pnrDataKey, readExchange, startExchange, takeUp } from './session';

const LIFETIME = 900_000;

/** Opens the exchange in progress with the service, which ends what was open of it. */
export function renewExchange(): Promise<PnrData> {
  const exchange = readExchange();
  return queryClient.fetchQuery({
    queryKey: pnrDataKey(exchange.reservationCode, exchange.exchangeType),
    queryFn: async () => {
      const answer = await fetchPnrData({ exchange });
      takeUp(exchange, answer);
      return answer;
    },
    gcTime: LIFETIME,
  });
}

/** Opens the exchange in progress with the service, unless it is open already. */
export async function openExchange(): Promise<void> {
  const exchange = readExchange();
  // Who comes from check-in has only named the trip, and begun no exchange.
  if (!exchange.id) startExchange(exchange, 'involuntary');
  if (!readExchange().cookie) await renewExchange();
}
