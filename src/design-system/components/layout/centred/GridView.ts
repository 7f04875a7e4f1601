import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';

interface GridViewProps {
  /** Width in points; without it the cell is as wide as its content. */
  elemSize?: number;
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
}

/** A cell whose content stands in the middle of the row's height unless told otherwise. */
export const GridView = styled.View<GridViewProps>`
  justify-content: ${({ justifyContent = 'center' }) => justifyContent};
  ${({ elemSize }) => elemSize !== undefined && css`width: ${elemSize}px;`}
  ${({ alignItems }) => alignItems && css`align-items: ${alignItems};`}
`;
