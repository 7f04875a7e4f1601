import styled from 'styled-components/native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

interface RewardsFloatProps {
  color: string;
  /** How far along the track below it points. */
  percentage?: number;
}

/** Distance of the pointer from the label's left edge; in the middle without one. */
export function pointerOffset(percentage: number): number | undefined {
  if (percentage < 3) return percentage + 4.65;
  if (percentage <= 10) return percentage * 2.65;
  return percentage < 89 ? undefined : percentage - percentage / 2.15;
}

/** A small label with a pointer, for a member who is nearly there. */
export function RewardsFloat({ color, percentage = 0 }: RewardsFloatProps) {
  return (
    <Float>
      <Label style={{ backgroundColor: color }}>
        <TextBase
          copyID="ZQR_REWARDS_ALMOST"
          textType="caption2"
          fontColor="TextVisaVerse"
          maxFontScaling={1.5}
        />
      </Label>
      <Pointer style={{ borderRightColor: color, left: pointerOffset(percentage) }} />
    </Float>
  );
}

const Float = styled.View`
  align-items: center;
  align-self: flex-start;
  margin-bottom: 8px;
`;

const Label = styled.View`
  justify-content: center;
  height: 24px;
  padding: 0 ${HORIZONTAL_PADDING / 2}px;
  border-radius: 4px;
`;

/** A triangle, drawn by the border of a box without size. */
const Pointer = styled.View`
  position: absolute;
  bottom: -15px;
  border: 10px solid transparent;
  border-left-width: 0;
  transform: rotate(-90deg);
`;
