/*
 * Keeps the three item categories and the upsell amounts of a booking in the store. Each action
 * replaces one field whole, and useBookingAnalyticsEvents reads them all together.
 */
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';
import { resetAtLogout } from '@/member/store/resetAtLogout';

/** What the analytics events of a booking say beyond its cart. */
interface BookingAnalyticsState {
  itemCategory: string;
  itemCategory2: string;
  itemCategory3: string;
  /** One amount per passenger type. */
  upsellAmount: [number, number, number];
}

const initialState: BookingAnalyticsState = {
  itemCategory: '',
  itemCategory2: '',
  itemCategory3: '',
  upsellAmount: [0, 0, 0],
};

const set = setterOf<BookingAnalyticsState>();

const slice = createSlice({
  name: 'bookingAnalytics',
  initialState,
  reducers: {
    setItemCategory: set('itemCategory'),
    setItemCategory2: set('itemCategory2'),
    setItemCategory3: set('itemCategory3'),
    setUpsellAmount: set('upsellAmount'),
  },
});

export const { setItemCategory, setItemCategory2, setItemCategory3, setUpsellAmount } = slice.actions;
/**
 * No fields to keep are named here, unlike for the booking form with its transaction id, so a
 * logout spares none of them.
 */
export const bookingAnalyticsEvents = resetAtLogout(slice.reducer);
