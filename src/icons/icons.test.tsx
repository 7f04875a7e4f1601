import { render } from '@testing-library/react-native';
import type { ComponentProps, ComponentType, ReactElement } from 'react';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import CustomIcon from './CustomIcon';
import { DarkIcons, LightIcons } from './registry/allIcons';
import { coreIcons } from './registry/coreIcons';
import { waitingSize } from './registry/waitingSize';
import * as Icons from './standalone/IconComponents';
import type { StandaloneProps } from './standalone/standaloneIcon';

type Node = ReactTestRendererJSON;
type ThemeName = ComponentProps<typeof ThemeScope>['name'];

/** All elements that an icon is drawn with. */
function elementsOf(icon: ReactElement, theme: ThemeName = 'dark'): Node[] {
  const { toJSON } = render(<ThemeScope name={theme}>{icon}</ThemeScope>);
  const below = (node: Node): Node[] => [
    node,
    ...(node.children ?? []).flatMap((child) => (typeof child === 'string' ? [] : below(child))),
  ];
  return [toJSON() ?? []].flat().flatMap(below);
}

/** Colours of the shapes, without those that only mask others. */
function coloursOf(elements: Node[]): string[] {
  const shapes = elements.filter(({ type }) => /Path|Rect|Circle|Line|Ellipse/.test(type));
  const brushes = shapes.flatMap(({ props }) =>
    (props.propList ?? []).flatMap((name: string) => (/^(fill|stroke)$/.test(name) ? [props[name]] : [])),
  );
  const texts = brushes.flatMap((brush) =>
    typeof brush?.payload === 'number'
      ? [`#${(brush.payload & 0xffffff).toString(16).padStart(6, '0')}`]
      : [],
  );
  return [...new Set(texts)].filter((text) => text !== '#d9d9d9');
}

const canvasOf = ([canvas]: Node[]) => canvas && [canvas.props.bbWidth, canvas.props.bbHeight];

const white = '#ffffff';
const navy = '#020c41';
const pink = '#fa0073';

test.each<[string, ThemeName, ComponentProps<typeof CustomIcon>, number | undefined, string[]]>([
  ['white on dark ground', 'dark', { name: 'SystemControlsClose24' }, 24, [white]],
  ['navy on light ground', 'light', { name: 'SystemControlsClose24' }, 24, [navy]],
  ['as on dark ground', 'light', { name: 'SystemControlsClose24', forcedDarkColor: true }, 24, [white]],
  ['as on light ground', 'dark', { name: 'SystemControlsClose24', forcedLightColor: true }, 24, [navy]],
  [
    'as on light ground, whatever else is forced',
    'dark',
    { name: 'SystemControlsClose24', forcedLightColor: true, forcedDarkColor: true },
    24,
    [navy],
  ],
  [
    'in the given colour, at its own size',
    'dark',
    { name: 'SystemControlsClose24', color: pink, width: 48 },
    24,
    [pink],
  ],
  ['in its own colours', 'dark', { name: 'SystemControlsAddCircle32', color: pink }, 32, ['#035cf7', white]],
  ['with a tile that stands out', 'light', { name: 'SystemQRCodeDefault24' }, 24, [navy, white]],
  ['from the set behind the first screens', 'light', { name: 'SystemSeatsPlus48' }, 48, [navy]],
  ['nothing for a name in other letters', 'dark', { name: 'systemcontrolsclose24' as string }, undefined, []],
  ['nothing for a name that every object has', 'dark', { name: 'constructor' as string }, undefined, []],
])('a named icon is drawn %s', (_, theme, props, side, colours) => {
  const elements = elementsOf(<CustomIcon {...props} />, theme);
  expect(canvasOf(elements)).toEqual(side && [side, side]);
  expect(coloursOf(elements)).toEqual(colours);
});

