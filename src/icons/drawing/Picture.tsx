/*
 * Turns the parts of a drawing into SVG elements, walking down through nested groups. Each part
 * goes through draw, which sets up a gradient if it has one, and then through shape, which picks
 * the element; a group sends its own parts round the same way. An id grows along this path and
 * serves both as React key and as the stem for the names of gradients, masks, clips and shadows.
 * Outlines that had to be moved are remembered across renders.
 */
import type { ComponentProps, JSX } from 'react';
import { Fragment, useId } from 'react';
import { StyleSheet } from 'react-native';
import {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  FeDropShadow,
  Filter,
  G,
  Line,
  LinearGradient,
  Mask,
  Path,
  Rect,
  Stop,
  Svg,
} from 'react-native-svg';
import type { Inks } from './colourOf';
import { colourOf } from './colourOf';
import type { Part } from './drawing';
import { place } from './place';

interface Props extends Omit<ComponentProps<typeof Svg>, 'children'> {
  parts: readonly Part[];
  inks: Inks;
}

/** Draws the parts of an icon on a canvas that takes the other props. */
export function Picture({ parts, inks, style, ...canvas }: Props) {
  // A reference in a drawing looks for its id in the whole page, so each icon on the screen has ids of its own.
  const id = useId();
  // The caller's style is spread last, so a flexShrink of its own wins. It is flattened first
  // because a style may be a nested array, which can't be spread into an object.
  return (
    // In a browser a long text beside the icon would squeeze it.
    <Svg {...canvas} style={{ flexShrink: 0, ...StyleSheet.flatten(style) }}>
      {drawAll(parts, inks, id)}
    </Svg>
  );
}

/**
 * The index extends the id at each level: the third part of a group that is itself the first part
 * gets the icon's id followed by -0-2.
 */
const drawAll = (parts: readonly Part[], inks: Inks, id: string) =>
  parts.map((part, index) => draw(part, inks, `${id}-${index}`));

function draw(part: Part, inks: Inks, id: string): JSX.Element {
  const { gradient } = part;
  // Without a gradient, shape works out the fill by its default argument. With one, the reference
  // passed below replaces it and part.fill is not read.
  if (!gradient) return shape(part, inks, id);
  const [x1, y1] = gradient.from;
  const [x2, y2] = gradient.to;
  return (
    <Fragment key={id}>
      <Defs>
        <LinearGradient id={`${id}-fill`} gradientUnits="userSpaceOnUse" x1={x1} y1={y1} x2={x2} y2={y2}>
          {gradient.stops.map(([offset, colour, opacity = 1]) => (
            <Stop key={offset} offset={offset} stopColor={colour} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      {shape(part, inks, id, `url(#${id}-fill)`)}
    </Fragment>
  );
}

function shape(part: Part, inks: Inks, id: string, fill = colourOf(part.fill, inks)): JSX.Element {
  const look = lookOf(part, inks, fill);
  if ('path' in part) return <Path key={id} d={pathOf(part)} {...look} />;
  if ('rect' in part) {
    // A radius that is absent or 0 adds no rx at all.
    const [x, y, width, height, rx] = part.rect;
    return <Rect key={id} x={x} y={y} width={width} height={height} {...(rx && { rx })} {...look} />;
  }
  if ('circle' in part) {
    const [cx, cy, r] = part.circle;
    return <Circle key={id} cx={cx} cy={cy} r={r} {...look} />;
  }
  if ('ellipse' in part) {
    // The last two numbers serve as radii: [10, 10, 4, 2] covers 8 by 4.
    const [cx, cy, rx, ry] = part.ellipse;
    return <Ellipse key={id} cx={cx} cy={cy} rx={rx} ry={ry} {...look} />;
  }
  if ('line' in part) {
    const [x1, y1, x2, y2] = part.line;
    return <Line key={id} x1={x1} y1={y1} x2={x2} y2={y2} {...look} />;
  }
  return group(part, inks, id, look);
}

function group(part: Extract<Part, { group: unknown }>, inks: Inks, id: string, look: object) {
  const { mask, clip, shadow } = part;
  // Mask and shadow share these four numbers, and the mask's box goes first if a group has both.
  // With neither they stay undefined and unused.
  const [x, y, width, height] = mask?.box ?? shadow ?? [];
  return (
    <Fragment key={id}>
      {mask && (
        <Mask
          id={`${id}-mask`}
          maskUnits="userSpaceOnUse"
          {...{ x, y, width, height }}
          style={{ maskType: mask.alpha ? 'alpha' : 'luminance' }}
        >
          {drawAll(mask.parts ?? [{ rect: mask.box, fill: '#D9D9D9' }], inks, `${id}-mask`)}
        </Mask>
      )}
      {clip && (
        <Defs>
          <ClipPath id={`${id}-clip`}>{shape(clip, inks, `${id}-clip-shape`)}</ClipPath>
        </Defs>
      )}
      {shadow && (
        <Defs>
          <Filter id={`${id}-shadow`} filterUnits="userSpaceOnUse" {...{ x, y, width, height }}>
            <FeDropShadow dx={0} dy={2.50677} stdDeviation={1.25339} floodColor="#000" floodOpacity={0.38} />
          </Filter>
        </Defs>
      )}
      <G
        {...look}
        {...(mask && { mask: `url(#${id}-mask)` })}
        {...(clip && { clipPath: `url(#${id}-clip)` })}
        {...(shadow && { filter: `url(#${id}-shadow)` })}
      >
        {drawAll(part.group, inks, id)}
      </G>
    </Fragment>
  );
}

/**
 * The fill comes in as an argument because it may be a gradient reference instead of a colour.
 * Left undefined, it lets the shape inherit from the group or canvas around it.
 */
function lookOf(part: Part, inks: Inks, fill: string | undefined) {
  const { fillOpacity, fillRule, strokeWidth, strokeLinecap, strokeLinejoin, strokeMiterlimit } = part;
  const { strokeDasharray, opacity, transform } = part;
  return {
    fill,
    fillOpacity,
    fillRule,
    stroke: colourOf(part.stroke, inks),
    strokeWidth,
    strokeLinecap,
    strokeLinejoin,
    strokeMiterlimit,
    strokeDasharray,
    opacity,
    transform,
  };
}

/**
 * Keyed by the part object, so it only helps while the same object is drawn again; an entry can go
 * once its part is no longer held.
 */
const placed = new WeakMap<Part, string>();

/** An outline that is moved from its place is worked out once for all icons of a row. */
function pathOf(part: Extract<Part, { path: string }>): string {
  // Scale 2 and move [3, 0] turn M1,2 into M5,4; a part without a place skips the map.
  if (!part.at) return part.path;
  const path = placed.get(part) ?? place(part.path, part.at);
  placed.set(part, path);
  return path;
}
