import { skipToken, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { inShell } from '@/core/requests/shells';
import { getStore } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { requestKey } from '@/core/store/requestCache';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { addToCache } from '../../store/amenitiesCacheSlice';
import type { AmenitiesRecord, AmenitiesRequest } from './postAmenities';
import { amenitiesTransformer, postAmenities } from './postAmenities';

/** Asks the service, and has the device keep the answer. */
async function fetchAmenities(params: AmenitiesRequest): Promise<AmenitiesRecord[]> {
  const data = await postAmenities(params);
  getStore().dispatch(addToCache({ data, params }));
  return data;
}

/** One request for all who ask about the same flight, and none without a question. */
export const usePostAmenitiesQuery = (request?: AmenitiesRequest) =>
  useQuery({
    queryKey: ['amenities', request],
    queryFn: request ? () => fetchAmenities(request) : skipToken,
    ...untilItArrives,
    ...inShell('amenities', LIFETIMES.untilTheAppCloses),
  });

/** What the aircraft of a flight offers, from the device until the service has answered. */
export function useAmenities(segment: SegmentUIModel) {
  const request = amenitiesTransformer.toApiModel(segment);
  const { data, isError, isLoading } = usePostAmenitiesQuery(request);
  const stored = useAppSelector((state) =>
    request ? state.amenitiesCacheSlice[requestKey(request)] : undefined,
  ) as AmenitiesRecord[] | undefined;
  return {
    amenities: data ?? stored ?? [],
    isError: isError && !stored,
    isLoading: isLoading && !stored,
  };
}
