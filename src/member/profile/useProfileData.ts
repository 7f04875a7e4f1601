import { useQuery } from '@tanstack/react-query';
import { useAccountNumber } from './asMember';
import { profileQuery } from './heldProfile';
import { ProfileData } from './model/ProfileData';
import { ProfileDataTravelers } from './model/ProfileDataTravelers';

/** The member's profile; however many screens ask, it is read once. Until it has come the models are empty. */
export function useProfileData() {
  const { data, isError, isFetching, isLoading, refetch } = useQuery(profileQuery(useAccountNumber()));
  return {
    profileDataUiModel: new ProfileData(data?.data),
    profileDataTravelersUiModel: new ProfileDataTravelers(data ?? { data: {} }),
    isLoadingRetrievedProfileData: isLoading,
    isFetchingRetrievedProfileData: isFetching,
    isErrorGetProfileData: isError,
    isCacheData: data !== undefined,
    refetch,
  };
}
