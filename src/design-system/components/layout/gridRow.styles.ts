/*
 * Styles the shared line of both grid rows: direction, wrapping, gutter, padding and background.
 * The gutter is the one that the column widths allow for: two halves of 167 and a gap of 8 fill
 * 342.
 */
import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';
import type { ColorToken } from '@/design-system/theme/themes';
import { GAP_SIZE } from './grid';

interface GridRowLook {
  $alignItems?: FlexStyle['alignItems'];
  $justifyContent?: FlexStyle['justifyContent'];
  $backgroundColor?: ColorToken<'Background'>;
  /**
   * Pads all four sides, so 2 takes 32 points from the width left for cells.
   */
  $verticalSpacing?: number;
  $noWrap?: boolean;
}

/** The line that the cells of a grid row stand in. */
export const GridRowStyled = styled.View<GridRowLook>`
  flex-direction: row;
  flex-wrap: ${({ $noWrap }) => ($noWrap ? 'nowrap' : 'wrap')};
  gap: ${GAP_SIZE}px;
  padding: ${({ $verticalSpacing = 0 }) => $verticalSpacing * GAP_SIZE}px;
  width: 100%;
  ${({ $alignItems }) => $alignItems && css`align-items: ${$alignItems};`}
  ${({ $justifyContent }) => $justifyContent && css`justify-content: ${$justifyContent};`}
  ${({ theme, $backgroundColor }) =>
    $backgroundColor && css`background-color: ${theme.colors.Background[$backgroundColor]};`}
`;
