import { shared } from '@/core/store/shared';
import type { ReservationRecord } from '../model/record';

/** An airline's systems may need minutes to show what they have taken. Then the reservation has the last word again. */
const SHOWS_WITHIN_MS = 15 * 60_000;

interface Write {
  reservationCode: string;
  /** Names what of the reservation it changes. */
  changes?: string;
  /** What it changes that into, where there are several ways. */
  into?: string;
  /** The airline has said yes; else nobody knows whether it was done. */
  isTaken: boolean;
  /** Puts what the airline has taken into an answer that is older than that; gives nothing where the answer is not. */
  correct: (answer: ReservationRecord) => ReservationRecord | undefined;
}

/** The writes that their reservations may not show yet, in the order in which they were sent. */
export const written = shared<Set<Write & { until: number }>>(new Set());

/** What is unclear of the same gives way to it. What was taken stays: the reservation may show that first. */
export function noteWrite(write: Write & { until?: number }): void {
  const isOpen = ({ changes, isTaken, reservationCode }: Write): boolean =>
    isTaken || reservationCode !== write.reservationCode || changes !== write.changes;
  const others = [...written.read()].filter(isOpen);
  written.replace(new Set([...others, { until: Date.now() + SHOWS_WITHIN_MS, ...write }]));
}

/** A reservation in which the app has put down what was taken, with what the airline has told, for a restart. */
export const withTold = (
  changed: ReservationRecord,
  { passengers, told }: ReservationRecord,
): ReservationRecord => ({
  ...changed,
  told: { passengers: told?.passengers ?? passengers, until: Date.now() + SHOWS_WITHIN_MS },
});

/** An answer of the airline, with what it has taken and doesn't show yet. */
export function withWritten(answer: ReservationRecord): ReservationRecord {
  let record = answer;
  let until = 0;
  for (const write of written.read()) {
    if (write.reservationCode !== record.reservationCode) continue;
    const corrected = Date.now() < write.until ? write.correct(record) : undefined;
    // Nobody is told: the trip that shows it comes right after this.
    if (!corrected) written.read().delete(write);
    if (corrected) until = Math.max(until, write.until);
    record = corrected ?? record;
  }
  return record === answer ? answer : { ...record, told: { passengers: answer.passengers, until } };
}
