import { Services } from '@/core/config/urls';
import { ServiceFailure } from '@/core/requests/failure';
import { contains } from '@/core/validation/contains';
import { Events } from '@/telemetry/analytics/vocabulary';
import { bookingErrorEvent } from '@/telemetry/booking/events';
import { postRequestEvent } from '@/telemetry/requests/profile';
import { refusalOf } from '../../session/refusal';
import { retreiveErrorMessage } from '../../session/useErrorMessageViewModel';
import { asMember, isLoggedInAs } from '../asMember';
import { doubtProfile, lookAfter, readProfile, refreshProfile } from '../heldProfile';
import type { ProfileAnswer } from '../model/records';
import type { WriteMethod } from '../services';
import { SERVICE_NAME, WRITE_NAMES, writeProfile } from '../services';
import type { ProfileBody } from './mappers';

interface Reporting {
  subFunnel: string;
  /** A booking goes on without the profile: only analytics hears of the failure. */
  hasBookingError?: boolean;
}

const told = new WeakSet<object>();

/** Whether the member has read of this failure, so that a form need not tell it again. */
export const isTold = (failure: unknown): boolean => told.has(Object(failure));

/** Tells the member of a failure, but not whoever holds the phone after a logout. */
export function reportFailure(
  accountNumber: string,
  error: unknown,
  { hasBookingError, subFunnel }: Reporting,
): void {
  if (!hasBookingError) {
    if (!isLoggedInAs(accountNumber)) return;
    told.add(Object(error));
    retreiveErrorMessage(error, subFunnel, Services.PROFILE);
    return;
  }
  const { httpCode, reason } = refusalOf(error);
  bookingErrorEvent(Events.ERROR, subFunnel, {
    errorCode: httpCode ?? (error instanceof ServiceFailure ? error.status : undefined),
    errorDesc: reason ?? (error instanceof Error ? error.message : undefined),
  });
}

/** Records a call that failed for want of a token: it was never sent, so its service has not recorded it. */
export function recordUnsent(
  error: unknown,
  accountNumber: string,
  method: string,
  eventName?: string,
): void {
  if (error instanceof ServiceFailure) return;
  postRequestEvent({
    bodyRQ: { accountNumber },
    eventName,
    isError: true,
    method,
    response: null,
    service: SERVICE_NAME,
  });
}

interface Write {
  body: ProfileBody;
  method: WriteMethod;
  eventName?: string;
}

/** One request, after which the held profile is up to date. Where its answer is lost, the profile tells what happened. */
export async function sendProfile(
  accountNumber: string,
  { body, method, eventName = WRITE_NAMES[method] }: Write,
): Promise<ProfileAnswer> {
  const before = JSON.stringify(readProfile(accountNumber));
  try {
    const answer = await asMember(
      accountNumber,
      (member) => writeProfile[method]({ ...member, body, eventName }),
      {
        refused: WRITE_NAMES[method],
      },
    );
    // Where it can't be read again, what the answer leaves out is as it was.
    await refreshProfile(accountNumber, (held) => ({ ...answer, data: { ...held?.data, ...answer.data } }));
    return answer;
  } catch (error) {
    recordUnsent(error, accountNumber, method, eventName);
    const now = await lookAfter(error, accountNumber);
    if (now && JSON.stringify(now) !== before && contains(now.data, body.data)) return now;
    // A slow service may yet store it, and a second try must not add it again.
    if (now) doubtProfile(accountNumber);
    throw error;
  }
}

/** Sends one request, and tells the member of a failure. */
export const updateProfile = (accountNumber: string, options: Write & Reporting): Promise<ProfileAnswer> =>
  sendProfile(accountNumber, options).catch((error) => {
    reportFailure(accountNumber, error, options);
    throw error;
  });

/** `updateProfile` for a component that takes its calls from hooks. */
// Kept, though nothing uses it yet.
export const useUpdateProfile = () => ({ updateProfile });
