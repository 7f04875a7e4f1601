import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';

/** What a check-in reminder was scheduled with. */
interface ScheduledReminder {
  pnrCode: string;
}

/** The scheduled reminder of each reservation; its dates are in ms. */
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
        const now = Date.now();
        return { payload: { ...reminder, creationDate: now, updateDate: now } };
      },
      reducer: (state, { payload }: PayloadAction<ScheduleNotificationState[string]>) => {
        state[payload.pnrCode] = payload;
      },
    },
  },
});

export const { addScheduleNotification } = slice.actions;
export const scheduleNotificationSlice = slice.reducer;
