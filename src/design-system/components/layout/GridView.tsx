/*
 * Wraps its children in a view that takes its width and alignment from the caller. The look
 * travels in `$` props, which styled-components uses for the style without passing them on to the
 * native view, while `testID` also yields the accessibility label.
 */
import type { PropsWithChildren } from 'react';
import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';

interface GridViewProps {
  /** Width in points; without it the cell is as wide as its content. */
  elemSize?: number;
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
}

/** A cell of a grid row. */
export function GridView({
  elemSize,
  alignItems,
  justifyContent,
  testID,
  children,
}: PropsWithChildren<GridViewProps>) {
  return (
    <CellStyled
      $width={elemSize}
      $alignItems={alignItems}
      $justifyContent={justifyContent}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
    >
      {children}
    </CellStyled>
  );
}

interface CellLook {
  $width?: number;
  $alignItems?: FlexStyle['alignItems'];
  $justifyContent?: FlexStyle['justifyContent'];
}

/**
 * Width is compared with `undefined`, so a width of 0 still counts; an absent value writes no rule
 * and leaves the platform's default.
 */
const CellStyled = styled.View<CellLook>`
  ${({ $width }) => $width !== undefined && css`width: ${$width}px;`}
  ${({ $alignItems }) => $alignItems && css`align-items: ${$alignItems};`}
  ${({ $justifyContent }) => $justifyContent && css`justify-content: ${$justifyContent};`}
`;
