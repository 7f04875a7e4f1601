/*
 * Asks the payments service which monthly plans a card can have for a total, and checks the shape
 * of the answer. `fetchInstallments` adds a new transaction id to the request on each call, then
 * `identifyCard` sends the details as headers of a GET. The event type decides both how a failure
 * is translated and which recorder logs the request.
 */
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { BASEURL } from '@/core/config/urls';
import { createTransactionId, getUserAgent } from '@/core/requests/conventions';
import { toFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { aNumber, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { hasFailed } from '@/telemetry/requests/recordRequest';

/** The flow that asks for a card's plans. Only a booking gets any. */
export const InstallmentFlow = { BOOKING: 'BOOKING', MYB: 'MYB' } as const;
export type InstallmentFlow = keyof typeof InstallmentFlow;

export interface InstallmentFee {
  base: number;
  taxes: number;
  total: number;
}

export interface InstallmentPlan {
  numberOfMonth: number;
  monthlyPayment: number;
  totalWithFee: number;
  /**
   * Absent differs from zero: `useInstallments` calls a plan interest-free only when the fee's
   * `total` is exactly 0, so a plan without a fee is not marked so.
   */
  installmentFee?: InstallmentFee;
}

export interface InstallmentsAnswer {
  bankName?: string;
  installments: InstallmentPlan[];
}

interface InstallmentsRequest {
  /** The first digits of a number, or the token of a saved card. */
  binCard: string;
  total: number;
  flow?: InstallmentFlow;
  isSavedCard?: boolean;
  reservationCode?: string;
  lastName?: string;
  eventType?: string;
}

/**
 * Requests with this event type take the booking's path for failures and recording; any other
 * value, or none, takes the `tripHub` path.
 */
const BOOKING_EVENT = 'mobileRequestEventsBKN';

const identifyCard = service<InstallmentsRequest & { transactionId: string }, InstallmentsAnswer>({
  name: 'installments',
  family: BASEURL.PAYMENTS,
  method: 'GET',
  path: 'pc/identify-card',
  // Header values are text, hence the `String` calls: an omitted `isSavedCard` is sent as "false"
  // and an omitted `flow` as "BOOKING".
  headers: ({ binCard, flow = InstallmentFlow.BOOKING, isSavedCard = false, total, transactionId }) => ({
    'User-Agent': getUserAgent(),
    binCard,
    channel: 'App',
    flow,
    isSavedCard: String(isSavedCard),
    store: 'MX',
    total: String(total),
    'x-transactionId': transactionId,
  }),
  expects: anAnswer({
    bankName: maybe(aText),
    installments: someOf(
      aRecord({
        numberOfMonth: aNumber,
        monthlyPayment: aNumber,
        totalWithFee: aNumber,
        installmentFee: maybe(aRecord({ base: aNumber, taxes: aNumber, total: aNumber })),
      }),
    ),
  }),
  // The booking step's failure needs a reply with a status. Without one, even a booking request
  // gets the general failure.
  failure: (reply, thrown, { eventType }) =>
    eventType === BOOKING_EVENT && reply.status !== undefined
      ? toFailureOfStep(SubFunnels.BOOKING, reply, thrown)
      : toFailure(reply, thrown),
  event: ({ eventType, isSavedCard = false, lastName, reservationCode, total, transactionId }) => ({
    // A request that ended without a status is not recorded.
    when: ({ status }) => status !== undefined,
    isError: hasFailed,
    ...(eventType === BOOKING_EVENT
      ? { recorder: 'booking', eventType }
      : {
          recorder: 'tripHub',
          names: () => ({ lastName, reservationCode }),
          // The same id that went out in the `x-transactionId` header, so the record and the
          // request can be matched.
          transactionId: () => transactionId,
          customAttributes: () => ({ isSavedCard, total }),
        }),
  }),
});

/** The monthly plans that a card's bank offers for a total. */
export const fetchInstallments = (request: InstallmentsRequest): Promise<InstallmentsAnswer> =>
  identifyCard({ ...request, transactionId: createTransactionId() });
