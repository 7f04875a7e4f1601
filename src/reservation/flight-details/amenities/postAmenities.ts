import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecordWithAny, aText, maybe } from '@/core/validation/expected';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { ZQ } from '../../model/vocabulary';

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

/** What the aircraft of a flight offers in each of its cabins. */
export const postAmenities = service<AmenitiesRequest, AmenitiesRecord[]>({
  name: 'postAmenities',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'tc/amenities',
  headers: commonHeaders,
  body: (request) => request,
  // Not every aircraft has both cabins.
  expects: aList(
    maybe(
      aRecordWithAny({
        amenitiesSummitCabin: aList(maybe(aText)),
        amenitiesTouristCabin: aList(maybe(aText)),
      }),
    ),
  ),
  event: null,
});
