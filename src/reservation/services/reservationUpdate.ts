import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { toSeamlessPath } from '@/core/requests/seamless';
import { aFlag, aRecord } from '@/core/validation/expected';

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
  expects: aRecord({ isUpdated: aFlag.oneOf([true]) }),
} as const;
