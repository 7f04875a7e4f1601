import { commonHeaders } from '@/core/requests/conventions';
import type { Reply } from '@/core/requests/http';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import { getIropsType } from '@/telemetry/requests/attributes';
import type { RenewedSession } from './session';

/** Every step of an exchange says which exchange it belongs to, as it stands when the step is sent. */
export interface ExchangeStep {
  exchange: IropsPnr;
}

const isInvoluntary = ({ exchangeType }: IropsPnr): string => String(exchangeType !== 'voluntary');

export const exchangeHeaders = ({ exchange }: ExchangeStep, store = 'MX') => ({
  ...commonHeaders(),
  cookieApp: exchange.cookie,
  execution: exchange.execution,
  involuntaryExchange: isInvoluntary(exchange),
  iropsType: getIropsType(exchange.isCommercial),
  reservationCode: exchange.reservationCode,
  store,
  'x-transactionId': exchange.transactionId,
});

/** An answer with the session that its headers may renew. */
export const withSession = <Answer extends object>(
  body: Answer,
  { headers }: Pick<Reply, 'headers'>,
): Answer & RenewedSession => ({
  cookie: headers?.get('cookie'),
  execution: headers?.get('execution'),
  ...body,
});

/**
 * What monitoring learns of a step. The keys of the execution tell in which order the steps were taken; the cookie, which
 * opens the session, stays out.
 */
export const exchangeEvent = {
  recorder: 'general',
  eventType: 'mobileRequestEventsIrops',
  when: ({ status }: { status?: number }) => status !== undefined,
  isCommercial: ({ exchange }: ExchangeStep) => exchange.isCommercial,
  names: ({ exchange: { lastName, reservationCode } }: ExchangeStep) => ({ lastName, reservationCode }),
  customAttributes: ({ exchange }: ExchangeStep, { headers }: Pick<Reply, 'headers'>) => ({
    executionHeaders: exchange.execution || '-',
    executionResponse: headers?.get('execution') || '-',
    involuntaryExchange: isInvoluntary(exchange),
    transactionId: exchange.transactionId || '-',
  }),
} as const;
