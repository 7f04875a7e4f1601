import styled, { css, useTheme } from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { SeatState } from '../model/seatStates';

const CHOSEN = '#FA0073';
const NOT_FREE = '#81859E';

const MARKS: Partial<Record<SeatState['status'], string>> = { taken: 'X', barred: '–' };

interface SeatProps {
  state: SeatState;
  color?: string;
  /** What a screen reader says of the seat. */
  label: string;
  onPress: (state: SeatState) => void;
}

export function Seat({ color, label, onPress, state }: SeatProps) {
  const { colors } = useTheme();
  const { action, code, status, textInSeat } = state;
  const fills = {
    free: color || colors.Seats.Basic,
    taken: NOT_FREE,
    barred: NOT_FREE,
    held: colors.Text.TextReversed,
    chosen: CHOSEN,
  };
  return (
    <SeatStyle
      role="button"
      testID={`seat_${code}`}
      aria-label={label}
      disabled={!action}
      onPress={() => onPress(state)}
      $fill={fills[status]}
      $border={status === 'held' ? CHOSEN : fills[status]}
    >
      <TextBase textType="footnote" fontColor="TextInverse" maxFontScaling={1}>
        {MARKS[status] ?? textInSeat.split('\n')[0]}
      </TextBase>
    </SeatStyle>
  );
}

/** A place in a row: 40 wide, or narrower where the row lacks the room. */
const size = css`
  flex: 1;
  max-width: 40px;
  height: 40px;
  border: 1px solid transparent;
`;

/** A place that is kept empty where a row has no seat. */
export const Place = styled.View`
  ${size}
`;

const SeatStyle = styled.Pressable<{ $fill: string; $border: string }>`
  ${size}
  align-items: center;
  justify-content: center;
  border-color: ${({ $border }) => $border};
  border-radius: 5px;
  background-color: ${({ $fill }) => $fill};
`;
