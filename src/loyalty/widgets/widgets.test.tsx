/*
 * Pins down the numbers the carousel layouts produce, the arc of the progress ring and the order
 * in which an accordion row reports its presses. The layout and ring tests call plain functions on
 * made-up screen widths and render nothing; only the accordion test mounts a component.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderScreen } from '@/testing/render';
import { AccordionAnimated } from './AccordionAnimated';
import { ringOf } from './AnimatedCircularProgress';
import { compareLevelsLayout, defaultLayout, simpleLayout } from './carousel/layouts';

// The last page is one card plus a single padding, as in 238 + 24 = 262 or 250 + 4 = 254, while
// the pages before it keep the full 390.
test.each([
  [{ paddingHorizontal: 24, gapBetweenCards: 8 }, 238, 262],
  [{}, 260, 260],
  [{ paddingHorizontal: 4, gapBetweenCards: 8 }, 250, 254],
])('compared levels with %j are %i wide', (options, cardWidth, lastWidth) => {
  const layout = compareLevelsLayout(5, options, 390);
  expect(layout.cardWidth).toBe(cardWidth);
  expect(layout.pages.map(({ width }) => width)).toEqual([390, 390, 390, 390, lastWidth]);
  expect(layout.pages.map(({ offset }) => offset)).toEqual([0, 390, 780, 1170, 1560]);
});

test('wherever the list rests, the cards stand side by side with the chosen one in view', () => {
  const { cardWidth, pages, restAt } = compareLevelsLayout(
    4,
    { paddingHorizontal: 24, gapBetweenCards: 8 },
    390,
  );
  // A card's place on screen is its page's offset, less the scroll position, plus the shift its
  // motion has at that position. A position that the motion doesn't list gives NaN, so the
  // comparison fails instead of passing by chance.
  const placesAt = (rest: number) =>
    pages.map(
      ({ motion, offset }) => offset - rest + (motion?.shift[motion.offsets.indexOf(rest)] ?? Number.NaN),
    );
  const step = cardWidth + 8;
  const end = restAt.at(-1) ?? 0;
  expect(placesAt(0)).toEqual([24, 24 + step, 24 + 2 * step, 24 + 3 * step]);
  expect(placesAt(780)).toEqual([24 - 2 * step, 24 - step, 24, 24 + step]);
  // At the last rest the right edge of the last card stops one padding short of the screen, at
  // 366.
  expect((placesAt(end).at(-1) ?? 0) + cardWidth).toBe(390 - 24);
  expect(compareLevelsLayout(1, { paddingHorizontal: 24 }, 390).restAt).toEqual([0]);
});

// Two paddings of 24 leave 342 of the 390, so a full-width card moves on by 342 + 8 = 350. At
// three to a page a card is about 108.7 wide, and the fourth comes into view after one step of
// 117, where the list ends. Four to a page all fit, which leaves only the start.
test.each([
  [12, 1, [0, 350, 700, 1050]],
  [6, 2, [0, 350]],
  [4, 3, [0, 117]],
  [3, 4, [0]],
])('four cards of %i columns, %i to a page, rest at %j', (numberOfCols, cardsPerScroll, restAt) => {
  const options = { cardsPerScroll, gapBetweenCards: 8, numberOfCols, paddingHorizontal: 24 };
  expect(simpleLayout(4, options, 390).restAt.map(Math.round)).toEqual(restAt);
});

test.each([
  ['horizontal-center', [-150, 0, 150]],
  ['horizontal-left', [-150, 0, 126]],
  ['normal', [1, 0, 1]],
] as const)('a neighbour in mode %s', (mode, shift) => {
  // In each mode the card is full size at its own offset and shrinks to 0.9 one width to either
  // side; only the shift depends on the mode.
  const [page] = defaultLayout(1, { mode, scaleFactor: 0.9, scaleTranslateX: 50 }, 300).pages;
  expect(page?.motion).toEqual({ offsets: [-300, 0, 300], shift, scale: [0.9, 1, 0.9] });
});

test('a ring leaves open what is missing, and is never more than full', () => {
  // Dividing by the circumference turns the gap into a fraction, so 150 percent must leave 0 and
  // not a negative gap.
  expect(
    [0, 50, 150].map(
      (percentage) => ringOf(100, 20, percentage).percentDiff / ringOf(100, 20, 0).circumference,
    ),
  ).toEqual([1, 0.5, 0]);
});

test('a row opens and closes, and says so', () => {
  const told: string[] = [];
  renderScreen(
    <AccordionAnimated
      renderHeader={() => <Text>Gold</Text>}
      renderItems={() => <Text>A free bag</Text>}
      onTouchExpand={() => told.push('open')}
      onTouchCollapse={() => told.push('closed')}
    />,
  );
  const press = () => fireEvent.press(screen.getByText('Gold'));
  press();
  expect(screen.getByText('A free bag')).toBeTruthy();
  press();
  // The query form returns null for missing text, where `getByText` would throw.
  expect(screen.queryByText('A free bag')).toBeNull();
  expect(told).toEqual(['open', 'closed']);
});
