// Lays the app's views out by the engine that React Native has on phones.
import type { Config, Node, Yoga } from 'yoga-layout/load';
import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { Props, View } from '../native/view';
import { isField, isText, isWindow } from '../native/view';
import { breakLines, faceOf, runsOf, scaled, sizeOf } from './text';

/**
 * Read `keyboard` anew each time: `move` in the keyboard's code writes it on the object it was
 * given, while the other values describe the device. The height of `bars.bottom` is part of it
 * while the keyboard is open, so the two must not be added up.
 */
export interface Screen {
  os: 'android' | 'ios';
  width: number;
  height: number;
  /** What the phone's own bars take. */
  bars: { top: number; bottom: number };
  /** How much the phone's keyboard covers now, with the bar below it. */
  keyboard: number;
  /** The system's size of letters, 1 unless a traveller has changed it. */
  fontScale: number;
}

/**
 * One shape for three uses: the padding and border of a box, and the room that the phone's bars
 * take from a safe area.
 */
export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/**
 * `layOut` makes the boxes with `left` and `top` at 0, and `place` fills these in. Code that
 * compares a box with the screen or with a touch therefore needs both steps, in this order. A root
 * has no `parent`.
 */
export interface Box {
  view: View;
  parent?: Box;
  /** Its place in its parent. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Its place on the screen, as scrolled and moved. */
  left: number;
  top: number;
  padding: Insets;
  border: Insets;
  /** What there is to scroll. */
  content: { width: number; height: number };
}

export interface Point {
  x: number;
  y: number;
}

/** What a pass knows of the one before it. */
export interface Moved {
  /**
   * Styles and transforms are asked for here and not read from `view.props`, so the caller decides
   * which values hold in a pass.
   */
  propsOf: (view: View) => Props;
  /**
   * Kept by the tag of the view that scrolls, not of what moves within it. A tag without an entry
   * counts as not scrolled.
   */
  offsets: Map<number, Point>;
  /** Of the providers of safe areas. */
  insets: Map<number, Insets>;
}

/**
 * Undefined until `loadLayout` has finished. All nodes share the one config, so it has to outlive
 * each layout.
 */
let engine: { yoga: Yoga; config: Config } | undefined;

/** The engine arrives a moment after the code. */
export async function loadLayout(): Promise<void> {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  // Results are rounded to thirds of a unit: 10.4 becomes 31 thirds, about 10.33.
  config.setPointScaleFactor(3);
  // Turns on every one of Yoga's known deviations from the web's flexbox. Without them some
  // stretched and absolutely positioned views would get other sizes or places.
  config.setErrata(Errata.All);
  engine = { yoga, config };
}

/**
 * Each outer key serves twice: after `set` it names the engine's method, and with a small first
 * letter it is the name in the style. A new group needs a key that fits both.
 */
const WORDS: Record<string, Record<string, number>> = {
  FlexDirection: {
    row: FlexDirection.Row,
    column: FlexDirection.Column,
    'row-reverse': FlexDirection.RowReverse,
    'column-reverse': FlexDirection.ColumnReverse,
  },
  JustifyContent: {
    'flex-start': Justify.FlexStart,
    center: Justify.Center,
    'flex-end': Justify.FlexEnd,
    'space-between': Justify.SpaceBetween,
    'space-around': Justify.SpaceAround,
    'space-evenly': Justify.SpaceEvenly,
  },
  FlexWrap: { nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse },
  Overflow: { visible: Overflow.Visible, hidden: Overflow.Hidden, scroll: Overflow.Scroll },
  Display: { flex: Display.Flex, none: Display.None, contents: Display.Contents },
};
const ALIGNMENTS: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};
const POSITIONS: Record<string, PositionType> = {
  static: PositionType.Static,
  relative: PositionType.Relative,
  absolute: PositionType.Absolute,
};
const SIZES = [
  'Flex',
  'FlexGrow',
  'FlexShrink',
  'FlexBasis',
  'Width',
  'Height',
  'MinWidth',
  'MinHeight',
  'MaxWidth',
  'MaxHeight',
];
/** The ends of names such as `paddingLeft`, the more exact ones last. */
const EDGES: [string, Edge][] = [
  ['', Edge.All],
  ['Horizontal', Edge.Horizontal],
  ['Inline', Edge.Horizontal],
  ['Vertical', Edge.Vertical],
  ['Block', Edge.Vertical],
  ['Left', Edge.Left],
  ['Top', Edge.Top],
  ['Right', Edge.Right],
  ['Bottom', Edge.Bottom],
  ['Start', Edge.Start],
  ['End', Edge.End],
];

