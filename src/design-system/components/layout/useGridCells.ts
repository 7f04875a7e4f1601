import type { ReactElement, ReactNode } from 'react';
import { Children, isValidElement, useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useFrame } from '@/platform/frame';
import { GAP_SIZE, HORIZONTAL_PADDING, MAX_COLUMNS } from './grid';
import type { GridCell } from './gridCell';

interface Cell {
  /** Missing when the cell is as wide as its content. */
  width?: number;
  content: ReactElement | null;
}

/** The cells of a grid row: one for each element among its children, as wide as the element's `colWidth` says. */
export function useGridCells(children: ReactNode, horizontalSpacing = 0): Cell[] {
  const frame = useFrame();
  const insets = useContext(SafeAreaInsetsContext);
  // Each cell gives up a gutter and the last one has none beside it, so the row is one gutter longer.
  const row = frame.width - 2 * (HORIZONTAL_PADDING + (insets?.left ?? 0)) + GAP_SIZE;
  const usable = row - 2 * horizontalSpacing * GAP_SIZE;

  return Children.toArray(children)
    .filter((child) => isValidElement<GridCell>(child))
    .map((child) => {
      const { colWidth = MAX_COLUMNS, emptyColumn } = child.props;
      return {
        // Rounded down: a fraction too much would push the last cell onto the next line.
        width: colWidth === 'auto' ? undefined : Math.floor((usable * colWidth) / MAX_COLUMNS) - GAP_SIZE,
        content: emptyColumn ? null : child,
      };
    });
}
