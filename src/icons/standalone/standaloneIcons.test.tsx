/*
 * Renders the standalone icons in a chosen theme and checks the host elements that come out, not
 * the rows they were made from. A table covers how size, view box, theme and the caller's colours
 * combine for single icons. Separate tests cover icons with rules of their own, such as tabs, the
 * gauge and the question mark. The last two walk through the whole `standaloneIcons` record, so an
 * icon added there is checked without a new case.
 */
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { ThemeName } from '../testing';
import { canvasOf, coloursOf, elementsOf } from '../testing';
import { WaterFullIcon } from './cabinIcons';
import { BottomNavBooking, CircleLineIcon } from './IconComponents';
import { WhatsAppIcon } from './laterIcons';
import { CheckedIcon, CircleQuestionIcon } from './markIcons';
import type { StandaloneProps } from './standaloneIcon';
import { standaloneIcons } from './standaloneIcons';

/**
 * Written in lower case with six digits, because `coloursOf` returns that form and the comparison
 * is by text.
 */
const white = '#ffffff';
const navy = '#020c41';
const blue = '#0000e3';
const pink = '#fa0073';
const black = '#000000';

/**
 * Leaving out the third number is an expectation too: the canvas must then have no view box at
 * all.
 */
type Canvas = [width: number, height: number, viewBoxWidth?: number];

// Each row is read as name, props, theme, canvas and colours. In the first one `AlertIcon` gets a
// width of 36 and keeps its own height, so [36, 19] is expected, with no view box and one white
// shape.
test.each<[name: string, props: StandaloneProps, theme: ThemeName, canvas: Canvas, colours: string[]]>([
  // A canvas without a view box keeps the picture at its size, one with a view box makes it grow.
  ['AlertIcon', { width: 36 }, 'dark', [36, 19], [white]],
  ['StandardIcon', { width: 48, height: 48 }, 'dark', [48, 48], [white]],
  ['StandardIcon', { width: 48, height: 48, viewBox: '0 0 24 24' }, 'dark', [48, 48, 24], [white]],
  ['AlertRedIcon2', { width: 32, height: 33 }, 'dark', [32, 33, 20], ['#e93f19']],
  ['ArrivalAirplaneIcon2', { size: 28 }, 'dark', [28, 28, 24], [white]],
  ['SearchIcon', { width: 30 }, 'dark', [18, 18], [white]],
  // Colours follow the theme unless the caller has one, and some whatever he says.
  ['AddCircleIcon', {}, 'dark', [16, 17], [white]],
  ['AddCircleIcon', {}, 'light', [16, 17], [blue]],
  ['AddCircleIcon', { color: pink }, 'light', [16, 17], [pink]],
  ['AddCircleIcon', { color: undefined }, 'light', [16, 17], [blue]],
  ['CabinBenefitIcon', { color: pink }, 'light', [24, 24, 24], [navy]],
  ['ZqPlusSeatIcon', { color: pink }, 'light', [24, 24, 24], [white]],
  ['BackIcon', {}, 'light', [24, 24, 24], [black]],
  ['BottomNavMyTrips', { isDarkTheme: true }, 'light', [24, 24], [white]],
  ['PlatinumIcon', { isDarkTheme: true }, 'light', [66, 25, 66], [white]],
  // Some take the colour of their glyph from the fill.
  ['ArrowDownRefresh', { color: pink }, 'light', [12, 13, 12], [navy]],
  ['ArrowDownRefresh', { fill: pink }, 'light', [12, 13, 12], [pink]],
  ['BottomArrowIcon', { fill: null }, 'dark', [15, 10], [black]],
  // An empty colour is a colour, but not for these.
  ['CloseIcon', { color: null }, 'dark', [18, 19, 18], [navy]],
  ['ScheduledIcon', { color: '' }, 'light', [12, 13, 12], [white]],
  ['CheckedIconBig', { color: '' }, 'dark', [100, 100], ['#60bfb8', white]],
  ['CheckedIconBig', { color: pink }, 'dark', [100, 100], [pink, white]],
  // Nothing shows without a colour of the caller.
  ['ChevronLeft', {}, 'dark', [24, 24], []],
  ['ChevronLeft', { color: pink }, 'dark', [24, 24], [pink]],
  // These heed no props, or few.
  ['BottomNavHome', { width: 99, color: pink }, 'light', [26, 20, 40.97], [navy]],
  ['AddVisaIcon', { width: 24, color: white }, 'dark', [40, 40, 40], [pink]],
  ['AirplaneTicketIcon', { width: 50, viewBox: '0 0 9 9' }, 'dark', [50, 35], [black]],
  ['NotOkCheckinIcon', { width: 0, height: 0, color: white }, 'dark', [39, 38, 39], [pink, '#fcc732', navy]],
])('%s given %j in the %s theme', (name, props, theme, [width, height, view], colours) => {
  // A misspelt name renders nothing, so `canvasOf` gives undefined and the case fails on its size
  // instead of crashing in the renderer.
  const Icon = standaloneIcons[name] ?? (() => null);
  const elements = elementsOf(<Icon {...props} />, theme);
  expect(canvasOf(elements)).toEqual([width, height]);
  expect(elements[0]?.props.vbWidth).toBe(view);
  // Order matters here: colours come in the order in which they are first painted, without
  // repeats, so a disc's colour stands before that of the mark on it.
  expect(coloursOf(elements)).toEqual(colours);
});

