// Draws the laid out screen as SVG: what has a box, a colour, a border or letters.
import type { Colour, Props, View } from '../native/view';
import { isField, isScrolled, isText, isWindow, shownChildren } from '../native/view';
import type { Display } from './display';
import type { Box, Insets, Screen } from './layout';
import { fieldLook } from './layout';
import type { Letters, Line, Run } from './text';
import { breakLines, faceOf, featuresOf, runsOf, scaled } from './text';

/** The file of an image, as a data address. */
export type FindImage = (uri: string) => string | undefined;

/**
 * Two decimals keep the SVG small.
 */
const short = (value: number): number => Math.round(value * 100) / 100;
/**
 * Writes the signs that would end an attribute or open a tag as numbers, such as &#38; for an
 * ampersand.
 */
const escaped = (text: string): string => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Gives the attributes for a colour. Numbers hold opacity, red, green and blue, in this order:
 * 0x80ff0000 becomes "#ff0000" with an opacity of 0.5. Strings are passed on as they are, and
 * anything else paints nothing.
 */
function paint(colour: unknown, part: 'fill' | 'stroke' | 'stop'): string {
  const name = part === 'stop' ? 'stop-color' : part;
  if (typeof colour === 'string') return `${name}="${escaped(colour)}"`;
  if (typeof colour !== 'number') return `${name}="none"`;
  // The shift makes a negative number unsigned, and the padding keeps the leading zeros of a faint
  // or fully transparent colour. Without both, the slices below would cut in the wrong place.
  const hex = (colour >>> 0).toString(16).padStart(8, '0');
  return `${name}="#${hex.slice(2)}" ${part}-opacity="${short(Number.parseInt(hex.slice(0, 2), 16) / 255)}"`;
}
const isSeen = (colour?: unknown): boolean => typeof colour === 'number' && colour >>> 24 > 0;

/**
 * Clockwise from the upper left, the order in which `outline` reads its radii.
 */
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'] as const;
const LOGICAL = {
  TopLeft: 'TopStart',
  TopRight: 'TopEnd',
  BottomRight: 'BottomEnd',
  BottomLeft: 'BottomStart',
};

/**
 * Radii that don't fit are all shrunk by one factor, which keeps their proportion. A radius of 999
 * on a box of 100 by 40 becomes 20, half the shorter side, and so gives a pill.
 */
function cornersOf(props: Props, { height, width }: Box): number[] {
  const radii = CORNERS.map((corner) => {
    const value =
      props[`border${corner}Radius`] ?? props[`border${LOGICAL[corner]}Radius`] ?? props.borderRadius;
    return typeof value === 'string' && value.endsWith('%')
      ? (Number.parseFloat(value) / 100) * Math.min(width, height)
      : Number(value) || 0;
  });
  const most = Math.max(...radii);
  // The test for a radius above 0 avoids a division by zero.
  const factor = most > 0 ? Math.min(1, Math.min(width, height) / 2 / most) : 1;
  return radii.map((radius) => radius * factor);
}

/**
 * A place on the screen. Its `x` and `y` come from a box's `left` and `top`, not from the box's
 * own `x` and `y`, which count from the parent.
 */
interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The outline of a box with round corners. */
function outline({ height, width, x, y }: Frame, corners: number[], inset = 0): string {
  // A positive inset draws inside the box, as a border needs; a negative one draws around it, as a
  // shadow does. The radii follow: 12 with an inset of 1 becomes 11, and none falls below 0.
  const [a = 0, b = 0, c = 0, d = 0] = corners.map((radius) => short(Math.max(0, radius - inset)));
  const [left, top] = [short(x + inset), short(y + inset)];
  const [right, bottom] = [short(x + width - inset), short(y + height - inset)];
  return `M${left + a} ${top}H${right - b}A${b} ${b} 0 0 1 ${right} ${top + b}V${bottom - c}A${c} ${c} 0 0 1 ${right - c} ${bottom}H${left + d}A${d} ${d} 0 0 1 ${left} ${bottom - d}V${top + a}A${a} ${a} 0 0 1 ${left + a} ${top}Z`;
}

/**
 * Draws each glyph as a shape, so the SVG looks the same where the font isn't installed.
 */