const lowered = (name: string): string => name.charAt(0).toLowerCase() + name.slice(1);
/**
 * Zero and an empty string count as given. So a padding of 0 still overrules a default.
 */
const isGiven = (value: unknown): boolean => value !== undefined && value !== null;

/**
 * `never` lets setters for numbers, words and percentages stand in one map. The price is the cast
 * in `applyStyle`, where no type is checked any more.
 */
type Setter = (node: Node, value: never) => void;

/** What each name of a style sets. Most views have few of them, and each layout sets them anew. */
const SETTERS = new Map<string, Setter>();
const sets = (name: string, setter: Setter): void => void SETTERS.set(name, setter);
for (const [name, words] of Object.entries(WORDS)) {
  // The cast is for the type checker only. At run time the name is put together, such as
  // `setFlexWrap` from `FlexWrap`.
  const set = `set${name}` as 'setFlexDirection';
  sets(lowered(name), (node, value) => {
    const word = words[value];
    // An unknown word leaves the node as it was.
    if (word !== undefined) node[set](word);
  });
}
for (const name of ['AlignItems', 'AlignSelf', 'AlignContent'] as const)
  sets(lowered(name), (node, value) => {
    const alignment = ALIGNMENTS[value];
    if (alignment !== undefined) node[`set${name}`](alignment);
  });
// The values go to the engine as they stand, so it is the engine that reads a width such as "50%".
for (const name of SIZES) sets(lowered(name), (node, value) => node[`set${name}` as 'setWidth'](value));
for (const [end, edge] of EDGES) {
  sets(`margin${end}`, (node, value) => node.setMargin(edge, value));
  sets(`padding${end}`, (node, value) => node.setPadding(edge, value));
  sets(`border${end}Width`, (node, value) => node.setBorder(edge, value));
  // Sides such as `left` are whole names in a style, but all edges together or an axis need
  // `inset` in front: '' gives `inset`, 'Horizontal' gives `insetHorizontal`, 'Left' gives `left`.
  const inset = end === '' || /Horizontal|Vertical/.test(end) ? `inset${end}` : lowered(end);
  sets(inset, (node, value) => node.setPosition(edge, value));
}
sets('gap', (node, value) => node.setGap(Gutter.All, value));
sets('rowGap', (node, value) => node.setGap(Gutter.Row, value));
sets('columnGap', (node, value) => node.setGap(Gutter.Column, value));
sets('position', (node, value) => {
  const position = POSITIONS[value];
  if (position !== undefined) node.setPositionType(position);
});
sets('aspectRatio', (node, value) => {
  // Takes both ways of writing: "16/9" gives 16 / 9, about 1.78, and a plain 1.5 is divided by the
  // default 1.
  const [width = 1, height = 1] = String(value).split('/').map(Number);
  node.setAspectRatio(width / height);
});

/**
 * Names without a setter, such as colours, are passed over. An undefined or null value is skipped
 * too and resets nothing.
 */
function applyStyle(node: Node, props: Props): void {
  for (const name in props) {
    const value = props[name];
    if (isGiven(value)) SETTERS.get(name)?.(node, value as never);
  }
}

/** What Android's theme gives a field that has no padding of its own. */
const FIELD_PADDING = [
  ['Left', Edge.Left, 4],
  ['Right', Edge.Right, 4],
  ['Top', Edge.Top, 10],
  ['Bottom', Edge.Bottom, 11],
] as const;

