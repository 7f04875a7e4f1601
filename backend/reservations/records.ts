import type { ReservationRecord } from '@/reservation/model/record';
import { buildReservation, fixtureCodes } from '../fixtures/trips';
import type { World } from '../world';

export interface Reservations {
  /** When the remaining minutes of the records were right. */
  since: number;
  /** By the code that the traveller has, which may be an agency's. */
  records: Map<string, ReservationRecord>;
}

export const reservations = (world: World): Reservations => ({
  since: world.now(),
  records: new Map(fixtureCodes.map((code) => [code, buildReservation(code, world.now())])),
});
