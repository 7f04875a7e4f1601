/*
 * Draws named icons in both themes and checks the canvas size and the colours that come out. Two
 * tables pin single cases, such as forced grounds, unknown names and sizes that are or aren't
 * heeded. The last two tests sweep whole registries, one for colours and references, the other for
 * the sizes reserved while icons load.
 */
import type { ComponentProps } from 'react';
import CustomIcon from './CustomIcon';
import { DarkIcons, LightIcons } from './registry/allIcons';
import { coreIcons } from './registry/coreIcons';
import { waitingSize } from './registry/waitingSize';
import type { ThemeName } from './testing';
import { canvasOf, coloursOf, elementsOf } from './testing';

/**
 * Small letters matter: the lists of colours are compared as exact text, while the drawings write
 * theirs in capitals.
 */
const white = '#ffffff';
const navy = '#020c41';
const pink = '#fa0073';

// The casts to string let names past the type check that would refuse them. The name constructor
// finds nothing because the registries are Maps, which don't look names up on the object
// prototype.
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
  // An undefined side passes through as it is, so those rows expect no canvas; 24 becomes [24,
  // 24].
  expect(canvasOf(elements)).toEqual(side && [side, side]);
  expect(coloursOf(elements)).toEqual(colours);
});

// Asked for 250 by 195, only an icon that resizes obeys, and PassportInfographic stays at 280 by
// 196. LineArtAirplaneRose95 exists on dark ground alone, so the light theme needs forcedDarkColor
// to show it.
test.each<[ThemeName, ComponentProps<typeof CustomIcon>, [number, number] | undefined]>([
  ['dark', { name: 'LaserVisaWhereIsMyNumberInfographic' }, [327, 210]],
  ['light', { name: 'LaserVisaWhereIsMyNumberInfographic', width: 250, height: 195 }, [250, 195]],
  ['dark', { name: 'PassportInfographic', width: 250, height: 195 }, [280, 196]],
  ['dark', { name: 'LineArtAirplaneRose95' }, [95, 95]],
  ['light', { name: 'LineArtAirplaneRose95' }, undefined],
  ['light', { name: 'LineArtAirplaneRose95', forcedDarkColor: true }, [95, 95]],
])('in the %s theme, %j takes the room of %j', (theme, props, canvas) => {
  expect(canvasOf(elementsOf(<CustomIcon {...props} />, theme))).toEqual(canvas);
});

test.each([
  ['dark', DarkIcons],
  ['light', LightIcons],
] as const)('every icon of the %s theme paints something, through masks of its own', (theme, icons) => {
  // Names are collected instead of failing at the first, so one run lists every faulty icon. Each
  // icon is drawn twice, since ids shared between copies show only then.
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
    // An icon is at fault if it paints no colour, if two elements share an id, or if a reference
    // points to an id that isn't there.
    return (
      coloursOf(elements).length === 0 ||
      new Set(ids).size !== ids.length ||
      references.some((reference) => !ids.includes(reference))
    );
  });
  expect(faults).toEqual([]);
});

test('an icon takes the room that was kept for it while the set was loading', () => {
  // Core icons are left out because they never wait for the set.
  const late = [...DarkIcons, ...LightIcons].filter(([name]) => !coreIcons.dark.has(name));
  const sizes = late.map(([name, row]) => {
    const [width, height] = (typeof row === 'function' ? row() : row).size;
    return [name, { width, height }] as const;
  });
  // A name in both themes comes up twice here, and fromEntries folds the two into one.
  const kept = late.map(([name]) => [name, waitingSize(name)] as const);
  expect(Object.fromEntries(kept)).toEqual(Object.fromEntries(sizes));
});
