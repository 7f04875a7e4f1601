import type { ConsentBody } from '@/member/consent/consentBody';
import type { Endpoint } from '../service';
import { fieldsOf, refuse, succeeded } from '../service';

/** No other service tells of a consent, so the log of calls is all that remains of one. */
export const consentEndpoints: Endpoint[] = [
  {
    service: 'contactability',
    family: 'MYTRIPS',
    method: 'POST',
    path: 'tc/contactability/saveRequest',
    handle: (call) =>
      Array.isArray(fieldsOf<ConsentBody>(call).passengers)
        ? succeeded.withEmptyRecord()
        : refuse(400, 'ERR.TC.CONTACTABILITY.INVALID_REQUEST'),
  },
];
