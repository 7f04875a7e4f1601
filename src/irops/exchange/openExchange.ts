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

/** The same, where it is not open yet. */
export async function openExchange(): Promise<void> {
  const exchange = readExchange();
  // Check-in knows nothing of exchanges, and only names the trip.
  if (!exchange.id) startExchange(exchange, 'involuntary');
  if (!readExchange().cookie) await renewExchange();
}
