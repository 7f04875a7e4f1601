import styled, { useTheme } from 'styled-components/native';
import CustomIcon from '@/icons/CustomIcon';

/** More dashes than the widest phone has room for; the rest is cut off. */
const DASHES = Array.from({ length: 24 }, (_, index) => index);

/** The way from one airport to the other: a line behind the plane, dashes before it. */
export function FlightTravelComponent() {
  const color = useTheme().colors.Text.TextPrimary;
  return (
    <Flight aria-hidden>
      <SolidLine color={color} />
      <Airplane>
        <CustomIcon name="AirplaneLineProgress" color={color} />
      </Airplane>
      <DottedLine>
        {DASHES.map((dash) => (
          <Dash key={dash} color={color} />
        ))}
      </DottedLine>
    </Flight>
  );
}

// The row is higher than the line in it, and the captions above and below reach into it.
const Flight = styled.View`
  flex-direction: row;
  align-items: center;
  align-self: stretch;
  height: 44px;
  margin: -4px 0;
`;

const SolidLine = styled.View<{ color: string }>`
  flex: 0.375;
  height: 2px;
  background-color: ${({ color }) => color};
`;

const Airplane = styled.View`
  flex: 0.25;
  align-items: center;
`;

const DottedLine = styled.View`
  flex: 0.375;
  flex-direction: row;
  overflow: hidden;
`;

const Dash = styled.View<{ color: string }>`
  flex-shrink: 0;
  width: 4px;
  height: 2px;
  margin-left: 3px;
  background-color: ${({ color }) => color};
`;
