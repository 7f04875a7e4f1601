import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { getBookingEvents } from '@/telemetry/booking/events';
import type { ServiceFailure } from '../requests/failure';
import { toFailure } from '../requests/failure';
import type { Reply } from '../requests/http';

/** What a booking call rejects with; analytics learns of it under the step of the booking that it belongs to. */
export function toFailureOfStep(subFunnel: string, reply: Reply, thrown?: unknown): ServiceFailure {
  const failure = toFailure(reply, thrown);
  const { bookingErrorEvent } = getBookingEvents();
  bookingErrorEvent(Events.ERROR, subFunnel, { errorCode: failure.httpCode, errorDesc: failure.reason });
  return failure;
}

/** What the calls of the search form reject with. */
export const toBookingFailure = (reply: Reply, thrown?: unknown): ServiceFailure =>
  toFailureOfStep(SubFunnels.BOOKER, reply, thrown);
