import { useMutation } from '@tanstack/react-query';
import { recordsOf } from '@/core/validation/recordModel';
import { readReservations, storeReservation } from '@/reservation/data/reservationCache';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ExtraRecord, PassengerRecord } from '@/reservation/model/record';
import { isHeld } from '@/reservation/model/reservationPassenger';
import { rollbackBags, rollbackTransformer } from './rollbackBags';

/**
 * What the airline has taken back is gone at once, also when the trip can't be fetched again. An answer that still has it
 * is believed: the next visit gives it back once more.
 */
function dropHeld(reservationCode: string): void {
  const record = readReservations().find((each) => each.reservationCode === reservationCode);
  if (!record) return;
  const passengers = recordsOf<PassengerRecord>(record.passengers).map((passenger) => ({
    ...passenger,
    ancillaries: recordsOf<ExtraRecord>(passenger.ancillaries).filter((extra) => !isHeld(extra)),
  }));
  void storeReservation({ ...record, passengers });
}

/** Gives back the unpaid extras of a reservation. Whoever does it fetches the reservation again. */
export function useRollbackBags() {
  const { isError, isPending, mutateAsync } = useMutation({
    mutationFn: rollbackBags,
    onSuccess: (_answer, { reservationCode }) => dropHeld(reservationCode),
  });
  return {
    getRollBackBags: ({ reservation }: { reservation: FlightDetail }): Promise<unknown> =>
      mutateAsync(rollbackTransformer.toApiModel(reservation)),
    isError,
    isLoading: isPending,
  };
}
