import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { formatNumberWithComma } from '@/core/money/money';
import { service } from '@/core/requests/service';
import { aNumber, anAnswer, aRecord, maybe, someOf } from '@/core/validation/expected';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { recordCustomEvent } from '@/telemetry/monitoring';

export const CurrencyCodeType = { MXN: 'MXN', USD: 'USD' } as const;

interface Costs {
  baseCost: number;
  currencyCode: string;
  totalCost: number;
}

/** The service takes an amount with one decimal only, which a serialiser drops when it is a zero. */
const amount = (value: number): string => value.toFixed(1);

const bodyOf = ({ baseCost, currencyCode, totalCost }: Costs): string =>
  `{"accountNumber":"","cardCode":null,"costList":[{"baseCost":${amount(baseCost)},"elementId":"element-1","totalCost":${amount(totalCost)}}],"currencyCode":${JSON.stringify(currencyCode)},"tierCode":null}`;

/** The points that a fare would earn somebody who is no member yet. */
export const fetchCalculatorPoints = service<
  Costs,
  { costList: { basePoints?: number }[] },
  number | undefined
>({
  name: 'calculatorPoints',
  family: BASEURL.LOYALTY,
  method: 'POST',
  path: `${MiddleURL.UC}${Services.CALCULATOR}`,
  headers: () => ({
    'Content-Type': 'application/json',
    flow: 'profile',
    pos: 'app',
    token: process.env.EXPO_PUBLIC_POINTS_CALCULATOR_TOKEN,
  }),
  textBody: bodyOf,
  expects: anAnswer({ costList: someOf(aRecord({ basePoints: maybe(aNumber) })) }),
  answer: ({ costList }) => costList[0]?.basePoints,
  event: {
    recorder: 'profile',
    when: ({ isUnreadable }) => !isUnreadable,
    bodyRQ: (_costs, _body, { url }) => url,
  },
});

const isPriced = (costs: Partial<Costs>): costs is Costs =>
  costs.baseCost !== undefined &&
  costs.totalCost !== undefined &&
  Object.values<string | undefined>(CurrencyCodeType).includes(costs.currencyCode);

/** The estimate for the trip of the flow in progress; a price that is incomplete or in another currency has none. */
export function useCalculatorPointsViewModel({
  taxesTotal,
  ...costs
}: Partial<Costs> & { taxesTotal?: number }) {
  const { baseCost, currencyCode, totalCost } = costs;
  const { currentFlight } = useFlightDetail();
  const { data, fetchStatus, isError, isSuccess } = useQuery({
    queryKey: ['calculatorPoints', baseCost, currencyCode, totalCost],
    queryFn: async () => (await fetchCalculatorPoints(costs as Costs)) ?? null,
    enabled: isPriced(costs),
    retry: false,
    staleTime: LIFETIMES.aDay,
    gcTime: LIFETIMES.aDay,
  });

  const hasZero = isSuccess && [baseCost, totalCost, taxesTotal, data].includes(0);
  const ticketNumber = currentFlight.isOnlyOnePassenger() ? currentFlight.getAllConcatEtickets() : undefined;
  useEffect(() => {
    if (!hasZero || ticketNumber === undefined) return;
    recordCustomEvent('CurrencyInCalculator', 'CurrencyInCalculator', {
      baseCost: baseCost ?? '-',
      basePoints: data ?? '-',
      currencyCode: currencyCode || '-',
      taxesTotal: taxesTotal ?? '-',
      ticketNumber: ticketNumber || '-',
      totalCost: totalCost ?? '-',
    });
  }, [baseCost, currencyCode, data, hasZero, taxesTotal, ticketNumber, totalCost]);

  return {
    basePoints: data && data > 0 ? formatNumberWithComma(data) : null,
    isError,
    /** A request is on its way; without one there is nothing to wait for. */
    isPending: fetchStatus === 'fetching',
    isSuccess,
  };
}
