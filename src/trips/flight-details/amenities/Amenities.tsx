import styled from 'styled-components/native';
import { FARE_FAMILY_CLASS_SUMMIT } from '@/core/reservation/bookingClasses';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { UnavailableContent } from '../UnavailableContent';
import { amenitiesKeyValues } from './amenitiesKeyValues';
import type { AmenitiesRecord } from './postAmenities';
import { useAmenities } from './useAmenities';

/** A flight on offer is seen in one of the cabins. */
type Flight = SegmentUIModel & { bookingCabin?: string };

/** What a flight offers on board; nobody but its own airline can say. */
export const Amenities = ({ segment }: { segment: Flight }) => (
  <Block>
    <TextBase copyID="TH_FLIGHT_DETAIL_AMENITIES_TITLE" textType="footnote" role="heading" />
    {segment.isOperatedByZq() ? (
      <AmenitiesComponent segment={segment} />
    ) : (
      <AmenitiesOtherAirlines operatingCarrier={segment.operatingCarrier} />
    )}
  </Block>
);

const AmenitiesOtherAirlines = ({ operatingCarrier }: { operatingCarrier: string }) => (
  <TextBase
    copyID="TH_FLIGHT_DETAIL_AMENITIES_CODE_SHARE"
    copyIDOptions={{ operatingCarrier }}
    fontColor="TextSeconday"
  />
);

function AmenitiesComponent({ segment }: { segment: Flight }) {
  const { amenities, isError, isLoading } = useAmenities(segment);
  if (isError) return <UnavailableContent text="TH_FLIGHTDETAILS_AMENITIES_ERROR" paddingVertical="8px" />;
  return (
    <SkeletonWrapper isLoading={isLoading} width="100%" height={TWO_LINES}>
      <List>
        {codesOf(segment, amenities).map((code) => {
          const amenity = amenitiesKeyValues.get(code);
          return (
            amenity && (
              <Item key={code}>
                <CustomIcon name={amenity.icon} />
                <TextBase copyID={amenity.copyID} textType="callout1" />
              </Item>
            )
          );
        })}
      </List>
    </SkeletonWrapper>
  );
}

const TWO_LINES = 48;

/** Key of the Summit cabin in the fares of a booking. */
const SUMMIT = 'BUSINESS';

/** What is on offer in the cabin of the flight; where the class is not chosen yet, the cabin on show decides. */
function codesOf({ bookingCabin, bookingClass }: Flight, amenities: readonly AmenitiesRecord[]): string[] {
  const isSummit = bookingClass ? FARE_FAMILY_CLASS_SUMMIT.includes(bookingClass) : bookingCabin === SUMMIT;
  const codes = amenities.flatMap(
    ({ amenitiesSummitCabin, amenitiesTouristCabin }) =>
      (isSummit ? amenitiesSummitCabin : amenitiesTouristCabin) ?? [],
  );
  return [...new Set(codes)];
}

const Block = styled.View`
  gap: ${GAP_SIZE}px;
`;

const List = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${GAP_SIZE}px ${2 * GAP_SIZE}px;
`;

const Item = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;