function letters({ look, text, width }: Run, x: number, baseline: number): string {
  const { font, scale, size } = faceOf(look);
  const { glyphs, positions } = font.layout(text, featuresOf(look));
  const colour = paint(look.color ?? 0xff000000, 'fill');
  let pen = x;
  let shape = '';
  glyphs.forEach((glyph, index) => {
    const { xAdvance = 0, xOffset = 0 } = positions[index] ?? {};
    // In a font the vertical axis points up and in SVG down, hence the negative scale. The offset
    // shifts this glyph alone, while the advance moves the pen for the next.
    shape += glyph.path
      .scale(scale, -scale)
      .translate(pen + xOffset * scale, baseline)
      .toSVG();
    pen += xAdvance * scale + (look.letterSpacing ?? 0);
  });
  // An underline lies 2 below the baseline, a strike 0.3 of the letter size above it, so 6 at size
  // 20. If both are asked for, the underline is drawn. `false` means no line.
  const line = /underline/.test(look.textDecorationLine ?? '')
    ? baseline + 2
    : /line-through/.test(look.textDecorationLine ?? '') && baseline - size * 0.3;
  const drawnLine = line ? `<rect x="${x}" y="${line}" width="${width}" height="1" ${colour}/>` : '';
  // The glyph paths come with long fractions; those of three or more decimals are cut to two.
  return `<path d="${shape.replace(/-?\d+\.\d{3,}/g, (value) => String(short(Number(value))))}" ${colour}/>${drawnLine}`;
}

function text(lines: Line[], { width, x, y }: Frame, align: unknown): string {
  let top = y;
  return lines
    .map((line) => {
      const free = width - line.width;
      // With 40 left over, a centred line starts 20 further right and a right-aligned one 40. Any
      // other value starts at the left.
      let at = x + (align === 'center' ? free / 2 : align === 'right' ? free : 0);
      const drawn = line.runs.map((run) => {
        const { ascent, descent } = faceOf(run.look);
        const from = at;
        at += run.width;
        // Half of what the line has beyond the letters goes above them. In a line of 24 with an
        // ascent of 15 and a descent of 5, the baseline lies 2 + 15 = 17 below the top. Each run
        // uses its own face.
        return letters(run, from, top + (line.height - ascent - descent) / 2 + ascent);
      });
      top += line.height;
      return drawn.join('');
    })
    .join('');
}

/**
 * These have the same names in an icon's props and in SVG, so `icon` copies them unchanged.
 */
const ATTRIBUTES = [
  'cx',
  'cy',
  'd',
  'fx',
  'fy',
  'height',
  'r',
  'rx',
  'ry',
  'width',
  'x',
  'x1',
  'x2',
  'y',
  'y1',
  'y2',
];
/**
 * A kind that isn't listed draws no element, but its children are still drawn.
 */
const SHAPES: Record<string, string> = {
  RNSVGPath: 'path',
  RNSVGRect: 'rect',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGLine: 'line',
  RNSVGGroup: 'g',
  RNSVGDefs: 'defs',
  RNSVGClipPath: 'clipPath',
  RNSVGMask: 'mask',
  RNSVGLinearGradient: 'linearGradient',
  RNSVGRadialGradient: 'radialGradient',
};
/** How an icon names what it is painted with: a colour, one of its gradients, or the colour of its surroundings. */
type Brush = number | null | { type: number; payload?: number; brushRef?: string };

