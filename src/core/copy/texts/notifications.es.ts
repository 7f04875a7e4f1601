/*
 * Spanish side of notificationsEn; with no English keys, an empty object satisfies it.
 */
import type { notificationsEn } from './notifications.en';

export const notificationsEs: Record<keyof typeof notificationsEn, string> = {};
