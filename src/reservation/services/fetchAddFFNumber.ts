import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aGoodStatus } from '@/core/validation/expected';
import { setExtraMetrics } from '@/telemetry/checkin/metrics';

/** Puts a loyalty number on one passenger of a reservation. */
export interface FFNAssociation {
  accountNumber: string;
  loyaltyProgram: string;
  pnr: string;
  /** Without it the service looks for the passenger by the member's name. */
  passengerNameNumber?: string;
  firstname?: string;
  lastname?: string;
  birthday?: string;
}

interface AssociationRequest {
  body: FFNAssociation | FFNAssociation[];
  /** Given by check-in, among whose requests the call is then recorded. */
  checkin?: {
    reservationContext: { lastName: string; reservationCode: string };
    metrics: Parameters<typeof setExtraMetrics>[0];
  };
}

/** What everybody shares who associates a number; they differ in how they say who asks. */
export const ffnAssociation = {
  family: BASEURL.PROFILE,
  method: 'POST',
  path: 'ub/ffnassociation',
  expects: aGoodStatus,
} as const;

/** Associates loyalty numbers with a reservation. The token is the app's own, not a member's. */
export const fetchAddFFNumber = service<AssociationRequest, object>({
  ...ffnAssociation,
  name: 'ffnassociation',
  headers: () => ({
    'Content-Type': 'application/json',
    flow: 'Profile',
    pos: 'app',
    token: process.env.EXPO_PUBLIC_FFN_ASSOCIATION_TOKEN,
  }),
  body: ({ body }) => body,
  event: ({ checkin }) =>
    checkin
      ? {
          recorder: 'general',
          eventType: 'mobileRequestEventsCKI',
          when: ({ status }) => status !== undefined,
          names: () => checkin.reservationContext,
          customAttributes: () => setExtraMetrics(checkin.metrics),
        }
      : { recorder: 'profile', bodyRQ: (_input, _body, { url }) => url },
});
