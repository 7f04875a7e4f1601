/*
 * Declares the parameters of the search modals by merging into `ModalParams`.
 */
import type { EditCopy } from './editCopy';

declare module '@/core/navigation/params' {
  interface ModalParams {
    BOOKING_AIRPORTS: EditCopy & { end: 'departure' | 'arrival' };
    BOOKING_CALENDAR: EditCopy;
    SELECT_PASSENGERS: EditCopy;
  }
}
