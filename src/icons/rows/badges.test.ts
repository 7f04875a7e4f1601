import { colourOf } from '../drawing/colourOf';
import type { Part } from '../drawing/drawing';
import { BadgesIcons } from './badges';

/** What each part is painted in on light ground, with how strongly its mask lets it through. */
const paintsOf = (parts: readonly Part[], strength = 1): [colour: string | undefined, strength: number][] =>
  parts.flatMap((part) => {
    if (!('group' in part)) return [[colourOf(part.fill, { isDark: false, given: {} }), strength]];
    // A mask that counts lightness lets next to nothing through a navy shape.
    return paintsOf(part.group, part.mask && !part.mask.alpha ? 0.05 : strength);
  });

test.each(['Badges180', 'Badges40', 'Badges24', 'BadgesApplewallet'] as const)(
  '%s keeps a white emblem on its navy tile on light ground',
  (name) => {
    expect(paintsOf(BadgesIcons[name].parts)).toEqual([
      ['#020C41', 1],
      ['#FFFFFF', 1],
      ['#FFFFFF', 1],
    ]);
  },
);
