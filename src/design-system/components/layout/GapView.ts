import styled from 'styled-components/native';
import { GAP_SIZE } from './grid';

/** Keeps its children so many units of 8 apart, one unless told otherwise. */
export const GapView = styled.View<{ verticalSpacing?: number }>`
  gap: ${({ verticalSpacing }) => (verticalSpacing || 1) * GAP_SIZE}px;
`;
