/*
 * Draws the on-board offer of one flight as a titled block. The controller hook turns the segment
 * into amenity records, a booking class and load flags, and the block picks one body from them:
 * the text for another carrier, the error text, or the icon list. For the list, the class selects
 * a cabin, and that cabin's codes are looked up in amenitiesKeyValues.
 */
import styled from 'styled-components/native';
import { FARE_FAMILY_CLASS_SUMMIT } from '@/core/reservation/bookingClasses';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { UnavailableContent } from '../UnavailableContent';
import { AmenitiesIcons, amenitiesKeyValues } from './amenitiesKeyValues';
import type { AmenitiesRecord } from './postAmenities';
import type { SegmentInCabin } from './useAmenitiesController';
import { useAmenitiesController } from './useAmenitiesController';

/** What a flight offers on board; nobody but its own airline can say. */
export function Amenities({ segment }: { segment: SegmentInCabin }) {
  // For another carrier useAmenities builds no request, so the error line does not join the
  // code-share text.
  const { amenities, bookingClass, isError, isLoading, isOperatedByZQ, operatingCarrier } =
    useAmenitiesController(segment);
  return (
    <Block>
      <TextBase copyID="TH_FLIGHT_DETAIL_AMENITIES_TITLE" textType="footnote" role="heading" />
      {!isOperatedByZQ && <AmenitiesOtherAirlines operatingCarrier={operatingCarrier} />}
      {isError && <UnavailableContent text="TH_FLIGHTDETAILS_AMENITIES_ERROR" paddingVertical="8px" />}
      {isOperatedByZQ && !isError && (
        <AmenitiesComponent amenitiesInfo={amenities} bookingClass={bookingClass} loading={isLoading} />
      )}
    </Block>
  );
}

/**
 * The code-share sentence needs a carrier to fill in; with an empty one the general error text
 * takes its place.
 */
const AmenitiesOtherAirlines = ({ operatingCarrier }: { operatingCarrier: string }) => (
  <TextBase
    copyID={operatingCarrier ? 'TH_FLIGHT_DETAIL_AMENITIES_CODE_SHARE' : 'TH_FLIGHTDETAILS_AMENITIES_ERROR'}
    copyIDOptions={{ operatingCarrier }}
    fontColor="TextSeconday"
  />
);

interface AmenitiesComponentProps {
  amenitiesInfo: readonly AmenitiesRecord[];
  bookingClass: string;
  loading: boolean;
}

/**
 * Height held by the skeleton while an answer is awaited. An answer already stored on the device
 * keeps isLoading false, so its icons show at once.
 */
const TWO_LINES = 48;

const AmenitiesComponent = ({ amenitiesInfo, bookingClass, loading }: AmenitiesComponentProps) => (
  <SkeletonWrapper isLoading={loading} width="100%" height={TWO_LINES}>
    <AmenitiesIconComponent amenitiesData={amenitiesInfo} bookingClass={bookingClass} />
  </SkeletonWrapper>
);

interface AmenitiesIconProps {
  amenitiesData: readonly AmenitiesRecord[];
  bookingClass: string;
}

/** What there is in the cabin in which the class is flown; a code without words is left out. */
function AmenitiesIconComponent({ amenitiesData, bookingClass }: AmenitiesIconProps) {
  const cabin = FARE_FAMILY_CLASS_SUMMIT.includes(bookingClass)
    ? 'amenitiesSummitCabin'
    : 'amenitiesTouristCabin';
  // The Set drops codes repeated across records and keeps the order of first sight. Records with
  // ['WF', 'USB'] and ['USB', 'QQ'] give WF, USB, QQ; QQ has no entry in the map, so two items
  // remain. Without this step a repeated code would repeat its copyID, which is the React key
  // below.
  const codes = new Set(amenitiesData.flatMap((record) => record[cabin] ?? []));
  const amenities = [...codes].flatMap((code) => amenitiesKeyValues.get(code) ?? []);
  return (
    <List>
      {amenities.map(({ copyID, icon }) => (
        <Item key={copyID}>
          <CustomIcon name={AmenitiesIcons[icon]} />
          <Name copyID={copyID} textType="callout1" />
        </Item>
      ))}
    </List>
  );
}

const Block = styled.View`
  gap: ${GAP_SIZE}px;
`;

const List = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  row-gap: ${GAP_SIZE}px;
  column-gap: ${2 * GAP_SIZE}px;
`;

const Item = styled.View`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  gap: 6px;
`;

/**
 * React Native text does not shrink in a row by default; this lets a long name wrap beside its
 * icon within the item's maximum width.
 */
const Name = styled(TextBase)`
  flex-shrink: 1;
`;
