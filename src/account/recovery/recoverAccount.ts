/*
 * Asks the service to mail a forgotten member number to whoever matches a birth date and an e-mail
 * address. The view model first tries to get the sensor value for that address, then sends the
 * request with or without it.
 */
import { useMutation } from '@tanstack/react-query';
import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aGoodStatus } from '@/core/validation/expected';
import { getSensorData, sensorHeader } from '@/member/session/device';
import { logoutErrorRequest } from '@/member/session/sessionEvents';

export interface RecoverAccountPayload {
  /** "YYYY-MM-DD" */
  birthDate: string;
  email: string;
}

/** Has a forgotten member number sent to the member's address. */
export const recoverAccount = service<{ payload: RecoverAccountPayload; sensorData?: string }>({
  name: 'RecoverAccount',
  family: BASEURL.PROFILE,
  method: 'POST',
  path: 'uc/recoveraccount',
  headers: ({ sensorData }) => ({ 'Content-Type': 'application/json', 'X-acf-sensor-data': sensorData }),
  // The sensor value stays out of the body and travels in the header alone.
  body: ({ payload }) => payload,
  expects: aGoodStatus,
  event: { recorder: 'profile', bodyRQ: (argument) => argument },
});

/** Unlike a login, this request goes out without the bot manager's value too. */
async function sensorDataFor(email: string): Promise<string | undefined> {
  try {
    // The await has to stand inside the try, or a rejection would pass the catch and stop the
    // request.
    return sensorHeader(await getSensorData(email));
  } catch (err) {
    // No member number is known at this point, so the address fills its field.
    logoutErrorRequest({ accountNumber: email, err, eventName: 'recoverAccountAkamai' });
    return undefined;
  }
}

export function useRecoverAccountViewModel() {
  // handleRecoverAccount rejects when the request fails, so its caller has to catch.
  const { isError, isPending, isSuccess, mutateAsync } = useMutation({
    mutationFn: async (payload: RecoverAccountPayload) =>
      recoverAccount({ payload, sensorData: await sensorDataFor(payload.email) }),
  });
  return { handleRecoverAccount: mutateAsync, isError, isLoading: isPending, isSuccess };
}
