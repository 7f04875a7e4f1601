/*
 * Declares the screens of the More tab with their params, undefined where a screen takes none, and
 * merges the tab into the shared TabParams by module augmentation.
 */
import type { BackParams, Nested } from '@/core/navigation/params';
import type { TrackerParams } from '@/flight-tracker/routes';

/** The stack of the More tab. */
export interface MoreParams {
  MoreAndPreferences: undefined;
  FlightTracker: Nested<TrackerParams>;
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
}
