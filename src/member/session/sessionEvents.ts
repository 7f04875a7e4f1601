import { recordCustomEvent, recordReplayedEvent } from '@/telemetry/monitoring';

interface TokenEvent {
  eventType?: string;
  accountNumber?: string;
  dataLog?: string;
  timeToExpired?: number;
  timeToExpiredComplete?: number;
  timestamp?: number;
}

/** Tells monitoring what happened to a session token; never the token itself. */
export const tokenEvent = async (event: TokenEvent): Promise<void> =>
  recordCustomEvent('tokenEvent', 'tokenEvent', {
    accountNumber: event.accountNumber || '-',
    customEvent: event.eventType ?? '-',
    dataLog: event.dataLog ?? '-',
    timeToExpired: event.timeToExpired || 0,
    timeToExpiredComplete: event.timeToExpiredComplete || 0,
    timestamp: event.timestamp ?? 0,
  });

/** A module of the device has failed: the bot manager, a web view. */
export const genericEvent = ({
  accountNumber = '',
  reason,
  typeOrService,
}: {
  accountNumber?: string;
  reason: string;
  typeOrService: string;
}): Promise<void> =>
  recordReplayedEvent('zqProfileGenericCrash', 'serverError', (fullstoryUrl) => ({
    accountNumber,
    fullstoryUrl,
    reason,
    typeOrService,
  }));

/** A step around a login or a logout has failed. */
export const logoutErrorRequest = async ({
  accountNumber = '',
  err,
  eventName = 'logout',
}: {
  accountNumber?: string;
  err?: unknown;
  eventName?: string;
}): Promise<void> =>
  recordCustomEvent('zqLogoutErrorRequest', 'serverError', {
    accountNumber,
    err: err ? String(err) : '',
    eventName,
  });
