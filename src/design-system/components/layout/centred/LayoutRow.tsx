/*
 * Lays children out in the same measured cells as the ordinary grid row, but hands `alignItems` to
 * the cells. The row itself gets no alignment, so its cells stretch to the height of the tallest
 * and can centre their content in it.
 */
import type { PropsWithChildren } from 'react';
import { GridRowStyled } from '../gridRow.styles';
import type { LayoutRowProps } from '../LayoutRow';
import { useGridCells } from '../useGridCells';
import { GridView } from './GridView';

type CentredRowProps = Pick<
  LayoutRowProps,
  'alignItems' | 'backgroundColor' | 'justifyContent' | 'horizontalSpacing' | 'verticalSpacing'
>;

/** A grid row that aligns the content of each cell, not the cells: for cells of unequal height. */
export function LayoutRow({
  children,
  alignItems,
  backgroundColor,
  justifyContent,
  horizontalSpacing,
  verticalSpacing,
}: PropsWithChildren<CentredRowProps>) {
  // `justifyContent` reaches a cell only when it is the sole one; several cells fall back to the
  // centred default.
  const cells = useGridCells(children, horizontalSpacing);
  return (
    <GridRowStyled $backgroundColor={backgroundColor} $verticalSpacing={verticalSpacing}>
      {cells.map(({ width, content }, index) => (
        <GridView
          key={index}
          elemSize={width}
          alignItems={alignItems}
          justifyContent={cells.length === 1 ? justifyContent : undefined}
        >
          {content}
        </GridView>
      ))}
    </GridRowStyled>
  );
}
