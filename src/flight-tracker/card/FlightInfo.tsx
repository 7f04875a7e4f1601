import styled from 'styled-components/native';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { FlightActions } from './FlightActions';
import { FlightAirports, FlightCities, FlightDates, FlightHeader, FlightTimes } from './rows';
import type { FlightInfoProps } from './useFlightInfo';
import { useFlightInfo } from './useFlightInfo';

/** One flight of the tracker: its status, times and progress. */
export function FlightInfo(props: FlightInfoProps) {
  const card = useFlightInfo(props);
  return (
    <Card role={props.role}>
      <Body>
        <FlightHeader {...card} />
        <FlightCities {...card} />
        <FlightTimes {...card} />
        <FlightAirports {...card} />
        <FlightDates {...card} />
      </Body>
      {(props.handleAction || props.handleDetail) && <FlightActions {...card} />}
    </Card>
  );
}

const Card = styled.View`
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Body = styled.View`
  gap: 2px;
  min-height: 120px;
  padding: 16px;
`;