const acrossOf = (side: string): string => (/Left|Right/.test(side) ? 'Horizontal' : 'Vertical');
/**
 * Goes from the exact name to the general one, as in `paddingLeft`, `paddingHorizontal`,
 * `padding`. Because of `??` a 0 ends the search: with a padding of 8 and a `paddingHorizontal` of
 * 0, the left side gets 0.
 */
const ownSpace = (props: Props, kind: string, side: string): unknown =>
  props[`${kind}${side}`] ?? props[`${kind}${acrossOf(side)}`] ?? props[kind];

/**
 * Must run after `applyStyle`, since it replaces a side's space by a sum that already contains the
 * style's own. With 16 of its own and an inset of 47, a side gets 63, or 47 if it asks for the
 * maximum. From `FIELD_PADDING` it takes the sides and edges, not the sizes.
 */
function keepSafe(node: Node, props: Props, insets: Insets): void {
  const edges = (props.edges ?? {}) as Record<string, string>;
  const kind = props.mode === 'margin' ? 'margin' : 'padding';
  for (const [side, edge] of FIELD_PADDING) {
    const name = side.toLowerCase() as keyof Insets;
    // Without `edges` all four sides are kept safe. With it, a side that isn't named keeps just
    // what its style says.
    const how = props.edges ? edges[name] : 'additive';
    if (!how || how === 'off') continue;
    const own = Number(ownSpace(props, kind, side)) || 0;
    const space = how === 'maximum' ? Math.max(own, insets[name]) : own + insets[name];
    if (kind === 'margin') node.setMargin(edge, space);
    else node.setPadding(edge, space);
  }
}

/** What of the phone's bars covers a box. */
export const insetsOf = ({ height, top }: Box, { bars, height: whole }: Screen): Insets => ({
  top: Math.max(bars.top - top, 0),
  bottom: Math.max(bars.bottom - (whole - top - height), 0),
  left: 0,
  right: 0,
});

const SWITCHES = { android: { width: 48, height: 27 }, ios: { width: 51, height: 31 } };
/** The room that an iPhone leaves above a page that lies on others. */
const ABOVE_PAGE = 10;
/** Their parts are no boxes. */
const hasNoBoxesInside = ({ kind }: View): boolean =>
  /^(RCTText|RNSVGSvgView|RNSVGSvgViewAndroid)$/.test(kind) || /TextInput/.test(kind);

/**
 * Keyed by the view object itself, so entries go when the view does. The inner key knows only
 * width and font scale: a view whose text or look changes has to arrive as a new object to be
 * measured again.
 */
const sizes = new WeakMap<View, Map<string, { width: number; height: number }>>();

/** A text that has not changed needs no second look. */
function measureText(
  view: View,
  width: number,
  { fontScale, os }: Screen,
): { width: number; height: number } {
  const known = sizes.get(view) ?? new Map();
  sizes.set(view, known);
  // The engine may ask for one text at several widths in a pass, so a view can hold several sizes.
  // Unlimited room has a key of its own, such as "Infinity 1".
  const key = `${width} ${fontScale}`;
  if (!known.has(key)) {
    const runs = runsOf(view).map(({ look, text }) => ({ text, look: scaled(look, os, fontScale) }));
    known.set(key, sizeOf(breakLines(runs, width, view.props), width));
  }
  return known.get(key);
}

/**
 * Measuring and painting both take a field's look from here, so the letters drawn are those that
 * the size was made for.
 */
export function fieldLook(props: Props, { fontScale, os }: Screen): ReturnType<typeof scaled> {
  return scaled(props as Parameters<typeof scaled>[0], os, fontScale);
}

