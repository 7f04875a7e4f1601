import type { UnknownAction } from '@reduxjs/toolkit';
import { readTripLink } from '@/core/navigation/deepLinks';
import { isRecord } from '@/core/validation/recordSchema';
import type { NotificationRecord } from '../store/notificationsSlice';
import { deleteNotification, updateIsArchived, updateIsOpened } from '../store/notificationsSlice';

type Dispatch = (action: UnknownAction) => unknown;

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** One entry of the notification centre. */
export class Notification {
  readonly id: string;
  readonly title: string;
  readonly body: string;
  readonly createdDate: string;
  /** What it is about. */
  readonly type: string;
  /** The tab that lists it. */
  readonly typeNotification: string;
  /** Not empty where it leads somewhere. */
  readonly action: string;
  readonly link: string;
  readonly flight: { lastName?: string; reservationCode?: string };
  readonly isOpened: boolean;
  readonly isArchived: boolean;
  /** It came while nobody was logged in. */
  readonly isForAnyone: boolean;
  readonly dispatch: Dispatch;

  constructor(record: Partial<NotificationRecord> = {}, dispatch: Dispatch = () => undefined) {
    this.id = textOf(record.id);
    this.title = textOf(record.title);
    this.body = textOf(record.body);
    this.createdDate = textOf(record.createdDate);
    this.type = textOf(record.type);
    this.typeNotification = textOf(record.typeNotification);
    this.action = textOf(record.action);
    this.link = textOf(record.link);
    this.flight = isRecord(record.flight) ? record.flight : {};
    this.isOpened = record.isOpened === true;
    this.isArchived = record.isArchived === true;
    this.isForAnyone = record.isForAnyone === true;
    this.dispatch = dispatch;
  }

  /** Many a push names its trip by its link alone. */
  isAbout(reservationCode: string): boolean {
    const linked = readTripLink(this.link);
    const codes = [this.flight.reservationCode, typeof linked === 'object' ? linked.pnr : undefined];
    return reservationCode !== '' && codes.includes(reservationCode);
  }

  setIsOpened(): void {
    this.dispatch(updateIsOpened({ id: this.id }));
  }

  /** Takes the notification out of the list; the device keeps it. */
  // Kept, though nothing uses it yet.
  setIsArchived(): void {
    this.dispatch(updateIsArchived({ id: this.id }));
  }

  setDeleteNotification(): void {
    this.dispatch(deleteNotification({ id: this.id }));
  }
}

export class Notifications {
  readonly notifications: Notification[];

  constructor(records?: readonly NotificationRecord[] | null, dispatch?: Dispatch) {
    this.notifications = (records ?? []).map((record) => new Notification(record, dispatch));
  }

  /** Those about a trip; with a last name only those that give the same. */
  searchNotification({ lastName, pnr }: { lastName?: string; pnr: string }): Notification[] {
    return this.notifications.filter(
      (notification) =>
        notification.isAbout(pnr) &&
        (lastName ?? notification.flight.lastName) === notification.flight.lastName,
    );
  }
}
