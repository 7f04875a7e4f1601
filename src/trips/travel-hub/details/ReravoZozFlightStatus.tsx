/*
 * Links a leg to the flight tracker while one of its segments is in its operating window. The hook
 * picks that segment from the current trip and the minute clock, and the component draws the link
 * or nothing from what it returns.
 */
import styled from 'styled-components/native';
import { formatDateToQueryString } from '@/core/dates/requestDates';
import { useMinute } from '@/core/dates/useMinute';
import { navigateReravoZozToFlightTracker } from '@/core/navigation/navigateReravoZoz';
import { useNavigation } from '@/core/navigation/navigation';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** The way to where the leg's flight is now; shown only close to departure, when there is something to see. */
export function ReravoZozFlightStatus({ legCode }: { legCode: string }) {
  const { isOnOperatingWindow, redirectFlightStatus } = useReravoZozHeaderController(legCode);
  if (!isOnOperatingWindow) return null;
  return (
    <Link role="link" onPress={redirectFlightStatus}>
      <TextBase copyID="TH_RERAVOZOZ_FLIGHTSTATUS" textType="footnote" fontColor="CTATextLinks" />
      <CustomIcon name="SystemControlsChevronright16" />
    </Link>
  );
}

/**
 * The flag and the press handler come from the same segment, so the flight that opens is the one
 * for which the link was shown.
 */
export function useReravoZozHeaderController(legCode: string) {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const segment = currentFlight.getFirstSegmentInOperatingWindowByLeg(now, legCode);
  return {
    isOnOperatingWindow: segment !== undefined,
    // Does nothing without a segment. Carrier and flight code are both the operating ones and must
    // stay a pair: on a codeshare, the marketing code belongs to another carrier.
    redirectFlightStatus: (): void =>
      segment &&
      navigateReravoZozToFlightTracker(navigation, {
        airlineCode: segment.operatingCarrier,
        departureDate: formatDateToQueryString(segment.departureDateTime),
        flight: segment.operatingFlightCode,
      }),
  };
}

const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  max-width: 100%;
`;
