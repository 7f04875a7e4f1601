/*
 * Shows the stop between two flights as an icon beside the layover words, with an extra hint when
 * the traveller must change airports.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { SegmentLayover } from '../../leg-card/flight/SegmentLayover';

/**
 * A change of airport outranks the plane: with both flags true the warning icon is returned, and
 * isSwitchPlane is not looked at.
 */
export function useLayoverController(isSwitchPlane: boolean, isTransferLeg: boolean): { icon: IconName } {
  if (isTransferLeg) return { icon: 'SystemControlsWarningBlack16' };
  return { icon: isSwitchPlane ? 'SystemSwitchPlane16' : 'SystemStayPlane16' };
}

/** What there is to do between two flights, and for how long. */
export function LayoverComponent(layover: ComponentProps<typeof SegmentLayover>) {
  // Missing flags count as false, which gives the stay-on-plane icon.
  const { isSwitchPlane = false, isTransferLeg = false } = layover;
  const { icon } = useLayoverController(isSwitchPlane, isTransferLeg);
  return (
    <Row>
      <CustomIcon name={icon} />
      <Words>
        <SegmentLayover {...layover} />
        {isTransferLeg && (
          <TextBase
            copyID="BKN_FLIGHTDETAILS_CHANGE_AIRPORT_DESC"
            textType="caption1"
            fontColor="TextSeconday"
          />
        )}
      </Words>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
`;

/**
 * Takes the width left by the icon, so long texts wrap beside it.
 */
const Words = styled.View`
  flex: 1;
  gap: 4px;
`;
