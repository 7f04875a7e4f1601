import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface EmptyTripsProps {
  title: CopyId;
  description: CopyId;
  onAddTrip?: () => void;
}

/** What stands in the place of a list without trips. */
export const EmptyTrips = ({ description, onAddTrip, title }: EmptyTripsProps) => (
  <Middle>
    <CustomIcon name="LineArtBaggage" />
    <Words>
      <TextBase copyID={title} textType="title3" align="center" role="heading" />
      <TextBase copyID={description} textType="body1" fontColor="TextSeconday" align="center" />
    </Words>
    {onAddTrip && <AppButton copyID="TH_ADD_TRIP_TITLE" onPress={onAddTrip} />}
  </Middle>
);

/** A little above the middle, where the eye looks first. */
const Middle = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: ${3 * GAP_SIZE}px;
  padding: 0 ${HORIZONTAL_PADDING}px 50px;
`;

const Words = styled.View`
  gap: ${GAP_SIZE}px;
`;
