import { useIsMutating, useMutation } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import type { EligibilityAnswer, EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { FriendsAndFamilyType, MOST_BENEFICIARIES } from '@/extras/benefits/eligibilityFF';
import { eligibilityKey } from '@/extras/benefits/useEligibilityFF';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { confirmed } from '@/reservation/services/reservationUpdate';
import { fetchUpdatePNR } from './fetchUpdatePNR';
import { updatePNRFFTransformer } from './remarks';
import { renewSharing } from './renewSharing';

const { ELIGIBLE, SELECTED, TOP_TIER } = FriendsAndFamilyType;

export const ofType = (
  passengers: readonly EligibilityPassenger[],
  type: keyof typeof FriendsAndFamilyType,
): EligibilityPassenger[] => passengers.filter(({ friendsAndFamilyType }) => friendsAndFamilyType === type);

const areSelected = (nameNumbers: readonly string[], { passengers }: EligibilityAnswer): boolean => {
  const selected = ofType(passengers, SELECTED).map(({ passengerNameNumber }) => passengerNameNumber);
  return nameNumbers.every((nameNumber) => selected.includes(nameNumber));
};

/** What was written holds, also where the reservation could not be read again. */
function keepShared({ reservationCode }: FlightDetail, nameNumbers: readonly string[]): void {
  const key = eligibilityKey(reservationCode);
  const known = queryClient.getQueryData<EligibilityAnswer>(key);
  if (!known || areSelected(nameNumbers, known)) return;
  queryClient.setQueryData<EligibilityAnswer>(key, {
    ...known,
    beneficiariesSelected: true,
    passengers: known.passengers.map((passenger) =>
      nameNumbers.includes(passenger.passengerNameNumber)
        ? { ...passenger, friendsAndFamilyType: SELECTED }
        : passenger,
    ),
  });
}

/**
 * Shares the top-tier member's benefits with these companions. Another phone may have shared in the meantime, so the
 * places are counted anew first; who has the benefits by then needs no second remark.
 */
async function share(trip: FlightDetail, wanted: readonly string[]): Promise<void> {
  const { trip: current, sharing } = await renewSharing(trip);
  if (areSelected(wanted, sharing)) return;

  const named = sharing.passengers.filter(({ passengerNameNumber }) => wanted.includes(passengerNameNumber));
  const eligiblePaxs = ofType(named, ELIGIBLE);
  const selected = ofType(sharing.passengers, SELECTED);
  const isEverybodyFree = eligiblePaxs.length + ofType(named, SELECTED).length === wanted.length;
  if (!isEverybodyFree || selected.length + eligiblePaxs.length > MOST_BENEFICIARIES)
    throw new Error('The benefits can no longer be shared so');

  const [topTierPax] = ofType(sharing.passengers, TOP_TIER);
  const request = updatePNRFFTransformer.toApiModel(Date.now(), {
    currentFlight: current,
    eligiblePaxs,
    topTierPax,
    totalSelectedPaxs: selected.length,
  });
  await confirmed({
    trip,
    changes: `shared with ${wanted}`,
    send: () => fetchUpdatePNR(request),
    shows: (now) =>
      wanted.every((nameNumber) => now.getPaxByNameNumber2(nameNumber)?.hasBeneficiaryTier() === true),
    isThere: async () => areSelected(wanted, (await renewSharing(trip)).sharing),
  });
  keepShared(current, wanted);
}

/**
 * Shares on the current trip; done once the companions have the benefits. What is under way is told on every screen of
 * the trip, also on one that was opened since.
 */
export function useUpdatePNR() {
  const { currentFlight } = useFlightDetail();
  const mutationKey = ['shareBenefits', currentFlight.reservationCode];
  const { mutateAsync } = useMutation({
    mutationKey,
    mutationFn: (eligiblePaxs: readonly EligibilityPassenger[]) =>
      share(
        currentFlight,
        eligiblePaxs.map(({ passengerNameNumber }) => passengerNameNumber),
      ),
  });
  return {
    addSelectedPassengers: mutateAsync,
    isLoading: useIsMutating({ mutationKey }) > 0,
    /** Asked at the press itself, which may come before anything is drawn anew. */
    isUnderWay: (): boolean => queryClient.isMutating({ mutationKey }) > 0,
  };
}
