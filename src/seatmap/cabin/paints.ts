import type { DefaultTheme } from 'styled-components/native';
import type { SeatState } from '../model/seatStates';
import type { Place } from './placeRow';
import type { Glyph } from './seatGlyphs';
import { placed } from './seatGlyphs';
import type { Shape } from './shapes';

/** The colours of a cabin in one theme. */
export const paintsOf = ({ colors }: DefaultTheme) => ({
  floor: colors.Background.Background1,
  wall: colors.Elements.DivideInPage,
  facility: colors.MAIN_BACKGROUNDS.TOAST,
  exit: colors.Text.TextSuccess,
  ink: colors.Text.TextPrimary,
  quiet: colors.Text.TextSeconday,
  accent: colors.ACCENT_TINTS.ROSA_MEXICANO,
  onAccent: colors.Text.TextInverse,
});

export type Paints = ReturnType<typeof paintsOf>;

export type SeatLook = 'free' | 'taken' | 'barred' | 'accent' | 'companion' | 'blank';

/** How a seat is painted. The accent is for one's own, unless one leaves it, and for what is about to be paid. */
export function lookOf({ action, isOwn, status }: SeatState): SeatLook {
  if (status === 'held') return isOwn && !action ? 'accent' : 'companion';
  return status === 'chosen' ? 'accent' : status;
}

type Layer = Omit<Shape, 'path'> & { part: Exclude<keyof Glyph, 'middle'> };

const solid = (fill: string): Layer[] => [
  { part: 'cushion', fill, stroke: fill, strokeWidth: 1.4 },
  { part: 'frame', fill },
];

/** Each state has a shape of its own beside its colour: open, crossed, locked, or filled and named. */
function layersOf(look: SeatLook, color: string, { accent, ink, quiet }: Paints): Layer[] {
  switch (look) {
    case 'free':
      return [
        { part: 'cushion', fill: color, fillOpacity: 0.22, stroke: color, strokeWidth: 1.4 },
        { part: 'frame', fill: color },
      ];
    case 'taken':
      return [
        { part: 'cushion', fill: quiet, fillOpacity: 0.16 },
        { part: 'frame', fill: quiet, fillOpacity: 0.16 },
        { part: 'cross', stroke: quiet, strokeWidth: 1.4 },
      ];
    case 'barred':
      return [
        { part: 'cushion', stroke: quiet, strokeOpacity: 0.45, strokeWidth: 1 },
        { part: 'frame', fill: quiet, fillOpacity: 0.3 },
        { part: 'lock', stroke: quiet, strokeWidth: 1.2 },
      ];
    case 'blank':
      return [
        { part: 'cushion', fill: quiet, fillOpacity: 0.08 },
        { part: 'frame', fill: quiet, fillOpacity: 0.08 },
      ];
    default:
      return solid(look === 'accent' ? accent : ink);
  }
}

interface PaintedSeat extends Place {
  look: SeatLook;
  /** The colour of its section. */
  color: string;
}

/** All seats that look alike are one path for each of their layers. */
export function seatShapes(seats: readonly PaintedSeat[], paints: Paints): Shape[] {
  const alike = new Map<string, { layers: Layer[]; places: Place[] }>();
  for (const seat of seats) {
    const key = seat.look === 'free' ? seat.color : seat.look;
    const group = alike.get(key) ?? { layers: layersOf(seat.look, seat.color, paints), places: [] };
    group.places.push(seat);
    alike.set(key, group);
  }
  return [...alike.values()].flatMap(({ layers, places }) =>
    layers.map(({ part, ...paint }) => ({
      ...paint,
      path: places.map(({ centre, glyph }) => placed(glyph[part], centre)).join(''),
    })),
  );
}

export const facilityShape = (path: string, { facility }: Paints): Shape => ({
  path,
  fill: facility,
  fillOpacity: 0.42,
});

export const doorShape = (path: string, { exit }: Paints): Shape => ({ path, stroke: exit, strokeWidth: 6 });
