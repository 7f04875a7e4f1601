import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useAccountNumber } from '@/member/profile/asMember';
import { profileQuery } from '@/member/profile/heldProfile';
import { ProfileDataTravelers } from '@/member/profile/model/ProfileDataTravelers';
import { MEMBER_ID } from '@/member/profile/model/records';
import { capitalize } from '@/reservation/model/vocabulary';

/**
 * One person of the profile, the member unless an id is given. What has been read once counts for as long as the screen
 * is open, even when a reload fails or the login lapses: it stands under a form that is being filled in.
 */
export function useTraveler(travelerId?: string) {
  const { data, isFetching, refetch } = useQuery(profileQuery(useAccountNumber()));
  const [held, setHeld] = useState(data);
  if (data && data !== held) setHeld(data);
  const traveler = held && new ProfileDataTravelers(held).travelerById(travelerId || MEMBER_ID);
  return {
    fullName: capitalize(traveler?.getFullName()),
    isCacheData: held !== undefined,
    isLoading: isFetching,
    refetch: (): void => void refetch(),
    traveler: traveler || undefined,
  };
}
