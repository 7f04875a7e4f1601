import { ProfileScreens } from '@/core/navigation/routes';
import { recordCustomEvent, recordReplayedEvent } from '@/telemetry/monitoring';
import { formatStringToNewRelic } from '@/telemetry/requests/attributes';
import { CustomEvents } from '@/telemetry/screens/customEvents';

interface CrashContext {
  accountNumber?: string;
  boundaryType: string;
  modelData: unknown;
  profileData: unknown;
}

const flowOf = (boundaryType: string): string => (Object.hasOwn(ProfileScreens, boundaryType) ? 'ZQR' : '');

/** Records the crash of a screen of the Profile tab. */
export const logProfileCustomEvent = (
  error: unknown,
  stack: string,
  { accountNumber, boundaryType, modelData, profileData }: CrashContext,
): Promise<void> =>
  recordReplayedEvent(CustomEvents.APP_VIEWS, boundaryType, (fullstory) => ({
    accountNumber: accountNumber || undefined,
    boundaryType,
    crashData: JSON.stringify(modelData),
    crashDetail: formatStringToNewRelic(error),
    crashPerView: 'true',
    crashTrace: formatStringToNewRelic(stack),
    flow: flowOf(boundaryType),
    fullstory,
    isComponentError: (error as { isComponentError?: boolean } | null)?.isComponentError,
    // The record holds passports and birth dates: monitoring only learns whether there was one.
    profileData: Boolean(profileData),
  }));

/** Records that a screen of the Profile tab is shown. */
export const succesRateViewCustomEvent = ({
  account,
  boundaryType,
}: {
  account?: string;
  boundaryType: string;
}): void =>
  recordCustomEvent(CustomEvents.APP_VIEWS, boundaryType, {
    accountNumber: account,
    boundaryType,
    eventPerView: 'true',
    flow: flowOf(boundaryType),
  });
