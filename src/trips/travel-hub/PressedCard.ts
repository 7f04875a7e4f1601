import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

/** A card of one row that leads somewhere. */
export const PressedCard = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
