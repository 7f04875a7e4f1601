/*
 * Answers the screening of a payment by its security code alone: 222 gives REJECT with reason 481,
 * and any other or missing code gives ACCEPT with 100. Each decision carries a fresh request id.
 * The remark service acknowledges a call without reading it.
 */
import { randomUUID } from 'node:crypto';
import type { ScreeningAnswer } from '@/payments/checkout/screening';
import type { Endpoint } from '../service';
import { answer, succeeded } from '../service';
import type { Line } from './charge';
import { securityCodeOf } from './charge';
import { enciphered } from './cipher';

export const screeningEndpoints: Endpoint[] = [
  enciphered<{ paymentDetails: Line[] }>('cybersource', 'v1/pc/cybersource', ({ paymentDetails }) => {
    const [decision, reasonCode] =
      securityCodeOf(paymentDetails) === '222' ? ['REJECT', '481'] : ['ACCEPT', '100'];
    return answer({ decision, reasonCode, requestId: randomUUID() } satisfies ScreeningAnswer);
  }),
  {
    service: 'cybersourceRemark',
    family: 'PAYMENTS',
    method: 'POST',
    path: 'v1/pb/cybersource/remark',
    handle: succeeded.withoutContent,
  },
];
