/*
 * Sends monitoring events for changed preferences and for shown screens. The two preference
 * functions run their work through startTelemetry and share outcomeAttributes, which builds the
 * error detail and, after a failure, adds the address of the session replay. The view event gets
 * its replay value from recordReplayedEvent instead.
 */
import type { DisplaySettingsIndex } from '@/member/store/profileSlice';
import { recordCustomEvent, recordReplayedEvent } from '@/telemetry/monitoring';
import { getFullStorySessionURL } from '@/telemetry/replay';
import { formatStringToNewRelic } from '@/telemetry/requests/attributes';
import { FLOW } from '@/telemetry/screens/boundaries';
import { CustomEvents, CustomEventsTypes } from '@/telemetry/screens/customEvents';
import { startTelemetry } from '@/telemetry/start';

/** "false" when the change was made, or what went wrong. */
type Outcome = unknown;

/**
 * The string 'false' means no error. Any other outcome, even the boolean false, counts as a
 * failure and makes the record wait for the replay address.
 */
const outcomeAttributes = async (outcome: Outcome) => ({
  errorDetail: formatStringToNewRelic(outcome),
  ...(outcome === 'false' ? {} : { fullstoryUrl: await getFullStorySessionURL() }),
});

/**
 * Keyed by the stored theme index, so choice 2 is recorded as 'dark'.
 */
const THEME_MODES = { 1: 'default', 2: 'dark', 3: 'light' } as const;

/**
 * Empty strings are falsy, so an empty account number or tier spreads nothing and its attribute is
 * absent from the event.
 */
export const addUserPreferencesLanguageEvent = (
  accountNumber: string,
  tier: string,
  language: string,
  outcome: Outcome,
): Promise<void> =>
  startTelemetry('language preference', async () =>
    recordCustomEvent(CustomEvents.USER_PREFERENCES_LANGUAGES, CustomEventsTypes.USER_PREFERENCES_LANGUAGES, {
      language,
      ...(accountNumber && { accountNumber }),
      ...(tier && { tier }),
      ...(await outcomeAttributes(outcome)),
    }),
  );

export const addUserPreferencesThemeEvent = (
  accountNumber: string,
  tier: string,
  choice: DisplaySettingsIndex,
  outcome: Outcome,
): Promise<void> =>
  startTelemetry('theme preference', async () =>
    recordCustomEvent(CustomEvents.USER_PREFERENCES_THEME, CustomEventsTypes.USER_PREFERENCES_THEME, {
      themeMode: THEME_MODES[choice],
      tier,
      ...(accountNumber && { accountNumber }),
      ...(await outcomeAttributes(outcome)),
    }),
  );

/** Records that a screen of the More tab is shown. */
export const succesRateViewCustomEvent = ({
  boundaryType,
  flow = FLOW.MORE,
}: {
  boundaryType: string;
  /**
   * Falls back to FLOW.MORE, so a screen of this tab need only name its boundaryType.
   */
  flow?: string;
}): Promise<void> =>
  recordReplayedEvent(CustomEvents.APP_VIEWS, boundaryType, (fullstory) => ({
    boundaryType,
    eventPerView: 'true',
    flow,
    fullstory,
  }));
