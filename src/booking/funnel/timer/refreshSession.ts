import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { service } from '@/core/requests/service';
import { aConfirmation } from '@/core/validation/expected';
import type { BookingSession } from '../../search/bookingHeaders';
import { bookingHeaders } from '../../search/bookingHeaders';

/** Keeps the session of a search alive. */
export const refreshSession = service<BookingSession & { subFunnel: string }>({
  name: 'refreshSessionBooking',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/refresh/session',
  headers: bookingHeaders,
  expects: aConfirmation,
  failure: (reply, thrown, { subFunnel }) => toFailureOfStep(subFunnel, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});
