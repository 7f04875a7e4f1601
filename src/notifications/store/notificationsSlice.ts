import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';

/** A notification as it was received; the notification model fills in what is missing. */
export interface NotificationRecord {
  id: string;
  title?: string;
  body?: string;
  createdDate?: string;
  type?: string;
  /** The tab it is listed in: trips, offers or news. */
  typeNotification?: string;
  action?: string;
  link?: string;
  flight?: { lastName?: string; reservationCode?: string };
  isOpened?: boolean;
  isArchived?: boolean;
  /** It came while nobody was logged in, so a logout takes nothing of it back. */
  isForAnyone?: boolean;
}

interface NotificationsState {
  notifications: NotificationRecord[];
  /** When the list last grew; empty until then. */
  lastUpdated: string;
}

type Target = PayloadAction<{ id: string }>;

const initialState: NotificationsState = { notifications: [], lastUpdated: '' };

const mark =
  (flag: 'isOpened' | 'isArchived') =>
  (state: NotificationsState, { payload: { id } }: Target): void => {
    for (const notification of state.notifications) {
      if (notification.id === id) notification[flag] = true;
    }
  };

const withoutNotification = ({ notifications }: NotificationsState, id: string) =>
  notifications.filter((notification) => notification.id !== id);

const slice = createSlice({
  name: 'notificationsSlice',
  initialState,
  reducers: {
    addNotification: {
      prepare: (notification: NotificationRecord) => ({
        payload: { notification, receivedAt: new Date().toISOString() },
      }),
      reducer: (
        state,
        { payload }: PayloadAction<{ notification: NotificationRecord; receivedAt: string }>,
      ) => {
        const { notification, receivedAt } = payload;
        state.notifications = [...withoutNotification(state, notification.id), notification];
        state.lastUpdated = receivedAt;
      },
    },
    updateIsOpened: mark('isOpened'),
    updateIsArchived: mark('isArchived'),
    deleteNotification: (state, { payload: { id } }: Target) => {
      state.notifications = withoutNotification(state, id);
    },
  },
});

export const { addNotification, updateIsOpened, updateIsArchived, deleteNotification } = slice.actions;
export const notificationsSlice = slice.reducer;
export const notificationsStored = storeSlice<NotificationsState>('notificationsSlice', {
  isEntry: isRecord,
});
