import type { BackParams, Nested } from '@/core/navigation/params';

/** The stack of the More tab. */
export interface MoreParams {
  MoreAndPreferences: undefined;
  FlightTracker: undefined;
  SupportAndLegal: undefined;
  DisplaySettings: undefined;
  Contact:
    | (BackParams & { isHomePreviousScreen?: boolean; isTabExternal?: boolean; screen?: string })
    | undefined;
  NotificationPreferences: undefined;
}

declare module '@/core/navigation/params' {
  interface TabParams {
    More: Nested<MoreParams>;
  }
  interface ModalParams {
    NOTIFICATIONS_CENTER_MODAL: object;
  }
}
