import styled from 'styled-components/native';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '../layout/grid';

/** The content of a sheet; its children stand 16 apart. */
export const SheetBody = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${GAP_SIZE}px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
