/*
 * Shows origin and destination as city names looked up from their airport codes. A code without a
 * city name falls back to a translated placeholder, so the label also works for a form that is
 * still blank.
 */
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs } from '@/core/copy/translate';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

const DEP_RET_FONT_SCALING = 1.2;

interface DepartureReturnLabelProps {
  departureIATA: string;
  returnIATA: string;
  tripType: string;
}

/** The two cities of a search, with an arrow one way or both. */
export function DepartureReturnLabel({ departureIATA, returnIATA, tripType }: DepartureReturnLabelProps) {
  const { city } = useAirports();
  // A found name is wrapped in `asIs` below, since `copyID` otherwise takes the id of a text.
  const from = city(departureIATA);
  const to = city(returnIATA);
  // Arrow and destination share an inner line, so when the names don't fit side by side the arrow
  // wraps along with the second city. Any trip type other than one way gets the double arrow.
  return (
    <Line>
      <TextBase
        copyID={from ? asIs(from) : 'BKN_SEARCHFLIGHTS_DESTINATION_ORIGIN'}
        textType="headline"
        maxFontScaling={DEP_RET_FONT_SCALING}
        testID="bknHome_lbl_departureCity"
      />
      <Line>
        <CustomIcon
          name={tripType === BookingTripType.OW ? 'SystemRightArrow16' : 'SystemLeftRightArrow16'}
        />
        <TextBase
          copyID={to ? asIs(to) : 'BKN_SEARCHFLIGHTS_DESTINATION_DESTINATION'}
          textType="headline"
          maxFontScaling={DEP_RET_FONT_SCALING}
          testID="bknHome_lbl_returnCity"
        />
      </Line>
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: 8px;
`;
