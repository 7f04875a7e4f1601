import { queryClient } from '@/core/cache/queryClient';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { FriendsAndFamilyType } from '@/extras/benefits/eligibilityFF';
import { eligibilityKey } from '@/extras/benefits/useEligibilityFF';
import { hasAnswered } from '@/extras/services/hasAnswered';
import { transformAccountNumber } from '@/member/session/accountNumber';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { ffnAssociation, hasNumber, putNumbers } from '@/reservation/services/fetchAddFFNumber';
import { confirmed, soon } from '@/reservation/services/reservationUpdate';
import { renewSharing } from './renewSharing';

interface NewNumber {
  accountNumber: string;
  currentFlight: FlightDetail;
  /** Who was asked for it. */
  passengerNameNumber?: string;
}

export const addFFNTransformer = {
  /** The request names no passenger: the programme knows whose number it is. */
  toApiModel: ({ accountNumber, currentFlight: { lastName, reservationCode } }: NewNumber) => ({
    bodyRQ: {
      accountNumber: transformAccountNumber(accountNumber),
      loyaltyProgram: 'ZQ',
      pnr: reservationCode,
    },
    lastName,
    reservationCode,
  }),
};

/** Puts a companion's member number on a reservation. */
const fetchAddFFN = service<ReturnType<typeof addFFNTransformer.toApiModel>, object>({
  ...ffnAssociation,
  name: 'addFFN',
  headers: () => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    flow: 'profile',
    pos: 'app',
  }),
  body: ({ bodyRQ }) => bodyRQ,
  event: {
    recorder: 'tripHub',
    when: hasAnswered,
    bodyRQ: ({ bodyRQ }) => bodyRQ,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
  },
});

const sharerIn = (passengers?: readonly EligibilityPassenger[]): EligibilityPassenger | undefined =>
  passengers?.find(({ friendsAndFamilyType }) => friendsAndFamilyType === FriendsAndFamilyType.TOP_TIER);

/**
 * Adds the number. The result is the passenger who shares from now on, where the number has brought somebody of a higher
 * tier. Once the number is there, nothing that fails afterwards takes that back.
 */
export async function updateFFN(number: NewNumber): Promise<EligibilityPassenger | undefined> {
  const key = eligibilityKey(number.currentFlight.reservationCode);
  const before = sharerIn(queryClient.getQueryData<{ passengers: EligibilityPassenger[] }>(key)?.passengers);
  const request = addFFNTransformer.toApiModel(number);
  await confirmed({
    trip: number.currentFlight,
    changes: `numbers ${number.accountNumber}`,
    isHarmlessTwice: true,
    send: () => fetchAddFFN(request),
    shows: (trip) => hasNumber(trip, number.accountNumber),
    put: putNumbers([{ ...request.bodyRQ, passengerNameNumber: number.passengerNameNumber }]),
  });
  const passengers = (await soon(renewSharing(number.currentFlight)))?.sharing.passengers;
  // The service may know of the number minutes later: whoever comes back asks again.
  queryClient.invalidateQueries({ queryKey: key, refetchType: passengers ? 'none' : 'active' });

  const sharer = sharerIn(passengers);
  const isAnother = sharer?.passengerInfo?.ffNumber !== before?.passengerInfo?.ffNumber;
  return before && isAnother ? sharer : undefined;
}
