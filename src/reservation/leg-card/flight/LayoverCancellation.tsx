/*
 * Stacks a line with an icon and a description on top of the details of one layover. It works
 * nothing out itself: the caller supplies the icon, the copy and the duration, and the airport and
 * duration go on unchanged to SegmentLayover.
 */
import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { SegmentLayover } from './SegmentLayover';

interface LayoverCancellationProps {
  description: Copy;
  icon: ReactElement;
  arrivalAirport: string;
  layoverDuration: string;
  testID?: string;
}

/** A notice about a stop at which the traveller stays on board. */
export function LayoverCancellation({
  arrivalAirport,
  description,
  icon,
  layoverDuration,
  testID,
}: LayoverCancellationProps) {
  return (
    <Notice testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <LayoutRowContainer alignItems="center" gap={1}>
        {icon}
        <Description>
          <TextBase copyID={description} />
        </Description>
      </LayoutRowContainer>
      <SpacerStyled />
      <SegmentLayover arrivalAirport={arrivalAirport} layoverDuration={layoverDuration} />
    </Notice>
  );
}

/**
 * Adds no style; it groups both parts under one test id and label.
 */
const Notice = styled.View``;

/**
 * React Native does not shrink flex items by default, so without this a long description would run
 * past the edge of the row instead of wrapping.
 */
const Description = styled.View`
  flex-shrink: 1;
  justify-content: center;
`;