function measureField(props: Props, width: number, screen: Screen): { width: number; height: number } {
  const look = fieldLook(props, screen);
  // An empty field is measured by its placeholder, or by one letter if it has none, so that there
  // is a line to measure. Without `multiline` the text gets endless room and doesn't wrap.
  const lines = breakLines(
    [{ text: props.text || props.placeholder || 'M', look }],
    props.multiline ? width : Number.POSITIVE_INFINITY,
  );
  const size = sizeOf(lines, width);
  return { ...size, height: Math.max(size.height, faceOf(look).height) };
}

/**
 * Ties a view to its engine node between `prepare` and `read`. It must not leave `layOut`, which
 * frees the nodes at its end.
 */
interface Laid {
  node: Node;
  view: View;
  children: Laid[];
}

/**
 * Adds up the shifts alone; turning and scaling are left to the drawing. A percentage refers to
 * the box itself: "-50%" at a width of 200 moves it by -100.
 */
const translationOf = (box: Box, transform: Props['transform']): Point => {
  const sum = { x: 0, y: 0 };
  const points = (value: unknown, whole: number): number =>
    typeof value === 'string' && value.endsWith('%')
      ? (Number.parseFloat(value) / 100) * whole
      : Number(value) || 0;
  for (const move of Array.isArray(transform) ? transform : []) {
    const [x = 0, y = 0] = (move.translate ?? []) as unknown[];
    sum.x += points(move.translateX ?? x, box.width);
    sum.y += points(move.translateY ?? y, box.height);
  }
  return sum;
};

/**
 * Builds an engine node for each view, lets the engine calculate once, then copies the results
 * into boxes by tag. Throws if `loadLayout` has not finished. The result has no places on the
 * screen until `place` has run.
 */