/** A part of an icon. The names within it are made its own by `mark`. */
function icon(view: View, propsOf: (view: View) => Props, around: unknown, mark: string): string {
  const props = propsOf(view);
  // Type 1 points to a gradient by name and type 0 carries its colour. Other types take the colour
  // of the surroundings, or black if there is none.
  const brush = (value: Brush, part: 'fill' | 'stroke'): string => {
    if (typeof value !== 'object' || value === null) return paint(value, part);
    if (value.type === 1) return `${part}="url(#${mark}${value.brushRef})"`;
    return paint(value.type === 0 ? value.payload : (around ?? 0xff000000), part);
  };
  // Names the props that were set on this very part. A fill that isn't in it is left out, so that
  // the part inherits the one of its group, as SVG does by itself.
  const own = (props.propList ?? []) as string[];
  const inside = view.children.map((child) => icon(child, propsOf, around, mark)).join('');
  const name = SHAPES[view.kind];
  if (!name) return inside;
  const attributes = ATTRIBUTES.filter((each) => props[each] !== undefined && props[each] !== null).map(
    (each) => `${each}="${escaped(String(props[each]))}"`,
  );
  for (const part of ['fill', 'stroke'] as const)
    if (own.includes(part)) attributes.push(brush(props[part] as Brush, part));
  if (props.strokeWidth !== undefined) attributes.push(`stroke-width="${props.strokeWidth}"`);
  // A 0 is skipped here and for the joins, which changes nothing: `butt` and `miter` are what SVG
  // takes anyway.
  if (props.strokeLinecap)
    attributes.push(`stroke-linecap="${['butt', 'round', 'square'][Number(props.strokeLinecap)]}"`);
  if (props.strokeLinejoin)
    attributes.push(`stroke-linejoin="${['miter', 'round', 'bevel'][Number(props.strokeLinejoin)]}"`);
  if (Array.isArray(props.strokeDasharray))
    attributes.push(`stroke-dasharray="${props.strokeDasharray.join(' ')}"`);
  if (props.fillRule === 0) attributes.push('fill-rule="evenodd"');
  const opacity = Number(props.opacity ?? 1) * Number(props.fillOpacity ?? 1);
  if (opacity !== 1) attributes.push(`opacity="${opacity}"`);
  if (Array.isArray(props.matrix)) attributes.push(`transform="matrix(${props.matrix.join(' ')})"`);
  // Names in an SVG hold for the whole document, so two icons may not share one. References and
  // the `id` below must carry the same `mark`, or they no longer find each other.
  if (props.clipPath) attributes.push(`clip-path="url(#${mark}${props.clipPath})"`);
  if (props.mask) attributes.push(`mask="url(#${mark}${props.mask})"`);
  if (props.maskUnits === 1) attributes.push('maskUnits="userSpaceOnUse"');
  if (props.name) attributes.push(`id="${mark}${props.name}"`);
  const gradient = (props.gradient ?? []) as number[];
  // A radial gradient in SVG has a single radius, and `rx` supplies it.
  if (name === 'radialGradient') attributes.push(`r="${props.rx}"`);
  if (gradient.length > 0 && props.gradientUnits === 1) attributes.push('gradientUnits="userSpaceOnUse"');
  // The list alternates between offset and colour: [0, first, 1, second] gives two stops, and the
  // odd places are read as colours only.
  const stops = gradient.flatMap((offset, index) =>
    index % 2 === 0 ? `<stop offset="${offset}" ${paint(gradient[index + 1], 'stop')}/>` : [],
  );
  return `<${name} ${attributes.join(' ')}>${stops.join('')}${inside}</${name}>`;
}

/**
 * Shifts give an empty string here because `place` has already moved the frame; adding them would
 * move the view twice.
 */
function transformed(props: Props, { height, width, x, y }: Frame): string {
  const moves = (Array.isArray(props.transform) ? props.transform : []).flatMap((move) =>
    Object.entries(move).map(([kind, value]) => {
      // "45deg" stays 45, and "1.5rad" becomes about 85.9. Only rotations use this number.
      const degrees = Number.parseFloat(String(value)) * (/rad/.test(String(value)) ? 180 / Math.PI : 1);
      if (/^rotateZ?$/.test(kind)) return `rotate(${degrees})`;
      if (kind === 'scale') return `scale(${value})`;
      if (kind === 'scaleX') return `scale(${value} 1)`;
      return kind === 'scaleY' ? `scale(1 ${value})` : '';
    }),
  );
  const [centreX, centreY] = [x + width / 2, y + height / 2];
  // SVG applies the last step first: the centre goes to the origin, is turned or scaled there, and
  // goes back. Without that the view would swing around the corner of the screen.
  return moves.some(Boolean)
    ? ` transform="translate(${centreX} ${centreY}) ${moves.join(' ')} translate(${-centreX} ${-centreY})"`
    : '';
}

const SIDES = ['left', 'top', 'right', 'bottom'] as const;
const capital = (side: string): string => side.charAt(0).toUpperCase() + side.slice(1);

