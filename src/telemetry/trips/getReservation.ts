/*
 * Records snapshots of a reservation as custom monitoring events: some named attributes, then the
 * passengers, the legs and the whole record broken up under prefixes. getReservationTwoMin wraps
 * this and holds back repeats with a map of times that lives as long as the module.
 */
import type { ReservationRecord } from '@/reservation/model/record';
import { recordCustomEvent } from '../monitoring';
import { fragmentStringToNewRelic } from '../requests/attributes';
import { toSafeText } from '../requests/redact';
import { startTelemetry } from '../start';

const NONE = 'N/A';
const TWO_MINUTES = 120_000;

/** A record as attributes that fit monitoring, without its secrets. */
const validateAndBreakObj = (record: unknown, prefix: string) =>
  fragmentStringToNewRelic(prefix, toSafeText(record));

/**
 * Prefixes count from 1, as in passenger1_ and passenger2_; a missing list gives no attributes.
 */
const validateAndBreakArray = (
  list: readonly unknown[] | undefined,
  prefix: string,
): Record<string, string> =>
  Object.assign(
    {},
    ...(list ?? []).map((entry, index) => validateAndBreakObj(entry, `${prefix}${index + 1}_`)),
  );

/** Records a reservation as it is after a change; `source` says which. */
export const getReservation = (record: ReservationRecord, source: string): Promise<void> =>
  startTelemetry('getReservation', () =>
    recordCustomEvent('reravoZozEvent', 'getReservation', {
      clid: record.clid || NONE,
      isEmployee: record.isEmployee ?? NONE,
      isStandBy: record.isStandBy ?? NONE,
      lastName: record.passengers?.[0]?.passengerDetails?.lastName ?? NONE,
      passengerNumbers: record.passengerNumbers || NONE,
      reservationCode: record.reservationCode || NONE,
      source,
      transactionId: record.transactionId || NONE,
      tripType: record.tripType || NONE,
      typeReservation: record.typeReservation || NONE,
      ...validateAndBreakArray(record.passengers, 'passenger'),
      ...validateAndBreakArray(record.bookedLegCollection, 'leg'),
      ...validateAndBreakObj(record, 'response'),
    }),
  );

const lastRecorded = new Map<string, number>();

/** Records a reservation, unless the same source has recorded it less than two minutes ago. */
export function getReservationTwoMin({ data }: { data: ReservationRecord }, source: string): void {
  // The source is part of the key, so two sources can each record the same reservation within the
  // two minutes.
  const key = `${source}/${data.reservationCode}`;
  const last = lastRecorded.get(key);
  if (last !== undefined && Date.now() - last < TWO_MINUTES) return;
  // The time is set before recording begins, so a second call straight after is held back even
  // while the first is still under way.
  lastRecorded.set(key, Date.now());
  getReservation(data, source);
}