export function layOut(
  roots: View[],
  screen: Screen,
  { insets, propsOf }: Omit<Moved, 'offsets'>,
): Map<number, Box> {
  if (!engine) throw new Error('loadLayout() comes first');
  const { config, yoga } = engine;
  const bars: Insets = { ...screen.bars, left: 0, right: 0 };

  function prepare(view: View, safe: Insets): Laid {
    const node = yoga.Node.create(config);
    const props = propsOf(view);
    // The view itself still answers to `safe`; what is put here holds for its children.
    let safeInside = safe;
    if (isField(view) && screen.os === 'android')
      for (const [side, edge, size] of FIELD_PADDING)
        if (!isGiven(ownSpace(props, 'padding', side))) node.setPadding(edge, size);
    applyStyle(node, props);
    // Makes a moved view the one that absolute views inside it are placed against, even if its own
    // position is static.
    if (props.transform) node.setAlwaysFormsContainingBlock(true);

    // The provider's insets come from the pass before. Until there are any, the full height of the
    // bars is taken. This and the following cases come after the style, because they overrule it.
    if (view.kind === 'RNCSafeAreaProvider') safeInside = insets.get(view.tag) ?? bars;
    else if (/SafeAreaView$/.test(view.kind)) keepSafe(node, props, safe);
    else if (view.kind === 'RNSScreenStackHeaderConfig') node.setDisplay(Display.None);
    else if (view.kind === 'RNSModalScreen' && props.stackPresentation === 'modal') {
      // With a top bar of 47 the page begins at 57, and on a screen of 844 it is 787 high.
      const above = screen.bars.top + ABOVE_PAGE;
      for (const [edge, place] of [
        [Edge.All, undefined],
        [Edge.Left, 0],
        [Edge.Top, above],
      ] as const)
        node.setPosition(edge, place);
      node.setWidth(screen.width);
      node.setHeight(screen.height - above);
      // The page already begins below the upper bar, so its content must not leave room for that a
      // second time. The lower bar still counts.
      safeInside = { ...bars, top: 0 };
    } else if (isWindow(view)) {
      // Takes the window out of the flow, so that it covers the screen without pushing its
      // siblings away.
      node.setPositionType(PositionType.Absolute);
      node.setWidth(screen.width);
      node.setHeight(screen.height);
    }

    if (isText(view))
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        // In this mode the engine sets no limit and its number means nothing, so it must not reach
        // the line breaking.
        const roomOf = (room: number, mode: MeasureMode): number =>
          mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : room;
        const size = measureText(view, roomOf(width, widthMode), screen);
        // It becomes no higher than the box that it stands in.
        return { ...size, height: Math.min(size.height, roomOf(height, heightMode)) };
      });
    else if (isField(view))
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        // A field fills the width it is offered; only without a limit is it as wide as its
        // letters.
        const isFree = widthMode === MeasureMode.Undefined;
        const size = measureField(props, isFree ? Number.POSITIVE_INFINITY : width, screen);
        return {
          width: isFree ? size.width : width,
          height: heightMode === MeasureMode.Exactly ? height : size.height,
        };
      });
    else if (/Switch$/.test(view.kind)) node.setMeasureFunc(() => SWITCHES[screen.os]);

    // The engine refuses children on a node that measures itself, so texts and fields must end the
    // tree here.
    const children = hasNoBoxesInside(view) ? [] : view.children.map((child) => prepare(child, safeInside));
    children.forEach((child, index) => {
      node.insertChild(child.node, index);
    });
    return { node, view, children };
  }

  // A node that belongs to no view holds all roots, so they share the screen in one calculation.
  // It gets no box.
  const root = yoga.Node.create(config);
  root.setWidth(screen.width);
  root.setHeight(screen.height);
  const laid = roots.map((view) => prepare(view, bars));
  laid.forEach(({ node }, index) => {
    root.insertChild(node, index);
  });
  root.calculateLayout(screen.width, screen.height);

  const boxes = new Map<number, Box>();
  const edgesOf = (read: (edge: Edge) => number): Insets => ({
    left: read(Edge.Left),
    top: read(Edge.Top),
    right: read(Edge.Right),
    bottom: read(Edge.Bottom),
  });

  // A box enters the map before its children do, and `place` depends on that order. `content` is
  // filled afterwards through the same object: a child at 780 with a height of 40 makes it 820
  // high.
  function read({ children, node, view }: Laid, parent?: Box): Box {
    const { height, left: x, top: y, width } = node.getComputedLayout();
    const padding = edgesOf((edge) => node.getComputedPadding(edge));
    const border = edgesOf((edge) => node.getComputedBorder(edge));
    const content = { width: 0, height: 0 };
    const box: Box = { view, parent, x, y, width, height, left: 0, top: 0, padding, border, content };
    boxes.set(view.tag, box);
    for (const child of children) {
      const inner = read(child, box);
      content.width = Math.max(content.width, inner.x + inner.width);
      content.height = Math.max(content.height, inner.y + inner.height);
    }
    return box;
  }
  for (const each of laid) read(each);
  // Has to come after all reading. The engine's nodes live in its own memory, which no garbage
  // collector empties; the shared config stays.
  root.freeRecursive();
  return boxes;
}

/** Puts each box where it has been scrolled and moved to. That changes no sizes. */
export function place(boxes: Map<number, Box>, { offsets, propsOf }: Omit<Moved, 'insets'>): void {
  // A parent stands before its children.
  for (const box of boxes.values()) {
    const { parent, view, x, y } = box;
    // The offset of the direct parent is enough, since the parent's own `left` and `top` already
    // contain those further up.
    const scrolled = (parent && offsets.get(parent.view.tag)) ?? { x: 0, y: 0 };
    const move = translationOf(box, propsOf(view).transform);
    // A window starts at the screen's corner, whatever its parent's place or scrolling. Other
    // boxes add up: a parent at 100 scrolled by 40 puts a child with a `y` of 60 at 120.
    const start = isWindow(view)
      ? { x: 0, y: 0 }
      : { x: (parent?.left ?? 0) - scrolled.x + x, y: (parent?.top ?? 0) - scrolled.y + y };
    // Computed from `x` and `y` each time and not from the last result, so the same boxes can be
    // placed again after scrolling.
    box.left = start.x + move.x;
    box.top = start.y + move.y;
  }
}
