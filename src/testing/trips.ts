import { act } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { fetchGetReservation } from '@/reservation/data/adding/useMutationFlightDetail';
import { setReservationKey } from '@/reservation/store/reserveFlowSlice';

/** Puts one of the back end's trips into the list, as looking it up does. */
export const addTrip = async (reservationCode: string) =>
  act(() => fetchGetReservation({ lastName: 'Garcia', reservationCode }));

/** Makes a trip the one in progress, as a press on its card does. */
export const openTrip = (pnr: string): void => {
  act(() => void store.dispatch(setReservationKey({ pnr, lastName: 'GARCIA' })));
};
