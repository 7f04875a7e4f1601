/*
 * Defines the request that posts remarks to a reservation, and the event recorded with it. Its
 * input is what updatePNRFFTransformer.toApiModel returns: bodyRQ alone becomes the body, the
 * reservation code and transaction id go into the headers, and the last name only into the event.
 */
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { ReravoZozFlows } from '@/core/reservation/redemption';
import { hasAnswered } from '@/extras/services/hasAnswered';
import { aPlainYes } from '@/reservation/services/reservationUpdate';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import type { UpdatePNRRequest } from './remarks';

/** Writes remarks into a reservation. Nothing takes them back. */
export const fetchUpdatePNR = service<UpdatePNRRequest, object>({
  name: 'updatePNR',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ab/update-reservation',
  headers: ({ reservationCode, transactionId }) => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    channel: 'app',
    flow: 'myb',
    reservationCode,
    store: 'mx',
    'x-transactionid': transactionId,
  }),
  body: ({ bodyRQ }) => bodyRQ,
  expects: aPlainYes,
  event: {
    recorder: 'tripHub',
    recordedAs: 'GET',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    // A success of false is recorded as "false"; only a missing body, or a flag that is null or
    // absent, becomes "-". The remarks go through toSafeText before they become attributes.
    customAttributes: ({ bodyRQ }, { body }) => ({
      flow: ReravoZozFlows.FRIENDS_AND_FAMILY,
      success: String((body as { success?: unknown } | null | undefined)?.success ?? '-'),
      ...fragmentStringToNewRelic('bodyRQ', toSafeText(bodyRQ)),
    }),
  },
});
