import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { dayjs } from '@/core/dates/language';
import { storeSlice } from '@/core/store/stored';
import { resetWithLogin } from '@/member/store/resetAtLogout';

/** A consent and the local time at which it was last switched. */
export interface PushConsent {
  value: boolean;
  dateTimeChange?: string;
}

interface AppFunctionsState {
  friendsAndFamily: boolean;
  /** The consent service has no step for it, so only the device knows. */
  notificationRewardsPush: PushConsent;
  notificationSalesAndOffersPush: PushConsent;
  notificationTripUpdatePush: PushConsent;
}

const initialState: AppFunctionsState = {
  friendsAndFamily: false,
  notificationRewardsPush: { value: true },
  notificationSalesAndOffersPush: { value: false },
  notificationTripUpdatePush: { value: false },
};

const switchConsent = (field: Exclude<keyof AppFunctionsState, 'friendsAndFamily'>) => ({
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
    changeNotificationRewardsPush: switchConsent('notificationRewardsPush'),
    changeNotificationSalesAndOffersPush: switchConsent('notificationSalesAndOffersPush'),
    changeNotificationTripUpdatePush: switchConsent('notificationTripUpdatePush'),
  },
});

export const {
  changeFriendsAndFamily,
  changeNotificationRewardsPush,
  changeNotificationSalesAndOffersPush,
  changeNotificationTripUpdatePush,
} = slice.actions;

/** Reminders are about the trips, which stay on the device. Offers are the member's own, and nobody else has agreed to them. */
export const appFunctionsSlice = resetWithLogin(slice.reducer, [
  'friendsAndFamily',
  'notificationRewardsPush',
  'notificationTripUpdatePush',
]);
export const appFunctionsStored = storeSlice<AppFunctionsState>('appFunctionsSlice');
