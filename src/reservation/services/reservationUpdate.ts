import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { toSeamlessPath } from '@/core/requests/seamless';
import { aGoodStatus } from '@/core/validation/expected';
import { FlightDetail } from '../model/FlightDetail';
import { fetchFLightDetail } from './fetchFLightDetail';

interface Update {
  transactionId: string;
}

/** What every service shares that writes into a reservation; they differ in what they write. */
export const reservationUpdate = {
  family: BASEURL.MYTRIPS,
  method: 'POST',
  path: async () => `tc/reservation/${await toSeamlessPath('update/pnr')}`,
  headers: ({ transactionId }: Update) => ({ ...commonHeaders(), 'x-transactionId': transactionId }),
  body: ({ transactionId: _inTheHeaders, ...body }: Update) => body,
  expects: aGoodStatus,
} as const;

/**
 * Waits for a write into a reservation. One that ends with neither a yes nor a no may have happened: the reservation
 * itself is asked, and the write fails only where that doesn't show it.
 */
export async function confirmed(
  write: Promise<unknown>,
  { lastName, reservationCode }: FlightDetail,
  showsIt: (trip: FlightDetail) => boolean,
): Promise<void> {
  try {
    await write;
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    const record = await fetchFLightDetail({ lastName, pnr: reservationCode }).catch(() => undefined);
    if (!record || !showsIt(new FlightDetail(record))) throw failure;
  }
}
