/*
 * Styles a row directly from its props, without measuring children or giving them cells as the
 * grid row does. The inherited `GridCell` props have no effect on its own style; they are there
 * for a grid row that holds this one as a child.
 */
import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';
import type { ColorToken } from '@/design-system/theme/themes';
import { GAP_SIZE } from './grid';
import type { GridCell } from './gridCell';

/** Spacings count in units of 8; sizes are in points. */
interface LayoutRowContainerProps extends GridCell {
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  backgroundColor?: ColorToken<'Background'>;
  border?: boolean;
  borderRadius?: boolean;
  hasFlexWrap?: boolean;
  hasFlexWrapReverse?: boolean;
  /**
   * Without a number there is no gap at all, unlike the grid row with its fixed gutter of 8.
   */
  gap?: number;
  horizontalSpacing?: number;
  /**
   * Pads top and bottom only: 1 here with a `horizontalSpacing` of 2 gives 8 points above and
   * below and 16 at the sides.
   */
  verticalSpacing?: number;
  flex?: number;
  height?: number;
  width?: number;
}

/**
 * `hasFlexWrap` wins when both flags are set; with neither, the row stays on one line.
 */
const flexWrap = ({ hasFlexWrap, hasFlexWrapReverse }: LayoutRowContainerProps): string => {
  if (hasFlexWrap) return 'wrap';
  return hasFlexWrapReverse ? 'wrap-reverse' : 'nowrap';
};

/** A plain row whose children keep their own widths. */
export const LayoutRowContainer = styled.View<LayoutRowContainerProps>`
  flex-direction: row;
  flex-wrap: ${flexWrap};
  gap: ${({ gap }) => (typeof gap === 'number' ? gap * GAP_SIZE : 0)}px;
  padding: ${({ verticalSpacing = 0, horizontalSpacing = 0 }) =>
    `${verticalSpacing * GAP_SIZE}px ${horizontalSpacing * GAP_SIZE}px`};
  background-color: ${({ theme, backgroundColor }) =>
    backgroundColor ? theme.colors.Background[backgroundColor] : 'transparent'};
  border: ${({ theme, border }) => (border ? `1px solid ${theme.colors.Elements.DividerNavBar}` : '0px')};
  border-radius: ${({ borderRadius }) => (borderRadius ? 4 : 0)}px;
  max-width: 100%;
  ${({ alignItems }) => alignItems && css`align-items: ${alignItems};`}
  ${({ justifyContent }) => justifyContent && css`justify-content: ${justifyContent};`}
  ${({ flex }) => flex !== undefined && css`flex: ${flex};`}
  ${({ height }) => height !== undefined && css`height: ${height}px;`}
  ${({ width }) => width !== undefined && css`width: ${width}px;`}
`;
