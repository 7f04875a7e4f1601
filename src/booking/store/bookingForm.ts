import { bindActionCreators } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import * as slice from './bookingFormSlice';

// The booking form's fields, one by one: a component is drawn anew only for those that it reads.

export const useBookingForm = () => useAppSelector((state) => state.bookingForm);
export const useItineraryList = () => useAppSelector((state) => state.bookingForm.itineraryList);
export const useTripType = () => useAppSelector((state) => state.bookingForm.tripType);
export const usePassengers = () => useAppSelector((state) => state.bookingForm.passengers);
export const usePassengersWithProfile = () =>
  useAppSelector((state) => state.bookingForm.passengersWithProfile);
// Kept, though nothing uses it yet.
export const usePassengersWithoutProfile = () =>
  useAppSelector((state) => state.bookingForm.passengersWithoutProfile);
// Kept, though nothing uses it yet.
export const usePaymentType = () => useAppSelector((state) => state.bookingForm.paymentType);
// Kept, though nothing uses it yet.
export const useIsAppliedPromo = () => useAppSelector((state) => state.bookingForm.isAppliedPromo);
export const useIsPersoSearch = () => useAppSelector((state) => state.bookingForm.isPersoSearch);
export const useBookingAnalyticsEvents = () => useAppSelector((state) => state.bookingAnalyticsEvents);

const ACTIONS = {
  updateItinerary: slice.setItinerary,
  updateItineraryList: slice.setItineraryList,
  updateDatesFirstItinerary: slice.setDatesFirstItinerary,
  updateTripType: slice.setTripType,
  updatePassengers: slice.setPassengers,
  updatePaymentType: slice.setPaymentType,
  updatePromoCode: slice.setPromoCode,
  resetPromoCode: slice.clearPromoCode,
  updateIsAppliedPromo: slice.setIsAppliedPromo,
  updateIsPersoSearch: slice.setIsPersoSearch,
  updateTransactionId: slice.setTransactionId,
  updateIsHAVOpen: slice.setIsHAVOpen,
  updatePassengerCubaForm: slice.setPassengerCubaForm,
  resetCubaForms: slice.resetPassengersCubaForm,
  updateIsTimerOpen: slice.setIsTimerOpen,
  updateIsTimerLoading: slice.setIsTimerLoading,
  updateTimerType: slice.setTimerType,
  updateViewItemList: slice.setViewItemList,
  resetViewItemList: slice.clearViewItemList,
};

/** Changes the booking form. The functions stay the same from one drawing to the next. */
export function useItineraryActions() {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActionCreators(ACTIONS, dispatch), [dispatch]);
}
