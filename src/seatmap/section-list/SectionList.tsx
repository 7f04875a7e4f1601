import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { sectionsOf } from '../model/seatMapResponse';
import { useSeatMap } from '../screen/SeatMapProvider';
import { SeatSection } from './SeatSection';

/** The sections of a cabin one under the other, in the order of the answer. */
export function SectionList() {
  const { map } = useSeatMap();
  return (
    <ScrollView>
      <Sections>
        {sectionsOf(map).map((section, place) =>
          section.code ? <SeatSection key={`${section.code} - ${place}`} section={section} /> : null,
        )}
      </Sections>
    </ScrollView>
  );
}

const Sections = styled.View`
  gap: ${3 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
`;
