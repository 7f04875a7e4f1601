import { useMutation } from '@tanstack/react-query';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { rollbackBags, rollbackTransformer } from './rollbackBags';

/** Gives back the unpaid extras of a reservation. Whoever does it fetches the reservation again. */
export function useRollbackBags() {
  const { isError, isPending, mutateAsync } = useMutation({ mutationFn: rollbackBags });
  return {
    getRollBackBags: ({ reservation }: { reservation: FlightDetail }): Promise<unknown> =>
      mutateAsync(rollbackTransformer.toApiModel(reservation)),
    isError,
    isLoading: isPending,
  };
}
