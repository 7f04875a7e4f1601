/** Size of the canvas that the landscapes are drawn on. A flat picture shows its lower part, a tall one all of it. */
export const WIDTH = 360;
export const HEIGHT = 200;

/** One outline of a landscape, in the colour that it has close by and in plain daylight. */
export interface Shape {
  path: string;
  color: string;
  /** 0 is close by, 1 has vanished in the haze of the horizon. */
  distance?: number;
  /** Shines by itself, whatever the light. */
  isLit?: boolean;
  opacity?: number;
  /** Width of the line, for a shape that is drawn as one. */
  line?: number;
}

/** Numbers from 0 to 1 by chance. */
export type Chance = () => number;

/** A row of chances that is the same each time for the same text. */
export function chanceOf(text: string): Chance {
  let seed = 0x811c9dc5;
  for (const letter of text) seed = Math.imul(seed ^ letter.charCodeAt(0), 0x01000193);
  return () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export const between = (chance: Chance, from: number, to: number): number => from + chance() * (to - from);

export const pick = <Item>(chance: Chance, items: readonly [Item, ...Item[]]): Item =>
  items[Math.floor(chance() * items.length)] ?? items[0];

const round = (value: number): number => Math.round(value * 10) / 10;

/** Path data whose numbers are as fine as an eye can see. */
export const path = (texts: TemplateStringsArray, ...values: number[]): string =>
  texts.map((text, index) => text + (index < values.length ? round(values[index] ?? 0) : '')).join('');

/** As many outlines as the count says, in one path. */
export const repeat = (count: number, draw: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export type Point = readonly [x: number, y: number];

/** Straight lines from point to point. */
export const lineThrough = (points: readonly Point[]): string =>
  points.map(([x, y], index) => (index === 0 ? path`M${x} ${y}` : path`L${x} ${y}`)).join('');

export const polygon = (points: readonly Point[]): string => `${lineThrough(points)}Z`;

/** A soft line that passes close to the points and through the first and the last one. */
export function curveThrough(points: readonly Point[]): string {
  const [first, ...others] = points;
  const last = points.at(-1);
  if (!first || !last) return '';
  const bends = others.slice(0, -1).map(([x, y], index) => {
    const [nextX, nextY] = others[index + 1] ?? last;
    return path`Q${x} ${y} ${(x + nextX) / 2} ${(y + nextY) / 2}`;
  });
  return path`M${first[0]} ${first[1]}` + bends.join('') + path`L${last[0]} ${last[1]}`;
}

/** Closes an outline from edge to edge along the bottom. */
export const onGround = (outline: string): string => `${outline}V${HEIGHT}H0Z`;
