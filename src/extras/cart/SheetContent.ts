/*
 * Lays out a sheet's content in a padded column with a double grid gap.
 */
import styled from 'styled-components/native';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';

export const SheetContent = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${GAP_SIZE}px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
