/*
 * Shows one offered flight as a scrolling page, with a summary on top and its segments below. The
 * controller turns the props, including the flight's JSON text, into everything both parts need,
 * so this component only shares the result out.
 */
import styled from 'styled-components/native';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { HeaderDetailInfo } from './HeaderDetailInfo';
import { SegmentsDetails } from './SegmentsDetails';
import type { ModalFlightDetailsProps } from './useModalFlightDetailsController';
import { useModalFlightDetailsController } from './useModalFlightDetailsController';

/** The itinerary of one flight that a search offers; the booking flow puts it into a modal of its own. */
export function CustomMdodalFlightDetails(props: ModalFlightDetailsProps) {
  // The cabin is taken out of the rest because it is a key, while the header wants a title. Until
  // the fare catalogue has arrived the title is undefined, and the header leaves the cabin row
  // out.
  const { cabinType, getCabinCopy, isNewBF, leg, ...header } = useModalFlightDetailsController(props);
  return (
    <Container contentContainerStyle={{ paddingBottom: useBarHeight() }}>
      <HeaderDetailInfo {...header} cabinType={getCabinCopy(cabinType)} />
      <SegmentWrapper>
        <SegmentsDetails leg={leg} isNewBF={isNewBF} />
      </SegmentWrapper>
    </Container>
  );
}

const Container = styled.ScrollView`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/**
 * There is no padding at the top because the header already brings its own below itself.
 */
const SegmentWrapper = styled.View`
  padding: 0 ${HORIZONTAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;
