import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';

/** Who asks and in which search; `useBookingSession` has it. */
export interface BookingSession {
  /** Code of the sales point. */
  jipcc?: string;
  language: string;
  store: string;
  /** With `trackId`, the session of the search: a credential. Empty without a search. */
  trackCookie: string;
  trackId: string;
}

/** What every call within a booking session sends. */
export const bookingHeaders = ({ jipcc, language, store, trackCookie, trackId }: BookingSession) => ({
  ...commonHeaders(),
  cityCode: jipcc,
  language,
  store,
  trackCookie,
  trackId,
  'x-transactionId': getXTransactionId(),
});
