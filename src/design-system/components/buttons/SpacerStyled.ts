import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';

/** An empty block, so many units of 8 high; one unless told otherwise. */
const SpacerStyled = styled.View<{ spacing?: number }>`
  height: ${({ spacing }) => (spacing || 1) * GAP_SIZE}px;
  width: 100%;
`;

export default SpacerStyled;
