import styled, { css, useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { moneyLabel } from '@/core/money/money';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { SeatState } from '../model/seatStates';
import { placeOf } from '../select-seat/useSelectSeatModalController';

const CHOSEN = '#FA0073';
const NOT_FREE = '#81859E';

const STATES = {
  free: 'TH_SEATMAP_LIST_FREE',
  taken: 'TH_SEATMAP_LIST_TAKEN',
  barred: 'TH_SEATMAP_LIST_BARRED',
  held: 'TH_SEATMAP_LIST_HELD',
  chosen: 'TH_SEATMAP_LIST_CHOSEN',
} as const;

const MARKS: Partial<Record<SeatState['status'], string>> = { taken: 'X', barred: '–' };

interface SeatProps {
  state: SeatState;
  color?: string;
  sectionName: string;
  hidesPrice?: boolean;
  onPress: (state: SeatState) => void;
}

export function Seat({ color, hidesPrice, onPress, sectionName, state }: SeatProps) {
  const translateNow = useTranslate();
  const { colors } = useTheme();
  const { action, code, holder, seat, status, textInSeat } = state;
  const price = seat.choice?.currency;
  const place = placeOf(state);
  const spoken = [
    code,
    place && translateNow(place),
    sectionName,
    !hidesPrice && action && price?.total && moneyLabel(price.total, price.currencyCode),
    translateNow(STATES[status], { name: holder?.name }),
  ];
  const fills = {
    free: color ?? colors.Seats.Basic,
    taken: NOT_FREE,
    barred: NOT_FREE,
    held: colors.Text.TextReversed,
    chosen: CHOSEN,
  };
  return (
    <SeatStyle
      role="button"
      testID={`seat_${code}`}
      aria-label={spoken.filter(Boolean).join(', ')}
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

/** 40 wide where the row has the room. */
const size = css`
  flex: 1;
  max-width: 40px;
  height: 40px;
  border: 1px solid transparent;
`;

/** Where a row has no seat. */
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
