import styled, { css } from 'styled-components/native';
import { cardGround } from '@/design-system/theme/cardGround';
import { Touchable } from '../buttons/Touchable';
import { GAP_SIZE } from '../layout/grid';

const look = css`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;

/** A card of one row. */
export const RowCard = styled.View`
  ${look}
`;

/** A card of one row that leads somewhere. */
export const PressedCard = styled(Touchable)`
  ${look}
`;
