import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aRecord, aText, maybe } from '@/core/validation/expected';
import { getIropsType } from '@/telemetry/requests/attributes';
import type { PnrData } from './usePnrDataViewModel';

export interface SelectFlightRequest extends PnrData {
  fareId: string;
  involuntaryExchange: boolean;
  isCommercial?: boolean;
  lastName: string;
  transactionId: string;
}

export interface SelectFlightAnswer {
  /** "success" once the flight is in the exchange. */
  status: string;
  /** Every call renews the session. */
  cookie?: string | null;
  execution?: string | null;
}

/** Puts a flight and its fare into the exchange. Nothing is rebooked until the traveller confirms. */
export const fetchSelectFlight = service<SelectFlightRequest, SelectFlightAnswer>({
  name: 'selectFlightIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'rest/sc/select/flight',
  query: ({ fareId }) => ({ fareId }),
  headers: ({ cookie, execution, involuntaryExchange, isCommercial, reservationCode, transactionId }) => ({
    ...commonHeaders(),
    cookieApp: cookie,
    execution,
    involuntaryExchange: String(involuntaryExchange),
    iropsType: getIropsType(isCommercial),
    reservationCode,
    store: 'MX',
    'x-transactionId': transactionId,
  }),
  expects: aRecord({ status: aText, cookie: maybe(aText), execution: maybe(aText) }),
  answer: (body, { headers }) => ({
    cookie: headers?.get('cookie'),
    execution: headers?.get('execution'),
    ...body,
  }),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEventsIrops',
    when: ({ status }) => status !== undefined,
    isCommercial: ({ isCommercial }) => isCommercial,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    customAttributes: ({ fareId, involuntaryExchange, transactionId }) => ({
      fareId,
      involuntaryExchange: String(involuntaryExchange),
      transactionId: transactionId || '-',
    }),
  },
});
