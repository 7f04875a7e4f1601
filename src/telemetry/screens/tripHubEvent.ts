import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';

interface TripHubCustomEvent {
  customAttributes?: Attributes;
  lastName?: string;
  name?: string;
  reservationCode?: string;
  transactionId?: string;
  url?: string;
}

/** Records something that happened to a trip and is neither a request, a view nor a crash. */
export const logReravoZozEvent = ({
  customAttributes,
  lastName = '-',
  name = 'generic',
  reservationCode = '-',
  transactionId = '-',
  url = '-',
}: TripHubCustomEvent): Promise<void> =>
  recordReplayedEvent('reravoZozEvent', name, (fullstoryUrl) => ({
    fullstoryUrl,
    lastName,
    reservationCode,
    transactionId,
    url,
    ...customAttributes,
  }));