/**
 * The style may be a nested array, and flattening gives the values that win in the end.
 */
const styleOf = (icon: ReactElement) => StyleSheet.flatten(elementsOf(icon)[0]?.props.style);

test('the icon of the open tab is in full strength, whatever else is asked', () => {
  // `StandalonePicture` spreads the tab's opacity after the caller's props, so 0.2 loses to 1 on
  // the open tab, and 1 loses to 0.5 on a closed one.
  expect(styleOf(<BottomNavBooking focused opacity={0.2} />)).toMatchObject({ opacity: 1 });
  expect(styleOf(<BottomNavBooking opacity={1} />)).toMatchObject({ opacity: 0.5 });
});

test('a style of the caller takes the place of the margin beside a messenger', () => {
  expect(styleOf(<WhatsAppIcon marginRight={8} />)).toMatchObject({ marginRight: 8 });
  // The caller's style is not merged with the margin: once `style` is given, `marginRight` is gone
  // altogether.
  expect(styleOf(<WhatsAppIcon marginRight={8} style={{ top: 6 }} />)).not.toHaveProperty('marginRight');
});

test('the gauge fills half a circle by the percentage', () => {
  const [canvas, , track, progress] = elementsOf(<CircleLineIcon filled={50} color={pink} />);
  // The view box width serves as the diameter, so half the circumference is π × width / 2. For a
  // width of 100 the track would be about 157.08 long, and at 50 percent the progress half of
  // that, 78.54.
  const half = (Math.PI * canvas?.props.vbWidth) / 2;
  expect(Number(track?.props.strokeDasharray[0])).toBeCloseTo(half);
  expect(Number(progress?.props.strokeDasharray[0])).toBeCloseTo(half / 2);
});

test('the disc behind a check mark fits its canvas', () => {
  // The canvas is 20 by 16, so the centre is 10, 8, and the radius 6.4 is 0.4 of the height, the
  // smaller side here. The width is given as text on purpose: it must still be reckoned with as a
  // number.
  const [, , disc] = elementsOf(<CheckedIcon backgroundColor="#fff" width="20" height={16} />);
  expect(disc?.props).toMatchObject({ cx: 10, cy: 8, r: 6.4 });
});

test('a question mark is faint until an opacity is given, which then counts twice', () => {
  // Reads the canvas opacity and the glyph's own as a pair. With 0.5 on both, the glyph ends up at
  // 0.5 × 0.5 = 0.25.
  const strengths = (icon: ReactElement) => {
    const [canvas, , glyph] = elementsOf(icon);
    return [StyleSheet.flatten(canvas?.props.style).opacity, glyph?.props.opacity];
  };
  expect(strengths(<CircleQuestionIcon />)).toEqual([undefined, 0.2]);
  expect(strengths(<CircleQuestionIcon opacity={0.5} />)).toEqual([0.5, 0.5]);
});

test('every icon that is imported by itself paints something once it has a colour', () => {
  // `coloursOf` sees plain colours alone, so a fill that refers to a brush, such as a gradient,
  // has to be looked for separately.
  const isEmpty = (icon: ReactElement) => {
    const elements = elementsOf(icon);
    return coloursOf(elements).length === 0 && !elements.some(({ props }) => props.fill?.brushRef);
  };
  // The colour is passed because some icons, `ChevronLeft` among them, paint nothing without one.
  const empty = Object.entries(standaloneIcons).filter(([, Icon]) => isEmpty(<Icon color={pink} />));
  expect(empty.map(([name]) => name)).toEqual([]);
});

test('a recording tells every icon from the others', () => {
  const tagsOf = (Icon: ComponentType) =>
    elementsOf(<Icon />).find(({ props }) => props.fsAttribute)?.props.fsAttribute;
  // One component can be exported under two names, as `NotOkCheckinIcon` and `SvgComponent` are;
  // the set counts it once.
  const icons = [...new Set(Object.values(standaloneIcons))];
  // Files are compared because two icons may share a component name, as the black and white
  // rewards bars do. An icon without a tag adds nothing to the list, so the count below falls
  // short and the test fails.
  const files = icons.flatMap((Icon) => tagsOf(Icon)?.['data-source-file'] ?? []);
  expect(new Set(files).size).toBe(icons.length);
  expect(tagsOf(WaterFullIcon)).toEqual({
    'data-fs-element': 'WaterFullIcon',
    'data-source-file': 'WatherFullIcon',
  });
});
