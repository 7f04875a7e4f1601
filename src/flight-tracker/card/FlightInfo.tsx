import type { ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { cardGround } from '@/design-system/theme/cardGround';
import { FlightActions } from './FlightActions';
import { FlightAirports, FlightCities, FlightDates, FlightHeader, FlightTimes } from './rows';
import type { FlightInfoProps } from './useFlightInfo';
import { useFlightInfo } from './useFlightInfo';

/** One flight of the tracker: its status, times and progress. A press anywhere on it leads to its details. */
export function FlightInfo({ onLayout, ...props }: FlightInfoProps & Pick<ViewProps, 'onLayout'>) {
  const card = useFlightInfo(props);
  const { handleAction, handleDetail } = props;
  const flight = (
    <Body>
      <FlightHeader {...card} />
      <FlightCities {...card} />
      <FlightAirports {...card} />
      <FlightTimes {...card} />
      <FlightDates {...card} />
    </Body>
  );
  return (
    <Card role={props.role} onLayout={onLayout}>
      {handleDetail ? (
        // Screen readers and keyboards use the link at the card's foot instead.
        <Area accessible={false} tabIndex={-1} role="none" onPress={handleDetail}>
          {flight}
          <FlightActions {...card} />
        </Area>
      ) : (
        <>
          {flight}
          {handleAction && <FlightActions {...card} />}
        </>
      )}
    </Card>
  );
}

const Card = styled.View`
  ${cardGround}
`;

const Area = styled.Pressable``;

const Body = styled.View`
  gap: 2px;
  min-height: 120px;
  padding: 16px;
`;
