import { useTheme } from 'styled-components/native';

/** How the drawing of a flight stands in its row; either flag moves it down by a line of text. */
export function useFlightTravelController(isLowered = false, isLoweredToo = false) {
  const { colors } = useTheme();
  const isLow = isLowered || isLoweredToo;
  return {
    flightStatusColor: colors.Text.TextPrimary,
    paddingAirplaneTop: () => (isLow ? 20 : 0),
    paddingTop: () => (isLow ? 42 : 22),
  };
}
