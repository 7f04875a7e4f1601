import { toBookingFailure } from '@/booking/start-up/bookingFailure';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';

interface FareRule {
  title: string;
  content: string;
}

interface FareRulesRequest {
  /** Code of the sales point. */
  jipcc?: string;
  language: string;
  store: string;
  /** With `trackId`, the session of the search. */
  trackCookie: string;
  trackId: string;
}

/** The rules of the fares chosen in the current search, in the traveller's language. */
export const fareRules = service<FareRulesRequest, { fareRules?: FareRule[] } | undefined, FareRule[]>({
  name: 'fareRules',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/fare/rules',
  headers: ({ jipcc, ...request }) => ({
    ...commonHeaders(),
    ...request,
    cityCode: jipcc,
    'x-transactionId': getXTransactionId(),
  }),
  answer: (body) => body?.fareRules ?? [],
  failure: (reply, thrown) => toBookingFailure(reply, thrown, SubFunnels.BOOKING),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});
