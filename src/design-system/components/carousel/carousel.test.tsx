/*
 * Checks the arithmetic of the dot strip without drawing it, then the drawn carousel by the index
 * that reaches `CarouselDots`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { translate } from '@/core/copy/translate';
import { renderScreen } from '@/testing/render';
import { CarouselDots } from './CarouselDots';
import { Carousels } from './Carousels';
import type { Strip } from './dots';
import { getDotStyle, moveWindow } from './dots';

/**
 * With a margin of 3 on both sides, size 6 takes up 12 and size 4 takes up 10. The colours only
 * tell which config was picked.
 */
const dot = (size: number, color: string) => ({ color, margin: 3, opacity: 1, size });
const looks = {
  maxIndicators: 3,
  activeIndicatorConfig: dot(6, 'current'),
  inactiveIndicatorConfig: dot(6, 'window'),
  decreasingDots: [
    { config: dot(6, 'near'), quantity: 1 },
    { config: dot(4, 'far'), quantity: 1 },
  ],
};

test('the current dot pushes the window along at its ends', () => {
  let strip: Strip = { currentIndex: 0, state: 1, offset: 0 };
  // Each step starts from the strip that the last one returned. From 2 to 3 the place would be 4,
  // so it is held at 3 and one passed dot scrolls the strip by 12; the next adds 10. On the way
  // back nothing scrolls until the place would fall below 1.
  const walk = [1, 2, 3, 4, 3, 2, 1, 0].map((index) => {
    strip = moveWindow(strip, index, looks);
    return `${strip.state}@${strip.offset}`;
  });
  expect(walk).toEqual(['2@0', '3@0', '3@12', '3@22', '2@22', '1@22', '1@12', '1@0']);
  // At place 2 the window spans 3 to 5. Index 0 is three away, beyond both rings, and takes the
  // last one.
  expect(
    [0, 1, 2, 3, 4, 5, 6].map((index) => getDotStyle(looks, index, { currentIndex: 4, state: 2 }).color),
  ).toEqual(['far', 'far', 'near', 'window', 'current', 'window', 'near']);
});

test('a swipe names the card in view, and the arrows step by one as far as the ends', () => {
  const cards = ['A', 'B', 'C', 'D', 'E'].map((name) => <Text key={name}>{name}</Text>);
  renderScreen(<Carousels renderComponents={cards} widthScreen={312} />);
  const page = () => screen.UNSAFE_getByType(CarouselDots).props.currentIndex;
  const press = (id: 'CAROUSEL_NEXT' | 'CAROUSEL_PREVIOUS') =>
    fireEvent.press(screen.getByLabelText(translate(id)));

  press('CAROUSEL_PREVIOUS');
  expect(page()).toBe(0);
  const [list] = screen.UNSAFE_getAllByType(ScrollView);
  if (list) fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 3 * 312 } } });
  expect(page()).toBe(3);
  // The first press reaches the last card, index 4, and the second changes nothing.
  press('CAROUSEL_NEXT');
  press('CAROUSEL_NEXT');
  expect(page()).toBe(4);
});
