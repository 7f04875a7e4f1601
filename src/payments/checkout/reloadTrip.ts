import { queryClient } from '@/core/cache/queryClient';
import {
  expectWhole,
  getFlightStatus,
  readReservation,
  reservationKey,
  storeReservation,
} from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';

/** The trip as the airline has it from now on, shown on every screen; rejects when it cannot be fetched. */
export async function reloadTrip({
  lastName,
  reservationCode,
}: Pick<FlightDetail, 'lastName' | 'reservationCode'>): Promise<FlightDetail> {
  const names = { lastName, pnr: reservationCode };
  const answer = { ...(await fetchFLightDetail(names)), lastName };
  if (answer.reservationCode !== reservationCode) throw new Error('The answer is another reservation');
  const record = expectWhole(answer, readReservation(names));
  // An answer that was asked for before the payment must not come in after this one.
  await queryClient.cancelQueries({ queryKey: reservationKey(names) });
  if (readReservation(names)) void storeReservation(record);
  return new FlightDetail(record, false, getFlightStatus(reservationCode));
}

/** `reloadTrip` where nobody waits for it. */
export const refreshTrip = (trip: FlightDetail): void => void reloadTrip(trip).catch(() => undefined);
