import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import type { BookingSession } from '../search/bookingHeaders';
import { bookingHeaders } from '../search/bookingHeaders';
import { bookingService } from '../search/bookingService';

interface FareRule {
  title: string;
  content: string;
}

export interface FareRulesAnswer {
  fareRules?: FareRule[];
}

interface FareRulesRequest extends BookingSession {
  /** The step of the booking under which analytics counts a failure. */
  subFunnel: string;
}

/** The rules of the fares chosen in the current search, in the traveller's language. */
export const fareRules = bookingService<FareRulesRequest, FareRulesAnswer>({
  name: 'fareRules',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/fare/rules',
  headers: bookingHeaders,
  expects: anAnswer({ fareRules: someOf(aRecord({ title: maybe(aText, ''), content: aText })) }),
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});
