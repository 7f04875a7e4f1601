import { queryClient } from '@/core/cache/queryClient';
import { getStore, readState } from '@/core/store/access';
import { createUuid } from '@/platform/uuid';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import {
  setExchangeOutcome,
  setReservationKey,
  setSelectedIropsPnr,
} from '@/reservation/store/reserveFlowSlice';

export type ExchangeKind = NonNullable<IropsPnr['exchangeType']>;

/** The trip that an exchange is about; the reservation's model is one. */
type ExchangedTrip = Pick<FlightDetail, 'lastName' | 'reservationCode' | 'transactionId'>;

/** What the exchange has learnt of the service; none of it outlives the exchange. */
const EXCHANGE_DATA = 'exchange';

queryClient.setQueryDefaults([EXCHANGE_DATA], { meta: { of: 'trip' } });

export const pnrDataKey = (reservationCode: string, exchangeType: ExchangeKind = 'involuntary') =>
  [EXCHANGE_DATA, 'pnrData', exchangeType, reservationCode] as const;

/** The one search that every list and every detail looks into: its fares can be taken, those of another can not. */
export const searchFlightIropsKey = (reservationCode: string) =>
  [EXCHANGE_DATA, 'searchFlight', reservationCode] as const;

export const exchangeProductsKey = (reservationCode: string) =>
  [EXCHANGE_DATA, 'products', reservationCode] as const;

export const offeredStatusKey = (reservationCode: string, flights: readonly string[]) =>
  [EXCHANGE_DATA, 'offeredStatus', reservationCode, flights] as const;

/** The exchange as it is now. A step that has waited for an answer must not go by what it saw before. */
export const readExchange = (): IropsPnr => readState().reserveFlow.currentIropsPnr;

/** Changes some fields of the exchange, and leaves the others as they are now. */
export function updateExchange(change: Partial<IropsPnr>): void {
  getStore().dispatch(setSelectedIropsPnr({ ...readExchange(), ...change }));
}

/** Makes the trip the current one and begins its exchange. Nothing of an earlier exchange survives. */
export function startExchange(trip: ExchangedTrip, exchangeType: ExchangeKind, isCommercial?: boolean): void {
  const { lastName, reservationCode, transactionId } = trip;
  const { dispatch } = getStore();
  queryClient.removeQueries({ queryKey: [EXCHANGE_DATA] });
  dispatch(setExchangeOutcome(undefined));
  dispatch(setReservationKey({ lastName, pnr: reservationCode }));
  dispatch(
    setSelectedIropsPnr({
      id: createUuid(),
      exchangeType,
      isCommercial,
      lastName,
      reservationCode,
      transactionId,
    }),
  );
}

/** The exchange is over, or was given up. */
export function resetExchange(): void {
  queryClient.removeQueries({ queryKey: [EXCHANGE_DATA] });
  getStore().dispatch(setSelectedIropsPnr({ reservationCode: '', lastName: '', transactionId: '' }));
}

/** Whether the exchange that a step began in is still the one in progress. */
export const isCurrent = ({ id, reservationCode }: IropsPnr): boolean => {
  const current = readExchange();
  return current.id === id && current.reservationCode === reservationCode;
};

/** The session as an answer renews it; both parts are null where the answer brings none. */
export interface RenewedSession {
  cookie?: string | null;
  execution?: string | null;
}

/** The exchange with its session renewed; half a session, or none, is worth less than the one before. */
export const renewed = <Exchange extends RenewedSession>(
  exchange: Exchange,
  { cookie, execution }: RenewedSession,
): Exchange => (cookie ? { ...exchange, cookie, execution: execution ?? exchange.execution } : exchange);

/** Keeps the session of an answer, unless the traveller has turned to another exchange meanwhile. */
export function takeUp(begun: IropsPnr, answer: RenewedSession): void {
  if (isCurrent(begun)) updateExchange(renewed(readExchange(), answer));
}
