/*
 * Remembers, per reservation code, what the traveller chose about reminders. An added entry is
 * stamped in the action's `prepare` step and stored under its own code, and removal needs that
 * code alone. Nothing here schedules or cancels a notification.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';

/** What the traveller has said of a trip's reminders; the reminders themselves are in the device's schedule. */
interface ScheduledReminder {
  pnrCode: string;
  isOff?: boolean;
}

/** By reservation; the dates are in ms. */
type ScheduleNotificationState = Record<
  string,
  ScheduledReminder & { creationDate: number; updateDate: number }
>;

const slice = createSlice({
  name: 'scheduleNotifications',
  initialState: {} as ScheduleNotificationState,
  reducers: {
    addScheduleNotification: {
      prepare: (reminder: ScheduledReminder) => {
        // The clock is read here because a reducer must stay pure; one reading serves both dates.
        const now = Date.now();
        return { payload: { ...reminder, creationDate: now, updateDate: now } };
      },
      reducer: (state, { payload }: PayloadAction<ScheduleNotificationState[string]>) => {
        // Replaces the whole entry: adding a known code without `isOff` drops the earlier `isOff`
        // and renews both dates.
        state[payload.pnrCode] = payload;
      },
    },
    removeScheduleNotification: (state, { payload: pnrCode }: PayloadAction<string>) => {
      // An unknown code changes nothing.
      delete state[pnrCode];
    },
  },
});

export const { addScheduleNotification, removeScheduleNotification } = slice.actions;
export const scheduleNotificationSlice = slice.reducer;
export const scheduleNotificationStored = storeSlice<ScheduleNotificationState>('scheduleNotificationSlice', {
  isEntry: isRecord,
});
