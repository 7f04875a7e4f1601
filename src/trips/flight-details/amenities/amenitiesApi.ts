import { commonHeaders } from '@/core/requests/conventions';
import { shells } from '@/core/requests/shells';
import { recordsOf } from '../../model/recordModel';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { ZQ } from '../../model/vocabulary';
import { addToCache } from '../../store/amenitiesCacheSlice';

/** The flight whose amenities are asked for; the service takes a list and is given one. */
export type AmenitiesRequest = [
  Pick<
    SegmentUIModel,
    'aircraftType' | 'marketingCarrier' | 'operatingCarrier' | 'operatingFlightCode' | 'segmentCode'
  >,
];

/** Codes of what each cabin of the aircraft offers. */
export interface AmenitiesRecord {
  amenitiesSummitCabin?: string[];
  amenitiesTouristCabin?: string[];
}

export const amenitiesTransformer = {
  /** The question for a flight; undefined for one of another airline, of which the service knows nothing. */
  toApiModel: (segment: SegmentUIModel): AmenitiesRequest | undefined => {
    const { aircraftType, marketingCarrier, operatingCarrier, operatingFlightCode, segmentCode } = segment;
    if (operatingCarrier !== ZQ) return undefined;
    return [{ aircraftType, marketingCarrier, operatingCarrier, operatingFlightCode, segmentCode }];
  },
};

export const { usePostAmenitiesQuery } = shells.amenities.injectEndpoints({
  endpoints: (build) => ({
    postAmenities: build.query<AmenitiesRecord[], AmenitiesRequest>({
      query: (body) => ({ url: 'tc/amenities', method: 'POST', headers: commonHeaders(), body }),
      transformResponse: (body: unknown) => recordsOf<AmenitiesRecord>(body),
      keepUnusedDataFor: Number.POSITIVE_INFINITY,
      onQueryStarted: (params, { dispatch, queryFulfilled }) => {
        queryFulfilled.then(
          ({ data }) => dispatch(addToCache({ data, params })),
          () => undefined,
        );
      },
    }),
  }),
});
