import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { transformAccountNumberQuitZero } from '@/member/session/accountNumber';
import { setExtraMetrics } from '@/telemetry/checkin/metrics';
import type { FlightDetail } from '../model/FlightDetail';
import type { PassengerRecord } from '../model/record';
import { aPlainYes, confirmed } from './reservationUpdate';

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
  expects: aPlainYes,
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

/** Whether a passenger of the trip, or this one, has the number, with or without the zeros in front. */
export const hasNumber = (trip: FlightDetail, accountNumber: string, nameNumber?: string): boolean =>
  trip.passengers2.some(
    (passenger) =>
      (!nameNumber || passenger.passengerNameNumber === nameNumber) &&
      passenger.getFFNumber() !== '' &&
      transformAccountNumberQuitZero(passenger.getFFNumber()) ===
        transformAccountNumberQuitZero(accountNumber),
  );

/** Writes numbers into the passengers whose they are. */
export const putNumbers =
  (numbers: readonly FFNAssociation[]) =>
  (passenger: PassengerRecord): PassengerRecord => {
    const item = numbers.find((each) => each.passengerNameNumber === passenger.passengerNameNumber);
    if (!item) return passenger;
    const { accountNumber: ffNumber, loyaltyProgram: ffProgram } = item;
    return { ...passenger, passengerInfo: { ...passenger.passengerInfo, ffNumber, ffProgram } };
  };

/** `fetchAddFFNumber` for a trip that the app holds, which has to show the numbers. */
export async function addNumbers(request: AssociationRequest, trip: FlightDetail): Promise<object> {
  let answer = {};
  const numbers = [request.body].flat();
  await confirmed({
    trip,
    changes: `numbers ${numbers.map((item) => item.passengerNameNumber ?? item.accountNumber)}`,
    into: numbers.map(({ accountNumber }) => accountNumber).join(),
    isHarmlessTwice: true,
    send: async () => {
      answer = await fetchAddFFNumber(request);
    },
    shows: (now) => numbers.every((item) => hasNumber(now, item.accountNumber, item.passengerNameNumber)),
    put: putNumbers(numbers),
  });
  return answer;
}
