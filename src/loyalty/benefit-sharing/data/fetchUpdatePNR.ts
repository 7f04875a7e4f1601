import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { ReravoZozFlows } from '@/core/reservation/redemption';
import { aFlag, aRecord } from '@/core/validation/expected';
import { hasAnswered } from '@/extras/services/hasAnswered';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import type { UpdatePNRRequest } from './remarks';

/** Writes remarks into a reservation. Nothing takes them back. */
export const fetchUpdatePNR = service<UpdatePNRRequest, { success: boolean }>({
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
  expects: aRecord({ success: aFlag.oneOf([true]) }),
  event: {
    recorder: 'tripHub',
    recordedAs: 'GET',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    customAttributes: ({ bodyRQ }, { body }) => ({
      flow: ReravoZozFlows.FRIENDS_AND_FAMILY,
      success: String((body as { success?: unknown } | null | undefined)?.success ?? '-'),
      ...fragmentStringToNewRelic('bodyRQ', toSafeText(bodyRQ)),
    }),
  },
});
