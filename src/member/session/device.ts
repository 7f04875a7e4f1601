import { getEnvironment } from '@/core/config/environment';
import { localAddress } from '@/core/config/localAddress';
import { service } from '@/core/requests/service';
import { aText, maybe } from '@/core/validation/expected';
import { vendors } from '@/platform/vendors';
import { genericEvent, logoutErrorRequest } from './sessionEvents';

/** What a login can do without must not keep it waiting; in ms. */
const A_MOMENT = 3000;

/** The bot manager's proof that a person holds the device. */
export async function getSensorData(accountNumber?: string): Promise<string> {
  let value: string;
  try {
    value = await vendors.botManager.getSensorData();
  } catch (error) {
    const reason = `Unexpected error: ${(error as Error | undefined)?.message}`;
    genericEvent({ accountNumber, reason, typeOrService: 'Akamai' });
    throw new Error(reason);
  }
  if (!value) throw new Error('Failed to get sensor data');
  return value;
}

/** The test environments take no header as long as a whole sensor value. */
export const sensorHeader = (sensorData: string): string =>
  ['PROD', 'RELEASE'].includes(getEnvironment()) ? sensorData : sensorData.slice(0, 6000);

const IP_ADDRESS = /^[\da-f.:]+$/i;

const fetchIpAddress = service<void, string, string>({
  name: 'getIp',
  method: 'GET',
  url: () => process.env.EXPO_PUBLIC_IP_ECHO_URL || `${localAddress('IDENTITY')}ip`,
  isTextAnswer: true,
  expects: maybe(aText, ''),
  answer: (text) => {
    const address = text.trim();
    if (!IP_ADDRESS.test(address)) throw new Error('Not found IP');
    return address;
  },
  event: null,
  timeout: A_MOMENT,
});

/** The device's public address; never fails. */
export async function getIpAddress(accountNumber?: string, onFailure?: () => void): Promise<string> {
  try {
    return await fetchIpAddress();
  } catch (err) {
    if (onFailure) onFailure();
    else logoutErrorRequest({ accountNumber, err, eventName: 'getIp' });
    return '127.0.0.1';
  }
}

/** The device's address for a fraud screening, which would rather have none than a made-up one. */
export const getIpOrEmpty = (): Promise<string> => fetchIpAddress().catch(() => '');

const NOT_AVAILABLE = 'NOT_AVAILABLE';

/** Has the device profiled for the fraud screening of a login; never fails. */
export async function threatmetrixValidation(sessionId: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    const result = await Promise.race([
      vendors.deviceRisk.profile(
        sessionId,
        process.env.EXPO_PUBLIC_TMX_HOST ?? '',
        process.env.EXPO_PUBLIC_TMX_KEY ?? '',
      ),
      new Promise<undefined>((resolve) => {
        timer = setTimeout(() => resolve(undefined), A_MOMENT);
      }),
    ]);
    return result?.profile_status === 1 ? result : NOT_AVAILABLE;
  } catch {
    return NOT_AVAILABLE;
  } finally {
    clearTimeout(timer);
  }
}
