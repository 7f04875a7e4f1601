import { useMutation } from '@tanstack/react-query';
import { recordsOf } from '@/core/validation/recordModel';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ExtraRecord } from '@/reservation/model/record';
import { isHeld } from '@/reservation/model/reservationPassenger';
import { rollbackBags, rollbackTransformer } from './rollbackBags';

/** What the airline has taken back is gone at once, also when the trip can't be fetched again. */
const dropHeld = (reservationCode: string): void =>
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    for (const passenger of trips[reservationCode]?.passengers ?? [])
      passenger.ancillaries = recordsOf<ExtraRecord>(passenger.ancillaries).filter((extra) => !isHeld(extra));
  })();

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
