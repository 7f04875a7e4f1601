/*
 * Checks the grid's arithmetic and the layout steps that depend on letter size. Tests first set
 * the window with `onPhone`, then render or calculate, because sizes are read from the device at
 * that moment.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { getTotalWidthByCols } from './grid';
import type { GridCell } from './gridCell';
import { LayoutRow } from './LayoutRow';
import { Breakpoint, useBreakpoint, useIsStacked } from './useBreakpoint';

/**
 * Has no style of its own; it only carries the props that a row reads from its children.
 */
const Box = styled.View<GridCell>``;

function onPhone(width: number, fontScale = 1): void {
  const size = { width, height: 844, scale: 3, fontScale };
  Dimensions.set({ window: size, screen: size });
}

const show = (element: ReactElement) => render(<ThemeScope name="dark">{element}</ThemeScope>);

const BreakpointReader = () => <View testID={useBreakpoint()} />;
const EndsReader = () => <View testID={useIsStacked() ? 'stacked' : 'side by side'} />;

/**
 * Reads the widths of the row's direct children from the rendered tree; `undefined` stands for a
 * cell as wide as its content.
 */
function cellWidths(): (number | undefined)[] {
  const row = screen.toJSON();
  const cells = (row && !Array.isArray(row) && row.children) || [];
  return cells.map((cell) => (typeof cell === 'string' ? undefined : cell.props.style?.width));
}

// On a phone 390 wide a row counts 390 - 48 + 8 = 350, so 6 columns give 175 - 8 = 167. Insets of
// 20 on both sides lower 12 columns from 342 to 302.
test.each([
  [0, 0, 0],
  [-1, 0, 0],
  [6, 0, 167],
  [12, 0, 342],
  [12, 20, 302],
])('%d columns between insets of %d are %d wide', (columns, inset, width) => {
  onPhone(390);
  expect(getTotalWidthByCols(columns, { left: inset, right: inset })).toBeCloseTo(width);
});

// `false` and `null` get no cell, while an empty column keeps its place. Three columns come to
// 79.5 and are expected as 79, since cells are rounded down.
test.each<[string, ReactElement, (number | undefined)[]]>([
  [
    'halves',
    <LayoutRow key="">
      <Box colWidth={6} />
      <Box colWidth={6} />
    </LayoutRow>,
    [167, 167],
  ],
  [
    'halves of a narrowed row',
    <LayoutRow key="" horizontalSpacing={2}>
      <Box colWidth={6} />
      <Box colWidth={6} />
    </LayoutRow>,
    [151, 151],
  ],
  [
    'what is there, empty cells and cells of their own width',
    <LayoutRow key="">
      {false}
      <Box colWidth={3} emptyColumn />
      {null}
      <Box colWidth="auto" />
    </LayoutRow>,
    [79, undefined],
  ],
  [
    'a single child',
    <LayoutRow key="">
      <View />
    </LayoutRow>,
    [342],
  ],
])('a row gives cells to %s', (_, row, widths) => {
  onPhone(390);
  show(row);
  expect(cellWidths()).toEqual(widths);
});

test('the cells of a row fit into it on every phone', () => {
  for (let width = 320; width <= 430; width += 1) {
    // The fraction makes rounding errors show: the columns add up to twelve, so widths rounded up
    // could push the last cell onto a new line.
    onPhone(width + 0.4);
    const { unmount } = show(
      <LayoutRow>
        <Box colWidth={1.2} />
        <Box colWidth={3.5} />
        <Box colWidth={7.3} />
      </LayoutRow>,
    );
    const cells = cellWidths().reduce<number>((sum, cell) => sum + (cell ?? 0), 0);
    expect(cells + 2 * 8).toBeLessThanOrEqual(width + 0.4 - 48);
    unmount();
  }
});

// The pair 1.19 and 1.2 pins the exact scale at which the medium step begins.
test.each([
  [1, Breakpoint.default],
  [1.19, Breakpoint.default],
  [1.2, Breakpoint.medium],
  [1.5, Breakpoint.high],
])('a font scale of %d is the step %s', (fontScale, step) => {
  onPhone(390, fontScale);
  show(<BreakpointReader />);
  expect(screen.getByTestId(step)).toBeTruthy();
});

// The same scale of 1.3 stacks at 320 but not at 390, so width and letter size must both count.
test.each([
  [320, 1, 'side by side'],
  [320, 1.3, 'stacked'],
  [390, 1.3, 'side by side'],
  [390, 1.5, 'stacked'],
])('on a phone %d wide, with letters times %d, the ends of a way stand %s', (width, fontScale, place) => {
  onPhone(width, fontScale);
  show(<EndsReader />);
  expect(screen.getByTestId(place)).toBeTruthy();
});
