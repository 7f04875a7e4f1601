import { shared } from '@/core/store/shared';
import type { ReservationRecord } from '../model/record';

/** A write into a reservation, for as long as that may not show it yet. */
interface Written {
  /** What was written. */
  into: string;
  /** The airline has said yes; else nobody knows whether it was done. */
  isTaken: boolean;
  /** By then the reservation has the last word again. */
  until: number;
  /** Puts what the airline has taken into an answer that is older than that. */
  correct: (record: ReservationRecord) => ReservationRecord;
}

/** By the reservation and what is changed in it, in the order in which they were sent. `reservationUpdate.ts` keeps it. */
export const written = shared(new Map<string, Written>());
