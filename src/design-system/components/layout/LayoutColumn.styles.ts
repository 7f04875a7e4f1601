import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';

interface ColumnHeight {
  height?: number;
  /** Lets the column grow with its content, as large text needs. */
  minHeight?: number;
}

const columnHeight = ({ height, minHeight }: ColumnHeight) => {
  if (height !== undefined) return css`height: ${height}px;`;
  if (minHeight !== undefined) return css`min-height: ${minHeight}px;`;
  return css`flex: 1 1 auto;`;
};

/** A column as high as told, or as its surroundings leave room for. */
export const LayoutColumnStyled = styled.View<ColumnHeight>`
  width: 100%;
  ${columnHeight}
`;

/** Spreads the column's children over its height. */
export const LayoutColumnAlignment = styled.View<{ alignColumns?: FlexStyle['justifyContent'] }>`
  flex-grow: 1;
  width: 100%;
  justify-content: ${({ alignColumns = 'space-between' }) => alignColumns};
`;
