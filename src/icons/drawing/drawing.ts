import type { ColorGroup, ThemeTree } from '@/design-system/theme/themes';

/** A theme colour by group and name, such as `Text.TextPrimary`. */
type Token = { [Group in ColorGroup]: `${Group}.${keyof ThemeTree['colors'][Group] & string}` }[ColorGroup];

type OneColour = Token | `#${string}` | 'none' | 'transparent';

/** A colour, or a pair of them: the first on dark ground, the second on light. */
export type Colour = OneColour | readonly [dark: OneColour, light: OneColour];

/** What fills or strokes a shape: a colour, or what the caller says with the colour for when he says nothing. */
export type Paint = Colour | AskedPaint;

interface AskedPaint {
  readonly prop: ColourProp;
  /** Without it the shape takes the fill of what holds it. */
  readonly or?: Colour;
  /** For a theme that lacks the colour in `or`. */
  readonly last?: Colour;
  /** Instead of a given `null` or empty text, which otherwise count as colours. */
  readonly empty?: Colour;
}

/** Props by which callers colour an icon. */
export type ColourProp = 'backgroundColor' | 'circledColor' | 'color' | 'fill' | 'rectColor';

/** Moves an outline without a second copy of it; scaled first, then turned about the origin, then moved. */
export interface Place {
  /** A negative width mirrors the outline left to right. */
  readonly scale?: number | readonly [width: number, height: number];
  /** Degrees, clockwise. */
  readonly turn?: number;
  readonly move?: readonly [right: number, down: number];
}

interface Look {
  readonly fill?: Paint;
  readonly fillOpacity?: number;
  readonly fillRule?: 'evenodd';
  readonly stroke?: Paint;
  readonly strokeWidth?: number;
  readonly strokeLinecap?: 'round' | 'square';
  readonly strokeLinejoin?: 'round';
  readonly strokeMiterlimit?: number;
  readonly strokeDasharray?: string;
  readonly opacity?: number;
  readonly transform?: string;
}

type Box = readonly [x: number, y: number, width: number, height: number];

type Shape =
  | { readonly path: string; readonly at?: Place }
  | { readonly rect: readonly [...Box, radius?: number] }
  | { readonly circle: readonly [x: number, y: number, radius: number] }
  | { readonly ellipse: readonly [x: number, y: number, width: number, height: number] }
  | { readonly line: readonly [x1: number, y1: number, x2: number, y2: number] };

interface Group {
  readonly group: readonly Part[];
  readonly mask?: Mask;
  readonly clip?: Shape;
  /** A soft shadow below the group, inside this box. */
  readonly shadow?: Box;
}

interface Mask {
  readonly box: Box;
  /** Counts how opaque the mask is instead of how light. */
  readonly alpha?: boolean;
  /** A light grey square over the box when left out: it cuts at the box, and dims to 85 % unless `alpha`. */
  readonly parts?: readonly Part[];
}

interface Gradient {
  /** Runs from one point of the drawing to another and takes the place of `fill`. */
  readonly gradient?: {
    readonly from: readonly [x: number, y: number];
    readonly to: readonly [x: number, y: number];
    readonly stops: readonly (readonly [offset: number, colour: string, opacity?: number])[];
  };
}

/** One element of a drawing; later ones are painted over earlier ones. */
export type Part = Look & Gradient & (Shape | Group);

/** A glyph on the screen or on a card. */
export const ink = ['#FFFFFF', '#020C41'] as const;
/** What lies on a glyph, or the ground under it. */
export const paper = ['#020C41', '#FFFFFF'] as const;
export const rose = '#FA0073';
/** A warning: yellow can't be seen on light ground, so there it is dark enough for 3:1. */
export const amber = ['#FCC732', '#B87400'] as const;

/** Painted in the caller's `color`, or else in this one. */
export const tint = (or?: Colour): Paint => ({ prop: 'color', or });
