/*
 * Renders the title of the passenger screen: the name, and below it the status of missing details
 * when there is reason to show it. The name comes from the route params, while the status is
 * worked out from the trip and the leg chosen in the reservation flow.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { useRoute } from '@/core/navigation/navigation';
import { useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { TripParams } from '../../routes';
import { StatusIcon, StatusText } from '../row/Status';
import { useMissingInformation } from '../useMissingInformation';

/**
 * Caps how far the system's font size enlarges the two lines, each of which must fit on one line
 * of the header.
 */
const LARGEST = 1.5;
const LARGEST_WHERE_NARROW = 1.2;

/** Names the passenger, and tells what they and the infant on their lap still have to provide for the leg on show. */
export function PassengerDetailsHeader() {
  const { firstName, lastName, nameNumber } = useRoute<TripParams, 'PASSENGER_DETAILS'>().params;
  const { currentLegCode } = useReservationFlow();
  // The row uses the same hook, so both give the same count as long as they are given the same
  // leg.
  const { missingInfoCounter, showStatus } = useMissingInformation(currentLegCode, nameNumber);
  const largest = useIsNarrow() ? LARGEST_WHERE_NARROW : LARGEST;
  return (
    <Titles>
      <TextBase
        copyID={asIs(`${firstName} ${lastName}`)}
        textType="body2"
        textTransform="capitalize"
        align="center"
        numberOfLines={1}
        maxFontScaling={largest}
        role="heading"
      />
      {showStatus && (
        <Line>
          <StatusIcon missingInfoCounter={missingInfoCounter} />
          <StatusText missingInfoCounter={missingInfoCounter} maxFontScaling={largest} numberOfLines={1} />
        </Line>
      )}
    </Titles>
  );
}

const Titles = styled.View`
  align-self: stretch;
`;

/**
 * Stands in for the row's `Status`, which neither centres its line nor passes text limits on.
 */
const Line = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 6px;
`;
