import { service } from '@/core/requests/service';
import { aRecord, aText, maybe } from '@/core/validation/expected';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent, exchangeHeaders, withSession } from './exchangeCall';
import type { RenewedSession } from './session';

interface SelectFlightAnswer extends RenewedSession {
  /** "success" once the flight is in the exchange. */
  status: string;
}

/** Puts a flight and its fare into the exchange. Nothing is rebooked until the traveller confirms. */
export const fetchSelectFlight = service<ExchangeStep & { fareId: string }, SelectFlightAnswer>({
  name: 'selectFlightIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'rest/sc/select/flight',
  query: ({ fareId }) => ({ fareId }),
  headers: (step) => exchangeHeaders(step),
  expects: aRecord({ status: aText, cookie: maybe(aText), execution: maybe(aText) }),
  answer: withSession,
  event: {
    ...exchangeEvent,
    customAttributes: (step, reply) => ({
      ...exchangeEvent.customAttributes(step, reply),
      fareId: step.fareId,
    }),
  },
});
