import styled from 'styled-components/native';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightTravelController } from './useFlightTravelController';

interface FlightTravelProps {
  /** In both views the date stands above the airports, and the line keeps to the airports. */
  isIropsFlow?: boolean;
  isRecommendedFlightView?: boolean;
}

/** More dashes than the widest phone has room for; the rest is cut off. */
const DASHES = Array.from({ length: 24 }, (_, index) => index);

/** The way from one airport to the other: a line behind the plane, dashes before it. */
export function FlightTravelComponent({ isIropsFlow, isRecommendedFlightView }: FlightTravelProps) {
  const { flightStatusColor, paddingAirplaneTop, paddingTop } = useFlightTravelController(
    isIropsFlow,
    isRecommendedFlightView,
  );
  return (
    <Flight aria-hidden>
      <SolidLineContainer paddingTop={paddingTop()}>
        <SolidLine color={flightStatusColor} />
      </SolidLineContainer>
      <AirplaneContainer paddingTop={paddingAirplaneTop()}>
        <CustomIcon name="AirplaneLineProgress" color={flightStatusColor} />
      </AirplaneContainer>
      <DottedLinesContainer flex={0.375} paddingTop={paddingTop()}>
        <DottedLinesContent>
          {DASHES.map((dash) => (
            <DottedLine key={dash} color={flightStatusColor} />
          ))}
        </DottedLinesContent>
      </DottedLinesContainer>
    </Flight>
  );
}

const Row = styled.View`
  flex-direction: row;
`;

// The row is higher than the line in it, and the captions above and below reach into it.
const Flight = styled(Row)`
  align-self: stretch;
  margin: -4px 0;
`;

const RowFlex1 = styled(Row)`
  flex: 1;
`;

const AirplaneContainer = styled.View<{ paddingTop: number }>`
  flex: 0.25;
  align-items: center;
  justify-content: center;
  min-height: ${({ paddingTop }) => paddingTop + 44}px;
  padding-top: ${({ paddingTop }) => paddingTop}px;
`;

const SolidLineContainer = styled.View<{ paddingTop: number }>`
  flex: 0.375;
  padding-top: ${({ paddingTop }) => paddingTop}px;
`;

const SolidLine = styled.View<{ color: string }>`
  border: 1px solid ${({ color }) => color};
`;

const DottedLinesContainer = styled.View<{ flex: number; paddingTop: number }>`
  flex: ${({ flex }) => flex};
  padding-top: ${({ paddingTop }) => paddingTop}px;
`;

const DottedLinesContent = styled(RowFlex1)`
  overflow: hidden;
`;

const DottedLine = styled.View<{ color: string }>`
  flex-shrink: 0;
  width: 4px;
  height: 2px;
  margin-left: 3px;
  background-color: ${({ color }) => color};
`;