test.each<[string, ComponentType<StandaloneProps>, StandaloneProps, ThemeName, number[], string]>([
  ['keeps its scale on a larger canvas', Icons.AlertIcon, { width: 36 }, 'dark', [36, 19], white],
  [
    'keeps its colour when a wrapper gives none',
    Icons.AlertIcon,
    { color: undefined },
    'light',
    [18, 19],
    navy,
  ],
  ['grows with its canvas', Icons.AlertRedIcon, { width: 32, height: 33 }, 'dark', [32, 33, 24], '#e93f19'],
  ['takes both sides from its size', Icons.ArrivalAirplaneIcon2, { size: 28 }, 'dark', [28, 28, 24], white],
  ['can refuse a width', Icons.SearchIcon, { width: 30 }, 'dark', [18, 18], white],
  ['can have a colour for null', Icons.CloseIcon, { color: null }, 'dark', [18, 19, 18], navy],
  ['follows the theme of styled parts', Icons.BackIcon, {}, 'light', [24, 24, 24], '#000000'],
  [
    'ignores what it does not heed',
    Icons.BottomNavHome,
    { width: 99, color: pink },
    'light',
    [26, 20, 40.97],
    navy,
  ],
  [
    'takes the ground from its tab bar',
    Icons.BottomNavMyTrips,
    { isDarkTheme: true },
    'light',
    [24, 24],
    white,
  ],
])('an icon imported by itself %s', (_, Icon, props, theme, [width, height, view], colour) => {
  const elements = elementsOf(<Icon {...props} />, theme);
  expect(canvasOf(elements)).toEqual([width, height]);
  expect(elements[0]?.props.vbWidth).toBe(view);
  expect(coloursOf(elements)).toEqual([colour]);
});

test('the icon of the open tab is in full strength, whatever else is asked', () => {
  const opacity = (icon: ReactElement) => elementsOf(icon)[0]?.props.style.at(-1).opacity;
  expect(opacity(<Icons.BottomNavBooking focused opacity={0.2} />)).toBe(1);
  expect(opacity(<Icons.BottomNavBooking opacity={1} />)).toBe(0.5);
});

test('the gauge fills half a circle by the percentage', () => {
  const [canvas, , track, progress] = elementsOf(<Icons.CircleLineIcon filled={50} color={pink} />);
  const half = (Math.PI * canvas?.props.vbWidth) / 2;
  expect(Number(track?.props.strokeDasharray[0])).toBeCloseTo(half);
  expect(Number(progress?.props.strokeDasharray[0])).toBeCloseTo(half / 2);
});

test.each([
  ['dark', DarkIcons],
  ['light', LightIcons],
] as const)('every icon of the %s theme paints something, through masks of its own', (theme, icons) => {
  const faults = [...icons.keys()].filter((name) => {
    const elements = elementsOf(
      <>
        <CustomIcon name={name} color={pink} backgroundColor={white} />
        <CustomIcon name={name} color={pink} backgroundColor={white} />
      </>,
      theme,
    );
    const ids = elements.flatMap(({ props }) => props.name ?? []);
    const references = elements.flatMap(({ props }) => [
      ...[props.mask, props.clipPath, props.filter, props.fill?.brushRef].filter(Boolean),
    ]);
    return (
      coloursOf(elements).length === 0 ||
      new Set(ids).size !== ids.length ||
      references.some((reference) => !ids.includes(reference))
    );
  });
  expect(faults).toEqual([]);
});

test('an icon takes the room that was kept for it while the set was loading', () => {
  const late = [...DarkIcons, ...LightIcons].filter(([name]) => !coreIcons.dark.has(name));
  const sizes = late.map(([name, row]) => {
    const [width, height] = (typeof row === 'function' ? row() : row).size;
    return [name, { width, height }] as const;
  });
  const kept = late.map(([name]) => [name, waitingSize(name)] as const);
  expect(Object.fromEntries(kept)).toEqual(Object.fromEntries(sizes));
});
