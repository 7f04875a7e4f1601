import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';

interface FareRule {
  title: string;
  content: string;
}

export interface FareRulesAnswer {
  fareRules?: FareRule[];
}

interface FareRulesRequest {
  /** Code of the sales point. */
  jipcc?: string;
  language: string;
  store: string;
  /** The step of the booking under which analytics counts a failure. */
  subFunnel: string;
  /** With `trackId`, the session of the search. */
  trackCookie: string;
  trackId: string;
}

/** The rules of the fares chosen in the current search, in the traveller's language. */
export const fareRules = service<FareRulesRequest, FareRulesAnswer>({
  name: 'fareRules',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/fare/rules',
  headers: ({ jipcc, language, store, trackCookie, trackId }) => ({
    ...commonHeaders(),
    cityCode: jipcc,
    language,
    store,
    trackCookie,
    trackId,
    'x-transactionId': getXTransactionId(),
  }),
  expects: aRecord({ fareRules: aList(aRecord({ title: maybe(aText, ''), content: aText })) }),
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});
