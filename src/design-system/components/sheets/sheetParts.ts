import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';

/** The grab handle of modal sheets. */
export const Indicator = styled.View`
  align-self: center;
  width: 40px;
  height: 3px;
  border-radius: 10px;
  margin: 8px 0;
  background-color: ${({ theme }) => theme.colors.Elements.ControlsDefault};
`;

/** An empty full-width box, `spacing` units of 8 high and padded by `spacingHorizontal` points. */
// Kept, though nothing uses it yet.
export const HorizontalPaddedSpacer = styled.View<{ spacing?: number; spacingHorizontal?: number }>`
  width: 100%;
  height: ${({ spacing }) => (spacing || 1) * GAP_SIZE}px;
  padding: 0 ${({ spacingHorizontal = 0 }) => spacingHorizontal}px;
`;
