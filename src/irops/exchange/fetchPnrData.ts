import { service } from '@/core/requests/service';
import { aList, aRecord, aSuccess, aText, maybe } from '@/core/validation/expected';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent, exchangeHeaders, withSession } from './exchangeCall';
import type { RenewedSession } from './session';

/** An exchange as it was opened. */
export interface PnrData extends RenewedSession {
  reservationCode: string;
  /** The flights of the reservation that the airline has changed. */
  travelPartsAdditionalDetails: { segmentCode?: string }[];
}

const changedFlights = maybe(aList(maybe(aRecord({ segmentCode: maybe(aText) }))), []);

/** Opens the exchange of a reservation; one that was open and is not paid ends with it. */
export const fetchPnrData = service<ExchangeStep, Record<string, unknown>, PnrData>({
  name: 'pnrDataIrops',
  family: 'IROPS',
  method: 'GET',
  path: 'sc/pnr',
  headers: (step) => ({ ...exchangeHeaders(step, 'mx'), cookieApp: undefined, execution: undefined }),
  expects: aSuccess,
  answer: (body, reply, { exchange: { reservationCode } }) => {
    const travelPartsAdditionalDetails = changedFlights.validateSync(body.travelPartsAdditionalDetails);
    // The session is the one of the headers, whatever the body says.
    const data = { travelPartsAdditionalDetails, ...withSession({ reservationCode }, reply) };
    if (!data.cookie) throw new Error('The exchange has no session');
    return data;
  },
  event: {
    ...exchangeEvent,
    response: (answer, { ok }) =>
      ok ? (answer as { iropAffected?: unknown } | undefined)?.iropAffected === true || '-' : answer,
    customAttributes: (step, reply) => ({
      ...exchangeEvent.customAttributes(step, reply),
      // The step that opens an exchange brings no key along.
      executionHeaders: undefined,
      exchanges: step.exchange.exchangeType ?? '-',
    }),
  },
});
