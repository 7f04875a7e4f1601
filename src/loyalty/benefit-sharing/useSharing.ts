/*
 * Sorts the passengers that the eligibility query returns for the current trip by their
 * friends-and-family type, and finds the member among them. The account number is first looked for
 * among the reservation's passengers, and only a match lets the query start. The groups are
 * filtered anew on each render, so they follow the query's data after a `refetch`.
 */
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { FriendsAndFamilyType, MOST_BENEFICIARIES } from '@/extras/benefits/eligibilityFF';
import { useEligibilityFF } from '@/extras/benefits/useEligibilityFF';
import { useAccountNumber } from '@/member/profile/asMember';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';

const { ADD_FFN, ELIGIBLE, SELECTED, TOP_TIER } = FriendsAndFamilyType;

/**
 * With no account at hand nobody matches; without that test, a passenger lacking a number could
 * pass for the member.
 */
const isOf = (account: string, ffNumber = ''): boolean =>
  account !== '' && transformAccountNumber(ffNumber) === account;

/** The passenger of the reservation who has the member's number. */
const isOnTrip = (trip: FlightDetail, account: string): boolean =>
  trip.passengers.some(({ passengerInfo }) => isOf(account, passengerInfo.ffNumber));

/** Who shares their benefits on the current trip, with whom, and who of them is the member. */
export function useSharing() {
  const { currentFlight } = useFlightDetail();
  const account = useAccountNumber();
  // The service is asked on behalf of those who travel.
  const { data, isLoading, refetch } = useEligibilityFF({ startFetching: isOnTrip(currentFlight, account) });
  // Empty until data arrives, and also when `friendsAndFamily` is falsy, whatever passengers came
  // with it.
  const passengers = data?.friendsAndFamily ? data.passengers : [];

  const ofType = (type: string): EligibilityPassenger[] =>
    passengers.filter(({ friendsAndFamilyType }) => friendsAndFamilyType === type);
  // Undefined if nobody has this type; the first one counts if several do.
  const [sharer] = ofType(TOP_TIER);
  const selected = ofType(SELECTED);
  const eligible = ofType(ELIGIBLE);
  const withoutNumber = ofType(ADD_FFN);

  // Leads from the service's entry to the reservation's own passenger by name number.
  const passengerOf = (entry?: EligibilityPassenger): Passenger | undefined =>
    currentFlight.getPaxByNameNumber2(entry?.passengerNameNumber);

  return {
    isLoading,
    refetch,
    passengers,
    sharer,
    selected,
    eligible,
    withoutNumber,
    placesLeft: MOST_BENEFICIARIES - selected.length,
    me: passengers.find(({ passengerInfo }) => isOf(account, passengerInfo?.ffNumber)),
    passengerOf,
    firstNameOf: (entry?: EligibilityPassenger): string => passengerOf(entry)?.getDisplayFirstName() ?? '',
  };
}

export type Sharing = ReturnType<typeof useSharing>;
