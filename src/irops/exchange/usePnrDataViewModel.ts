import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useAppSelector } from '@/core/store/hooks';
import { isPaying } from '@/payments/checkout/paymentState';
import type { PnrData } from './fetchPnrData';
import { openExchange, renewExchange } from './openExchange';
import type { ExchangeKind } from './session';
import { pnrDataKey, readExchange, searchFlightIropsKey } from './session';

/** The service forgets an exchange that nobody has used for twenty minutes. */
const REFRESH = 900_000;

const NO_DATA: PnrData = { reservationCode: '', travelPartsAdditionalDetails: [] };

interface Settings {
  /** The reservation; unless given, that of the exchange in progress. */
  currentPnrCode?: string;
  exchangeType?: ExchangeKind;
  /** Opens the exchange in progress, and keeps it open until a flight is selected; else the hook only reads. */
  automaticFetch?: boolean;
}

async function keepOpen(): Promise<void> {
  const { fareId, reservationCode, selectedAlternativeLeg } = readExchange();
  // A new exchange would drop the selected flight.
  if (fareId || selectedAlternativeLeg || isPaying(reservationCode)) return;
  await renewExchange();
  // The flights that were found can only be taken in the former exchange.
  await queryClient.invalidateQueries({ queryKey: searchFlightIropsKey(reservationCode) });
}

/** What the service knows of a reservation that is being exchanged. */
export function usePnrDataViewModel({ automaticFetch = false, currentPnrCode, exchangeType }: Settings = {}) {
  const current = useAppSelector((state) => state.reserveFlow.currentIropsPnr);
  const { id, reservationCode } = current;
  const { data, isError, isFetching, isSuccess } = useQuery<PnrData>({
    queryKey: pnrDataKey(currentPnrCode ?? reservationCode, exchangeType ?? current.exchangeType),
    queryFn: skipToken,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another exchange has to be opened anew
  useEffect(() => {
    if (!automaticFetch || !reservationCode) return;
    // A failure is told by the step that needs the exchange, which opens it again.
    const ignore = (): undefined => undefined;
    openExchange().catch(ignore);
    const timer = setInterval(() => keepOpen().catch(ignore), REFRESH);
    return () => clearInterval(timer);
  }, [automaticFetch, id, reservationCode]);

  return { pnrData: data ?? NO_DATA, isError, isFetching, isSuccess, refetch: renewExchange };
}
