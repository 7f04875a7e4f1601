import { useFocusEffect } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { getStore } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { createUuid } from '@/platform/uuid';
import { setTransactionId } from '../store/bookingFormSlice';

/**
 * Gives each search an id of its own: at the start of the app, and whenever route, dates, trip type or passengers
 * change. It is renewed before anything is drawn, so that no call of the new search goes out under the old id.
 */
export function useHandleBookingTransactionId(): void {
  const dispatch = useAppDispatch();
  const search = useAppSelector(({ bookingForm }) =>
    JSON.stringify([bookingForm.itineraryList[0], bookingForm.tripType, bookingForm.passengers]),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the search is what the id stands for
  useLayoutEffect(() => {
    dispatch(setTransactionId(createUuid()));
  }, [dispatch, search]);
}

const renewTransactionId = (): void => {
  getStore().dispatch(setTransactionId(createUuid()));
};

/** Gives the booking a new transaction id each time that the screen is shown. */
// Kept, though nothing uses it yet.
export const useHandleTransactionIdFocus = (): void => useFocusEffect(renewTransactionId);
