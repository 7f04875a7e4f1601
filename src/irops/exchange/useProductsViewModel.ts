import { skipToken, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { service } from '@/core/requests/service';
import { useAppSelector } from '@/core/store/hooks';
import { aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent, exchangeHeaders, withSession } from './exchangeCall';
import type { RenewedSession } from './session';
import { exchangeProductsKey, readExchange, takeUp } from './session';

/** What the exchange costs, for all passengers together. */
export interface ExchangeCosts {
  currencyCode: string;
  /** What the traveller pays: the fee and the difference between the fares. */
  flightChangesTotal: number;
  changeFee?: number;
  /** The difference between the fares. */
  newFlightTotal?: number;
}

/** The exchange as it can be paid. */
export interface ExchangeProducts extends RenewedSession {
  cart: ExchangeCosts;
  bookedTrip?: object;
  fareChoices?: object;
  travelerInfo?: object;
}

const fetchProducts = service<ExchangeStep, Omit<ExchangeProducts, 'cookie' | 'execution'>, ExchangeProducts>(
  {
    name: 'productsIrops',
    family: 'IROPS',
    method: 'GET',
    path: 'rest/sc/products',
    headers: (step) => exchangeHeaders(step),
    expects: aRecord({
      cart: aRecord({
        currencyCode: aText,
        flightChangesTotal: aNumber,
        changeFee: maybe(aNumber),
        newFlightTotal: maybe(aNumber),
      }),
      bookedTrip: maybe(aRecord({})),
      fareChoices: maybe(aRecord({})),
      travelerInfo: maybe(aRecord({})),
    }),
    answer: withSession,
    event: exchangeEvent,
  },
);

/** Has the selected flight priced. */
export function priceExchange(): Promise<ExchangeProducts> {
  const exchange = readExchange();
  return queryClient.fetchQuery({
    queryKey: exchangeProductsKey(exchange.reservationCode),
    queryFn: async () => {
      const answer = await fetchProducts({ exchange });
      takeUp(exchange, answer);
      return answer;
    },
    gcTime: LIFETIMES.untilTheAppCloses,
  });
}

/** The price of the selected flight: nothing until it was asked for, and nothing again once another is selected. */
export function useProductsViewModel() {
  const reservationCode = useAppSelector((state) => state.reserveFlow.currentIropsPnr.reservationCode);
  const { data, isError, isFetching, isSuccess } = useQuery<ExchangeProducts>({
    queryKey: exchangeProductsKey(reservationCode),
    queryFn: skipToken,
  });
  return { products: data, isError, isFetching, isSuccess, refetch: priceExchange };
}
