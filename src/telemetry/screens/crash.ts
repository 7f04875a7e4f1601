import { showDialog } from '@/platform/dialog';
import type { Attributes } from '@/platform/vendors';
import { recordCustomEvent } from '../monitoring';
import { getFullStorySessionURL, sendFullStoryEvent } from '../replay';
import {
  customAttributesToNewRelic,
  errorText,
  formatStringToNewRelic,
  fragmentStringToNewRelic,
} from '../requests/attributes';
import { startTelemetry } from '../start';
import { FLOW } from './boundaries';
import { CustomEvents } from './customEvents';
import type { MonitoredTrip } from './tripSummary';
import { tripSummary } from './tripSummary';

/** What an error boundary knows about the screen that it guards. */
export interface CrashErrorData {
  boundaryType: string;
  lastName?: string | null;
  reservationCode?: string | null;
  /** The trip or trips on the screen. Only their codes and statuses are recorded. */
  modelData?: MonitoredTrip | readonly MonitoredTrip[] | null;
  [field: string]: unknown;
}

interface FeatureCrash {
  error: unknown;
  errorData: CrashErrorData;
  flow?: string;
  /** The crash happened on the trip list. */
  isMytrips?: boolean;
  /** The component stack that the boundary received. */
  stackTrace?: string | null;
}

/** The app itself has failed: no boundary shows anything, and the texts may be what failed. */
export function tellTraveller(boundaryType: string): void {
  if (boundaryType === 'uncaughtError') {
    showDialog({ title: '¡Ops, ocurrio un error, intenta más tarde!' });
  }
}

function globalCrashAttributes(error: unknown, stack: unknown, fullstory: string): Attributes {
  const isComponentError = (error as { isComponentError?: unknown } | null | undefined)?.isComponentError;
  return {
    crashDetail: formatStringToNewRelic(error),
    crashTrace: formatStringToNewRelic(stack),
    fullstory,
    ...(isComponentError === undefined ? {} : { isComponentError: String(isComponentError) }),
  };
}

/** Records a crash of a tab, or one that no boundary caught. */
export const logGlobalCustomEvent = (
  error: unknown,
  stack: unknown,
  { boundaryType }: { boundaryType: string },
): Promise<void> =>
  startTelemetry(boundaryType, async () => {
    tellTraveller(boundaryType);
    sendFullStoryEvent('InternalError', { boundaryType, lastName: '', pnrCode: '' });
    const attributes = globalCrashAttributes(error, stack, await getFullStorySessionURL());
    recordCustomEvent(`appGeneric${boundaryType}`, boundaryType, attributes);
  });

const asList = (modelData: CrashErrorData['modelData']): readonly MonitoredTrip[] =>
  [modelData ?? []].flat().filter((trip) => typeof trip === 'object');

function tripAttributes(modelData: CrashErrorData['modelData'], isMytrips: boolean): Attributes {
  if (isMytrips) {
    const names = asList(modelData).map(({ reservationCode, lastName }) => [reservationCode, lastName]);
    const reservationList = JSON.stringify(Object.fromEntries(names));
    return { reservationList, ...fragmentStringToNewRelic('reservations', reservationList) };
  }
  return modelData ? { modelData: JSON.stringify(asList(modelData).map(tripSummary)) } : {};
}

function crashAttributes(crash: FeatureCrash, fullstory: string): Attributes {
  const { modelData, ...errorData } = crash.errorData;
  // A record among the fields could hold a whole reservation.
  const fields = Object.entries(errorData).filter(([, value]) => typeof value !== 'object');
  return {
    ...customAttributesToNewRelic(Object.fromEntries(fields)),
    boundaryType: errorData.boundaryType,
    flow: crash.flow ?? FLOW.TRAVEL_HUB,
    fullstory,
    isComponentError: 'true',
    lastName: errorData.lastName || '-',
    reservationCode: errorData.reservationCode || '-',
    ...fragmentStringToNewRelic('crashDetail', errorText(crash.error)),
    ...fragmentStringToNewRelic('crashTrace', crash.stackTrace ?? undefined),
    ...tripAttributes(modelData, crash.isMytrips ?? false),
  };
}

/** Records the crash of a feature's screen; the error handler of its boundary. */
export const logCrashErrorCustomEvent = (crash: FeatureCrash): Promise<void> =>
  startTelemetry('crash', async () => {
    const { boundaryType, lastName, reservationCode } = crash.errorData;
    tellTraveller(boundaryType);
    sendFullStoryEvent('InternalError', {
      boundaryType,
      lastName: lastName ?? '-',
      pnrCode: reservationCode ?? '-',
    });
    const attributes = crashAttributes(crash, await getFullStorySessionURL());
    recordCustomEvent(CustomEvents.APP_VIEWS, boundaryType, attributes);
  });
