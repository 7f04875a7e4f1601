/*
 * Draws the stop between two flights: an icon, the layover with its length and, if the next flight
 * leaves from another airport, a line of advice.
 */
import styled from 'styled-components/native';
import { timeDuration } from '@/core/dates/tripLabels';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { SegmentLayover } from '../../leg-card/flight/SegmentLayover';
import type { Connection } from './listedFlights';

const iconOf = ({ isSwitchPlane, isTransferLeg }: Connection): IconName => {
  // Has to come first: a transfer to another airport needs the warning, whatever isSwitchPlane
  // says.
  if (isTransferLeg) return 'SystemControlsWarningBlack16';
  return isSwitchPlane ? 'SystemSwitchPlane16' : 'SystemStayPlane16';
};

/** What there is to do between two flights, and for how long. */
export function LayoverComponent({ connection }: { connection: Connection }) {
  // The minutes are taken out because SegmentLayover gets them as a formatted text, while the
  // other fields pass through unchanged. An empty text from timeDuration becomes '0 min'.
  const { minutes, ...between } = connection;
  return (
    <Row>
      <CustomIcon name={iconOf(connection)} />
      <Words>
        <SegmentLayover {...between} layoverDuration={timeDuration(minutes) || '0 min'} isFromDetailsView />
        {connection.isTransferLeg && (
          <TextBase
            copyID="BKN_FLIGHTDETAILS_CHANGE_AIRPORT_DESC"
            textType="caption1"
            fontColor="TextSeconday"
          />
        )}
      </Words>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
`;

const Words = styled.View`
  flex: 1;
  gap: 4px;
`;
