import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent, exchangeHeaders, withSession } from './exchangeCall';
import type { RenewedSession } from './session';

/** An exchange as it was opened. */
export interface PnrData extends RenewedSession {
  reservationCode: string;
  /** The flights of the reservation that the airline has changed. */
  travelPartsAdditionalDetails: { segmentCode?: string }[];
}

/** Opens the exchange of a reservation; one that was open and is not paid ends with it. */
export const fetchPnrData = service<ExchangeStep, Pick<PnrData, 'travelPartsAdditionalDetails'>, PnrData>({
  name: 'pnrDataIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'sc/pnr',
  headers: (step) => ({ ...exchangeHeaders(step, 'mx'), cookieApp: undefined, execution: undefined }),
  expects: aRecord({
    travelPartsAdditionalDetails: aList(maybe(aRecord({ segmentCode: maybe(aText) }))),
  }),
  answer: (body, reply, { exchange: { reservationCode } }) => {
    // The session is the one of the headers, whatever the body says.
    const data = { ...body, ...withSession({ reservationCode }, reply) };
    if (!data.cookie) throw new Error('The exchange has no session');
    return data;
  },
  event: {
    ...exchangeEvent,
    response: () => '-',
    customAttributes: (step) => ({
      ...exchangeEvent.customAttributes(step),
      exchanges: step.exchange.exchangeType ?? '-',
    }),
  },
});
