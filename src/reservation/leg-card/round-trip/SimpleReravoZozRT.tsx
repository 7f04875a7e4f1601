import styled from 'styled-components/native';
import type { LegEntry } from '../../data/flightDetailLegsSelector';
import { AnimatedProvider } from './AnimatedProvider';
import { RoundTrip } from './RoundTrip';

interface SimpleRoundTripProps {
  legInfo: Pick<LegEntry, 'leg'>[];
  isLoading?: boolean;
  /** Units of 8. */
  horizontalSpacing?: number;
  hideBottomButtons?: boolean;
  disableIropsCurrenFlight?: boolean;
  /** Points. */
  paddingHorizontalContainer?: number;
}

/** The round trip of a summary or a confirmation, whose tabs nothing else on the screen follows. */
// Kept, though nothing uses it yet.
export function SimpleReravoZozRT({
  disableIropsCurrenFlight = false,
  hideBottomButtons = false,
  horizontalSpacing = 2,
  isLoading = false,
  legInfo,
  paddingHorizontalContainer = 25,
}: SimpleRoundTripProps) {
  return (
    <AnimatedProvider>
      <Container $padding={paddingHorizontalContainer}>
        <RoundTrip
          bottomTabSpacing={2}
          disableIropsCurrenFlight={disableIropsCurrenFlight}
          hideBottomButtons={hideBottomButtons}
          horizontalSpacing={horizontalSpacing}
          isExpandTabsToFullWidth
          isLoading={isLoading}
          isRecommendedFlightView
          legInfo={legInfo}
          underlineDetails
          underlineFares
        />
      </Container>
    </AnimatedProvider>
  );
}

const Container = styled.View<{ $padding: number }>`
  padding: 0 ${({ $padding }) => $padding}px;
`;
