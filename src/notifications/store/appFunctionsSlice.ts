import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { dayjs } from '@/core/dates/language';
import { storeSlice } from '@/core/store/stored';

/** A consent and the local time at which it was last switched. */
interface PushConsent {
  value: boolean;
  dateTimeChange?: string;
}

interface AppFunctionsState {
  friendsAndFamily: boolean;
  notificationSalesAndOffersPush: PushConsent;
  notificationTripUpdatePush: PushConsent;
}

const initialState: AppFunctionsState = {
  friendsAndFamily: false,
  notificationSalesAndOffersPush: { value: false },
  notificationTripUpdatePush: { value: false },
};

const switchConsent = (field: 'notificationSalesAndOffersPush' | 'notificationTripUpdatePush') => ({
  prepare: () => ({ payload: dayjs().format('YYYY-MM-DD HH:mm:ss') }),
  reducer: (state: AppFunctionsState, { payload: dateTimeChange }: PayloadAction<string>) => {
    state[field] = { dateTimeChange, value: !state[field]?.value };
  },
});

const slice = createSlice({
  name: 'appFunctionsSlice',
  initialState,
  reducers: {
    changeFriendsAndFamily: (state) => {
      state.friendsAndFamily = !state.friendsAndFamily;
    },
    changeNotificationSalesAndOffersPush: switchConsent('notificationSalesAndOffersPush'),
    changeNotificationTripUpdatePush: switchConsent('notificationTripUpdatePush'),
  },
});

export const {
  changeFriendsAndFamily,
  changeNotificationSalesAndOffersPush,
  changeNotificationTripUpdatePush,
} = slice.actions;

export const appFunctionsSlice = slice.reducer;
export const appFunctionsStored = storeSlice<AppFunctionsState>('appFunctionsSlice');