function border(props: Props, frame: Frame, corners: number[], widths: Insets): string {
  const colourOf = (side: string): unknown =>
    props[`border${capital(side)}Color`] ?? props.borderColor ?? 0xff000000;
  const { left } = widths;
  // Equal sides become one stroke that can follow round corners, in the colour of the left side. A
  // stroke spreads to both sides of its path, so the path lies half a width inside: at a width of
  // 2, the outline is inset by 1.
  if (SIDES.every((side) => widths[side] === left))
    return left > 0
      ? `<path d="${outline(frame, corners, left / 2)}" fill="none" ${paint(colourOf('left'), 'stroke')} stroke-width="${left}"${props.borderStyle === 'dashed' ? ' stroke-dasharray="4 3"' : ''}/>`
      : '';
  const { height, width, x, y } = frame;
  // Unequal sides are drawn as filled bars with their own colours, and these don't follow round
  // corners.
  const lines = {
    left: [x, y, widths.left, height],
    top: [x, y, width, widths.top],
    right: [x + width - widths.right, y, widths.right, height],
    bottom: [x, y + height - widths.bottom, width, widths.bottom],
  };
  return SIDES.map((side) => {
    const [lineX, lineY, lineWidth, lineHeight] = lines[side];
    return widths[side] > 0
      ? `<rect x="${lineX}" y="${lineY}" width="${lineWidth}" height="${lineHeight}" ${paint(colourOf(side), 'fill')}/>`
      : '';
  }).join('');
}

/** The phone's own bars, so that one sees what lies under them, and its keyboard. */
function bars({ bars: { bottom, top }, height, keyboard, os, width }: Screen): string {
  // Translucent, so that content under the bars stays visible.
  const shade = 'fill="#0066ff" fill-opacity="0.14"';
  const lower = height - bottom;
  const middle = width / 2;
  const keys =
    os === 'android'
      ? `<path d="M${middle - 80} ${lower + 24}l12 -8v16z M${middle + 70} ${lower + 17}h14v14h-14z" fill="#555"/><circle cx="${middle}" cy="${lower + 24}" r="8" fill="#555"/>`
      : `<rect x="${middle - 70}" y="${height - 13}" width="140" height="5" rx="2.5"/><rect x="${middle - 78}" width="156" height="32" rx="16"/>`;
  // Comes first in the result, so that the bars and the keys lie over it. A closed keyboard has a
  // height of 0 and shows nothing.
  const keyboardItself = `<rect y="${height - keyboard}" width="${width}" height="${keyboard}" fill="#c8ccd2"/>`;
  return `${keyboardItself}<rect width="${width}" height="${top}" ${shade}/><rect y="${lower}" width="${width}" height="${bottom}" ${shade}/>${keys}`;
}

/**
 * Walks from the roots and collects the body, while clips and gradients gather in `defs` and
 * windows wait in `windows`. The boxes must have been placed by then, as drawing goes by `left`
 * and `top`.
 */
