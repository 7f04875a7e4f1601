import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { dayjs } from '@/core/dates/language';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';
import { resetWithLogin } from '@/member/store/resetAtLogout';
import type { PushConsent } from './appFunctionsSlice';
import { changeNotificationSalesAndOffersPush, changeNotificationTripUpdatePush } from './appFunctionsSlice';

/** The ways to write to a traveller who does not look at the phone. */
export type Channel = 'Email' | 'SMS' | 'Whatsapp';

/** A kind of news on one of these ways. */
export type ChannelConsent = `${'TripUpdate' | 'SalesOffers'}${Channel}`;

interface NotificationChannelsState {
  /** What was never switched is off, and not named here. */
  consents: Partial<Record<ChannelConsent, PushConsent>>;
  /** Where to write, if not to the address and the number of the profile. */
  email: string;
  phone: string;
  phoneCode: string;
  /** The consent service has not heard of the latest choices; true from the switch on, should the app be closed there. */
  isUnsent: boolean;
}

const initialState: NotificationChannelsState = {
  consents: {},
  email: '',
  phone: '',
  phoneCode: '',
  isUnsent: false,
};

const slice = createSlice({
  name: 'notificationChannelsSlice',
  initialState,
  reducers: {
    setChannelConsent: {
      prepare: (name: ChannelConsent, value: boolean) => ({
        payload: { name, value, dateTimeChange: dayjs().format('YYYY-MM-DD HH:mm:ss') },
      }),
      reducer: (state, { payload }: PayloadAction<PushConsent & { name: ChannelConsent }>) => {
        const { name, ...consent } = payload;
        state.consents[name] = consent;
        state.isUnsent = true;
      },
    },
    setNotificationEmail: (state, { payload }: PayloadAction<string>) => {
      state.email = payload;
      state.isUnsent = true;
    },
    setNotificationPhone: (state, { payload }: PayloadAction<{ phone: string; phoneCode: string }>) => {
      Object.assign(state, payload, { isUnsent: true });
    },
    setUnsent: (state, { payload }: PayloadAction<boolean>) => {
      state.isUnsent = payload;
    },
  },
  extraReducers: (builder) =>
    builder.addMatcher(
      isAnyOf(changeNotificationSalesAndOffersPush, changeNotificationTripUpdatePush),
      (state) => {
        state.isUnsent = true;
      },
    ),
});

export const { setChannelConsent, setNotificationEmail, setNotificationPhone, setUnsent } = slice.actions;
export const notificationChannelsSlice = resetWithLogin(slice.reducer);
export const notificationChannelsStored = storeSlice<NotificationChannelsState>('notificationChannelsSlice', {
  isEntry: isRecord,
});
