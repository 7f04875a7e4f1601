// Whether letters differ from what they stand on.
import type { Props, View } from '../native/view';
import { isText, isWindow, lettersOf, shownChildren } from '../native/view';
import type { Check } from './checks';
import type { Box, Point } from './layout';
import { runsOf } from './text';

/**
 * Channels are red, green and blue from 0 to 255; alpha runs from 0, unseen, to 1, solid.
 */
interface Colour {
  channels: number[];
  alpha: number;
}
/** What is painted at a place of a box; a picture's colours are not known. */
type Paint = (place: Point) => Colour | 'picture';

/** Letters that differ by less can't be read. Those of a disabled button may be paler than others. */
const LEAST = 1.5;

/** What is lower than this is drawn as a line. */
const LINE = 6;

/**
 * Expects a colour as one 32-bit number with alpha in its highest byte: 0x80FF0000 gives channels
 * 255, 0, 0 and an alpha of 128 / 255, about 0.5. The unsigned shift also reads negative numbers
 * right. What isn't a number has no colour.
 */
const colourOf = (value: unknown): Colour | undefined =>
  typeof value === 'number'
    ? { alpha: (value >>> 24) / 255, channels: [16, 8, 0].map((shift) => (value >>> shift) & 255) }
    : undefined;

const between = (one: number, other: number, part: number): number => one + (other - one) * part;
const mixed = (one: Colour, other: Colour, part: number): Colour => ({
  alpha: between(one.alpha, other.alpha, part),
  channels: one.channels.map((channel, index) => between(channel, other.channels[index] ?? 0, part)),
});

/** After the guidelines for readable web pages. */
function brightnessOf(channels: number[]): number {
  const [red = 0, green = 0, blue = 0] = channels.map((channel) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
/**
 * Runs from 1 for equal colours to 21 for black on white, 1.05 / 0.05. Sorting makes the order of
 * the two colours irrelevant.
 */
function contrastOf(one: number[], other: number[]): number {
  const [dark = 0, bright = 0] = [brightnessOf(one), brightnessOf(other)].sort((a, b) => a - b);
  return (bright + 0.05) / (dark + 0.05);
}

function gradientOf(
  { colors, endPoint, locations, startPoint }: Props,
  { height, left, top, width }: Box,
): Paint {
  const stops = (colors as unknown[]).flatMap((value) => colourOf(value) ?? []);
  // Without given places the stops are spread evenly: three of them lie at 0, 0.5 and 1.
  const places = (locations as number[] | undefined) ?? stops.map((_, index) => index / (stops.length - 1));
  const [fromX = 0.5, fromY = 0] = (startPoint as number[] | undefined) ?? [];
  const [toX = 0.5, toY = 1] = (endPoint as number[] | undefined) ?? [];
  const [alongX, alongY] = [toX - fromX, toY - fromY];
  return ({ x, y }) => {
    const [offsetX, offsetY] = [(x - left) / width - fromX, (y - top) / height - fromY];
    // Projects the place onto the gradient's line, where 0 is its start and 1 its end. With the
    // default line from top to bottom, a point 25 below the top of a box 100 high gives 0.25.
    const at = (offsetX * alongX + offsetY * alongY) / (alongX ** 2 + alongY ** 2);
    const next = places.findIndex((place) => place >= at);
    const [last, first] = [stops.at(-1), stops[0]];
    if (!last || !first) return 'picture';
    if (next < 0) return last;
    const [before, after] = [stops[next - 1], stops[next]];
    // At or before the first stop, next is 0 and has no stop before it, so the first colour goes
    // on outwards.
    if (!before || !after) return first;
    const [low = 0, high = 1] = places.slice(next - 1, next + 1);
    return mixed(before, after, (at - low) / (high - low || 1));
  };
}

/**
 * Undefined means that the view paints nothing, and what lies behind it remains the ground.
 */
function paintOf({ kind }: View, props: Props, box: Box): Paint | undefined {
  if (/Svg|Image|Lottie|WebView/.test(kind)) return () => 'picture';
  if (/LinearGradient/.test(kind) && Array.isArray(props.colors)) return gradientOf(props, box);
  const colour = colourOf(props.backgroundColor);
  return colour && colour.alpha > 0 ? () => colour : undefined;
}

/** Texts as pale as their ground, such as white ones that reach beyond a dark picture. */
export const paleTexts: Check = (display) => {
  const boxes = display.boxes();
  // Kept from back to front. A text is compared when the walk reaches it, so only what was painted
  // before it counts as its ground.
  const painted: { box: Box; paint: Paint; opacity: number }[] = [];
  const windows: View[] = [];
  const faults: string[] = [];

  function groundAt(place: Point): number[] | undefined {
    // How much of the ground is made of known colours. Two layers of alpha 0.5 give 0.5 and then
    // 0.75, still too little to judge; a third gives 0.875 and is enough. A picture sets it back
    // to 0, as it hides what was known.
    let known = 0;
    let channels = [255, 255, 255];
    for (const { box, opacity, paint } of painted) {
      const isThere =
        place.x >= box.left &&
        place.x <= box.left + box.width &&
        place.y >= box.top &&
        place.y <= box.top + box.height;
      if (!isThere) continue;
      const colour = paint(place);
      if (colour === 'picture') {
        known = 0;
        continue;
      }
      const alpha = colour.alpha * opacity;
      channels = channels.map((channel, index) => between(channel, colour.channels[index] ?? 0, alpha));
      known = between(known, 1, alpha);
    }
    return known > 0.8 ? channels : undefined;
  }

  function visit(view: View, around: number): void {
    const box = boxes.get(view.tag);
    const props = display.propsOf(view);
    // Opacity multiplies on the way down: 0.5 within 0.5 leaves 0.25. At 0 the view is skipped
    // with all its children.
    const opacity = around * Number(props.opacity ?? 1);
    if (!box || opacity === 0) return;
    if (isText(view)) {
      const text = lettersOf(view).trim();
      const colour = colourOf(runsOf(view)[0]?.look.color);
      // The last line is the one that reaches beyond a picture.
      const ground = text && colour && groundAt({ x: box.left + 4, y: box.top + box.height - 6 });
      // Letters that are themselves see-through are left out, since their own colour isn't what
      // one sees.
      if (ground && colour.alpha * opacity > 0.9 && contrastOf(colour.channels, ground) < LEAST)
        faults.push(`a text as pale as its ground: "${text}"`);
      return;
    }
    // A dash or a line may lie behind a letter's corner, and is no ground.
    const paint = box.height < LINE ? undefined : paintOf(view, props, box);
    // Has to come before the children are visited, or their texts would miss this ground.
    if (paint) painted.push({ box, paint, opacity });
    const depthOf = (child: View): number => display.propsOf(child).zIndex ?? 0;
    // A higher zIndex is painted later; equal ones keep their order, as the sort is stable.
    for (const child of shownChildren(view).sort((one, other) => depthOf(one) - depthOf(other)))
      if (isWindow(child)) windows.push(child);
      else visit(child, opacity);
  }
  for (const root of display.roots()) visit(root, 1);
  // Windows lie above the screens, so they wait until all roots are painted. One found inside
  // another joins the end of the queue.
  for (let window = windows.shift(); window; window = windows.shift()) visit(window, 1);
  return faults;
};
