import { MEMBER_ID } from '@/member/profile/model/records';
import { useProfileData } from '@/member/profile/useProfileData';
import { capitalize } from '@/reservation/model/vocabulary';

/** One person of the profile, the member unless an id is given. A held profile counts even when a reload has failed. */
export function useTraveler(travelerId?: string) {
  const { isCacheData, isFetchingRetrievedProfileData, profileDataTravelersUiModel, refetch } =
    useProfileData();
  const traveler =
    (isCacheData && profileDataTravelersUiModel.travelerById(travelerId || MEMBER_ID)) || undefined;
  return {
    fullName: capitalize(traveler?.getFullName()),
    isCacheData,
    isLoading: isFetchingRetrievedProfileData,
    refetch: (): void => void refetch(),
    traveler,
  };
}
