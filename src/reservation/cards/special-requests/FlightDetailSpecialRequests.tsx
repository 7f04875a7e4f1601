/*
 * Gathers a leg's special request counts and the way to the flow that handles them, and draws both
 * as a titled section. The hook reads the trip in progress and the component spreads its result
 * straight into `SpecialRequests`, so the hook's keys have to match that component's props.
 */
import styled from 'styled-components/native';
import { navigateFlightDetailsBaggageToSpecialRequest } from '@/core/navigation/navigateFlightDetails';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '../../data/useFlightDetail';
import { useWayTo } from '../useWayTo';
import { SpecialRequests } from './SpecialRequests';

interface RequestsOfLeg {
  legCode: string;
  isNavigatingFromModal?: boolean;
}

export function useFlightDetailSpecialRequestController({
  isNavigatingFromModal = false,
  legCode,
}: RequestsOfLeg) {
  const { currentFlight } = useFlightDetail();
  // The redirect is undefined once the trip has no flight left, and the card then gets no press
  // handler.
  return {
    counterData: currentFlight.getSSRCounterByLegCode(legCode),
    redirectToSpecialRequest: useWayTo((navigation) =>
      navigateFlightDetailsBaggageToSpecialRequest(navigation, isNavigatingFromModal),
    ),
  };
}

/** The help that the party has asked for on a leg; stands in the modal with the leg's details. */
export function FlightDetailSpecialRequests({ legCode }: { legCode: string }) {
  const requests = useFlightDetailSpecialRequestController({ legCode, isNavigatingFromModal: true });
  return (
    <Section>
      <TextBase copyID="TH_SPECIAL_SERVICES_SR_TITLE" textType="title4" role="heading" />
      <SpecialRequests {...requests} testID={`specialRequests_${legCode}`} />
    </Section>
  );
}

const Section = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