export function draw(display: Display, screen: Screen, findImage: FindImage): string {
  const boxes = display.boxes();
  const { propsOf } = display;
  const defs: string[] = [];
  const windows: View[] = [];
  // The number of definitions so far makes the name, so nothing else may add to or remove from
  // `defs`. Icons begin their names with "v" and so can't clash with these.
  const named = (make: (id: string) => string): string => {
    const id = `n${defs.length}`;
    defs.push(make(id));
    return `url(#${id})`;
  };

  function background(view: View, props: Props, frame: Frame, corners: number[]): string {
    const shape = outline(frame, corners);
    // A shadow needs a visible ground to fall from. It is the same outline, one unit larger on
    // each side and one lower, painted faintly.
    const isRaised = props.boxShadow || Number(props.elevation) > 0 || Number(props.shadowOpacity) > 0;
    const shadow =
      isRaised && isSeen(props.backgroundColor)
        ? `<path d="${outline({ ...frame, y: frame.y + 1 }, corners, -1)}" fill-opacity="0.08"/>`
        : '';
    const ground = isSeen(props.backgroundColor)
      ? `<path d="${shape}" ${paint(props.backgroundColor, 'fill')}/>`
      : '';
    if (!/LinearGradient/.test(view.kind)) return shadow + ground;
    const colours = (props.colors ?? []) as Colour[];
    const places = (props.locations ?? []) as number[];
    // Points are fractions of the box. Without them the gradient runs from the middle of the upper
    // edge to the middle of the lower one.
    const [[x1, y1], [x2, y2]] = [props.startPoint ?? [0.5, 0], props.endPoint ?? [0.5, 1]] as number[][] as [
      number[],
      number[],
    ];
    // Colours without a place are spread evenly: three of them stand at 0, 0.5 and 1.
    const stops = colours.map(
      (colour, index) =>
        `<stop offset="${places[index] ?? index / (colours.length - 1)}" ${paint(colour, 'stop')}/>`,
    );
    const gradient = named(
      (id) =>
        `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops.join('')}</linearGradient>`,
    );
    return `${ground}<path d="${shape}" fill="${gradient}"/>`;
  }

  function image(props: Props, frame: Frame, corners: number[]): string {
    const { height, width, x, y } = frame;
    // A source may be one object or a list; of a list the first is taken.
    const [source] = [props.source ?? props.src].flat() as { uri?: string }[];
    const file = source?.uri && findImage(source.uri);
    const clip = named((id) => `<clipPath id="${id}"><path d="${outline(frame, corners)}"/></clipPath>`);
    // Without a file a shaded box with a cross shows where the picture would be and how large.
    if (!file)
      return `<path d="${outline(frame, corners)}" fill="#9ab" fill-opacity="0.35"/><path d="M${x} ${y}l${width} ${height}m0 ${-height}l${-width} ${height}" stroke="#678" stroke-opacity="0.4" clip-path="${clip}"/>`;
    // A picture to be contained is shown whole, with room left at its sides. All other modes fill
    // the box and lose what sticks out.
    const isWhole = /contain/.test(String(props.contentFit ?? props.resizeMode));
    return `<image href="${file}" x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid ${isWhole ? 'meet' : 'slice'}" clip-path="${clip}"/>`;
  }

  function field(props: Props, frame: Frame, { border: edge, padding }: Box): string {
    const isEmpty = !props.text;
    // One dot for each character, so the width of the drawn line depends on the length alone.
    const shown = props.secureTextEntry ? '•'.repeat(props.text?.length ?? 0) : props.text;
    const color = (isEmpty ? (props.placeholderTextColor ?? 0xff999999) : props.color) as Letters['color'];
    const look = { ...fieldLook(props, screen), color };
    const width = frame.width - padding.left - padding.right - edge.left - edge.right;
    const lines = breakLines([{ text: shown || props.placeholder || '', look }], width, {
      numberOfLines: props.multiline ? 0 : 1,
    });
    // A single line stands in the middle of what the padding leaves: in a height of 44 with 10
    // above and below, a line of 20 leaves 4, so 2 go above it. Several lines start at the top.
    const free = frame.height - padding.top - padding.bottom - (lines[0]?.height ?? 0);
    const y = frame.y + padding.top + (props.multiline ? 0 : free / 2);
    return text(lines, { ...frame, x: frame.x + padding.left + edge.left, y, width }, props.textAlign);
  }

  // Returns an empty string for a view that has nothing of its own to show, and `drawView` then
  // draws its children instead.
  function content(view: View, props: Props, frame: Frame, box: Box, corners: number[]): string {
    const { height, width, x, y } = frame;
    if (isText(view)) {
      const { border: edge, padding } = box;
      const inner = {
        ...frame,
        x: x + padding.left + edge.left,
        y: y + padding.top + edge.top,
        width: width - padding.left - padding.right - edge.left - edge.right,
      };
      const runs = runsOf(view).map((run) => ({
        ...run,
        look: scaled(run.look, screen.os, screen.fontScale),
      }));
      // The box's width was rounded to thirds and can be a little narrower than the text that was
      // measured. Without the extra 0.5 a last word could slip into a new line. Alignment still
      // uses the exact width.
      return text(breakLines(runs, inner.width + 0.5, props), inner, props.textAlign);
    }
    if (isField(view)) return field(props, frame, box);
    if (/^RNSVGSvgView/.test(view.kind)) {
      const viewBox = props.vbWidth
        ? ` viewBox="${props.minX ?? 0} ${props.minY ?? 0} ${props.vbWidth} ${props.vbHeight}"`
        : '';
      const fit =
        props.meetOrSlice === 2
          ? 'none'
          : `${props.align || 'xMidYMid'}${props.meetOrSlice === 1 ? ' slice' : ''}`;
      // The view's tag goes into the mark, which keeps the names of two icons on one screen apart.
      const parts = view.children.map((child) =>
        icon(child, propsOf, props.color ?? props.tintColor, `v${view.tag}`),
      );
      return `<svg x="${x}" y="${y}" width="${width}" height="${height}"${viewBox} preserveAspectRatio="${fit}">${parts.join('')}</svg>`;
    }
    if (/Image/.test(view.kind)) return image(props, frame, corners);
    if (/Switch$/.test(view.kind)) {
      const radius = height / 2;
      const isOn = props.value ?? props.on;
      // The knob's centre lies one radius from the right end when on, and one from the left when
      // off.
      const knob = isOn ? x + width - radius : x + radius;
      return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${isOn ? '#33aa77' : '#bbbbbb'}"/><circle cx="${knob}" cy="${y + radius}" r="${radius - 2}" fill="#fff"/>`;
    }
    if (/ActivityIndicator|ProgressBar/.test(view.kind))
      return `<circle cx="${x + width / 2}" cy="${y + height / 2}" r="${Math.max(4, Math.min(width, height) / 2 - 2)}" fill="none" stroke="#888" stroke-width="2" stroke-dasharray="12 6"/>`;
    return '';
  }

  function drawView(view: View, isWindowItself = false): string {
    const box = boxes.get(view.tag);
    const props = propsOf(view);
    // A window is put off until everything else is drawn, and comes back with `isWindowItself`
    // set. Without that flag it would be put off again for ever.
    if (isWindow(view) && !isWindowItself) {
      windows.push(view);
      return '';
    }
    // Hidden views are left out with all that is in them, including any window, since their
    // children are never visited.
    if (!box || props.display === 'none' || props.opacity === 0) return '';
    const { height, left: x, top: y, width } = box;
    const frame = { x, y, width, height };
    const corners = cornersOf(props, box);
    const depth = (child: View): number => propsOf(child).zIndex ?? 0;
    // Sorts a copy, so the order of the view's children is not touched. Equal depths keep their
    // order, so a later sibling lies on top, as `touchedAt` also assumes when it goes through them
    // backwards.
    const children = [...shownChildren(view)].sort((one, other) => depth(one) - depth(other));
    // A box without width or height shows nothing of its own, but its children may reach beyond it
    // and are still drawn.
    let inside = width && height ? content(view, props, frame, box, corners) : '';
    if (!inside) inside = children.map((child) => drawView(child)).join('');
    if (inside && (isScrolled(view) || /hidden|scroll/.test(props.overflow ?? ''))) {
      const clip = named((id) => `<clipPath id="${id}"><path d="${outline(frame, corners)}"/></clipPath>`);
      inside = `<g clip-path="${clip}">${inside}</g>`;
    }
    const ground = width && height ? background(view, props, frame, corners) : '';
    const edge = width && height ? border(props, frame, corners, box.border) : '';
    const opacity = Number(props.opacity ?? 1) < 1 ? ` opacity="${props.opacity}"` : '';
    // The order decides what covers what: the ground lies lowest, and the border goes over the
    // content.
    const drawn = ground + inside + edge;
    return drawn && `<g${opacity}${transformed(props, frame)}>${drawn}</g>`;
  }

  let body = display
    .roots()
    .map((view) => drawView(view))
    .join('');
  // Drawing a window can add further ones to the list, so it is emptied one by one rather than
  // looped over. Later windows cover earlier ones.
  for (let window = windows.shift(); window; window = windows.shift()) body += drawView(window, true);
  const { height, width } = screen;
  // `defs` is joined here, after the whole body, because each drawn view may still have added to
  // it. The phone's bars come last and lie over everything.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${defs.join('')}</defs><rect width="${width}" height="${height}" fill="#fff"/>${body}${bars(screen)}</svg>`;
}
