import { useMutation } from '@tanstack/react-query';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/store';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { SelectFlightRequest } from './fetchSelectFlight';
import { fetchSelectFlight } from './fetchSelectFlight';

type Selection = Omit<SelectFlightRequest, 'fareId' | 'lastName'> & { fareId?: string };

/** Takes a flight into the exchange in progress: one request for each call of `refetch`. */
export function useSelectFlightViewModel({ fareId, ...session }: Selection) {
  const { currentIropsPnr, setSelectedIropsPnr } = useReservationFlow();
  const store = useStore<RootState>();
  const { isPending, mutateAsync } = useMutation({ mutationFn: fetchSelectFlight });
  return {
    isLoading: isPending,
    refetch: async (): Promise<{ isSuccess: boolean; isError: boolean }> => {
      if (!fareId) return { isSuccess: false, isError: true };
      const request = { ...session, fareId, lastName: currentIropsPnr.lastName };
      const answer = await mutateAsync(request).catch(() => undefined);
      // As it is now: the traveller may be looking at another flight by this time.
      const exchange = store.getState().reserveFlow.currentIropsPnr;
      setSelectedIropsPnr({
        ...exchange,
        // Without a new session the old one is all there is.
        cookie: answer?.cookie ?? exchange.cookie,
        execution: answer?.execution ?? exchange.execution,
        // They were seats of another flight.
        selectedSeats: [],
      });
      // The service may also refuse in an ordinary answer.
      const isSuccess = answer?.status === 'success';
      return { isSuccess, isError: !isSuccess };
    },
  };
}
