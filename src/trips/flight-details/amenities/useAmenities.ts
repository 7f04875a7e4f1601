/*
 * Answers from the query if it has data, else from the stored copy under the same request, else
 * with an empty list.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useAppSelector } from '@/core/store/hooks';
import { requestKey } from '@/core/store/requestCache';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import type { AmenitiesRecord } from './amenitiesApi';
import { amenitiesTransformer, usePostAmenitiesQuery } from './amenitiesApi';

/** What the aircraft of a flight offers, from the device until the service has answered. */
export function useAmenities(segment: SegmentUIModel) {
  const request = amenitiesTransformer.toApiModel(segment);
  // For a flight of another airline the request is undefined, and skipToken keeps the query from
  // being sent.
  const { data, isError, isLoading } = usePostAmenitiesQuery(request ?? skipToken);
  const stored = useAppSelector((state) =>
    request ? state.amenitiesCacheSlice[requestKey(request)] : undefined,
  ) as AmenitiesRecord[] | undefined;
  // A stored answer hides both the failure and the waiting, since there is something to show
  // meanwhile.
  return {
    amenities: data ?? stored ?? [],
    isError: isError && !stored,
    isLoading: isLoading && !stored,
  };
}
