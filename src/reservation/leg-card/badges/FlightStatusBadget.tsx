import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';

interface FlightStatusBadgetProps {
  text: Copy;
  /** A colour, not a token's name. */
  bgColor: string;
  /** Follows the status: how late the flight is. */
  statusTimeText?: string;
  fontColor?: TextColor;
  /** Colour of the dot before the words; without it there is none. */
  dotColor?: string;
  testID?: string;
}

/** A flight's status as a pill. */
export function FlightStatusBadget({
  bgColor,
  dotColor,
  fontColor = 'TextReversed',
  statusTimeText,
  testID,
  text,
}: FlightStatusBadgetProps) {
  return (
    <FlightStatus $color={bgColor} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      {dotColor && <Dot $color={dotColor} />}
      <Words copyID={text} textType="caption2" fontColor={fontColor}>
        {statusTimeText}
      </Words>
    </FlightStatus>
  );
}

const FlightStatus = styled.View<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 6px;
  max-width: 100%;
  padding: 3px 12px;
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
`;

const Dot = styled.View<{ $color: string }>`
  width: 6px;
  height: 6px;
  border-radius: 3px;
  background-color: ${({ $color }) => $color};
`;

const Words = styled(TextBase)`
  flex-shrink: 1;
`;
