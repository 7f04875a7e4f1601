import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { CMSPicture } from '@/reservation/flight-details/CMSPicture';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';

interface HeaderDetailInfoProps {
  /** Ready to be shown; empty while the duration is not known. */
  FLIGHT_TIME_COPYID: string;
  /** Name of the cabin. */
  cabinType?: string;
  /** Path of the icon of the chosen fare, and its colour. */
  fareIcon?: string;
  fareColor?: string;
  hasOperatingCarrier: boolean;
  /** Another airline flies a part of it. */
  hasOtherCarrier: boolean;
  /** Address of the picture of a seat; empty without one. */
  imgUrl: string;
  route?: string;
  /** Leads to more about the cabin. */
  onPress?: () => void;
}

/** What the traveller gets: how long the way is, who flies it, and the seat. */
export function HeaderDetailInfo(props: HeaderDetailInfoProps) {
  const {
    cabinType,
    fareColor,
    fareIcon,
    FLIGHT_TIME_COPYID,
    hasOperatingCarrier,
    hasOtherCarrier,
    onPress,
    route,
    imgUrl,
  } = props;
  return (
    <Header>
      <Words>
        {route && <TextBase copyID={asIs(route)} textType="title3" role="heading" />}
        {FLIGHT_TIME_COPYID !== '' && (
          <TextBase copyID={asIs(FLIGHT_TIME_COPYID)} fontColor="TextSeconday" hasEqualFigures />
        )}
        {hasOperatingCarrier && (
          <TextBase
            copyID={
              hasOtherCarrier ? 'BKN_FLIGHTDETAILS_PARTLY_OPERATED_BY_ZQ' : 'BKN_FLIGHTDETAILS_OPERATED_BY_ZQ'
            }
            fontColor="TextSeconday"
          />
        )}
        {cabinType && (
          <Cabin disabled={!onPress} onPress={onPress}>
            {fareIcon && <SvgIconCached image={fareIcon} width={18} height={18} color={fareColor} />}
            <TextBase copyID={asIs(cabinType)} textType="body2" />
            {onPress && <CustomIcon name="SystemControlsChevronright16" />}
          </Cabin>
        )}
      </Words>
      <CMSPicture uri={imgUrl} width={SEAT} height={SEAT} />
    </Header>
  );
}

const SEAT = 70;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${HORIZONTAL_PADDING}px;
`;

const Words = styled.View`
  flex: 1;
  gap: 4px;
`;

const Cabin = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;
