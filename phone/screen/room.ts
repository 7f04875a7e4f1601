import type { Props, View } from '../native/view';
import { isField, isScrolled, isText, isWindow, lettersOf, shownChildren } from '../native/view';
import type { Check } from './checks';
import type { Box, Screen } from './layout';
import { fieldLook } from './layout';
import type { Line } from './text';
import { breakLines, runsOf, scaled, widthOf } from './text';

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
/** What is drawn on one ground, such as a scrolled page, in its order: a text, or what hides whatever lies under it. */
interface Drawn {
  area: Area;
  name: string;
  isText: boolean;
}

const areaOf = ({ height, left, top, width }: Box): Area => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
});
const overlap = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
const sizeOf = ({ bottom, left, right, top }: Area): { width: number; height: number } => ({
  width: right - left,
  height: bottom - top,
});
/** What touches by less is no fault that anybody sees. */
const meet = (one: Area, other: Area): boolean => {
  const { height, width } = sizeOf(overlap(one, other));
  return width > 3 && height > 4;
};

/** What a box cuts off. A list moves it into its frame, but only the way that it scrolls. */
function frameOf(box: Box, around: Area): Area {
  const { bottom, left, right, top } = overlap(areaOf(box), around);
  const isList = isScrolled(box.view);
  const isWide = isList && box.content.width > box.width + 1;
  // A keyboard has a short page scrolled too.
  const isHigh = isList && (!isWide || box.content.height > box.height + 1);
  return {
    left: isWide ? Number.NEGATIVE_INFINITY : left,
    right: isWide ? Number.POSITIVE_INFINITY : right,
    top: isHigh ? Number.NEGATIVE_INFINITY : top,
    bottom: isHigh ? Number.POSITIVE_INFINITY : bottom,
  };
}

const innerWidthOf = ({ border, padding, width }: Box): number =>
  width - padding.left - padding.right - border.left - border.right;

/** Where its letters stand within its box. */
function inkOf(box: Box, lines: Line[], { textAlign }: Props): Area {
  const { left, ...area } = areaOf(box);
  const width = Math.max(...lines.map((line) => line.width));
  const rest = box.width - width;
  const from = left + (textAlign === 'center' ? rest / 2 : textAlign === 'right' ? rest : 0);
  return { ...area, left: from, right: from + width };
}

/** What a box hides for certain: a round one leaves its corners free. */
function coverOf(box: Box, { borderRadius, borderTopLeftRadius = borderRadius }: Props): Area {
  const corner = 0.3 * Math.min(Number(borderTopLeftRadius) || 0, box.width / 2, box.height / 2);
  const { bottom, left, right, top } = areaOf(box);
  return { left: left + corner, top: top + corner, right: right - corner, bottom: bottom - corner };
}

const isOpaque = ({ backgroundColor, opacity = 1 }: Props): boolean =>
  typeof backgroundColor === 'number' && backgroundColor >>> 24 > 230 && opacity > 0.9;

function linesOf(view: View, box: Box, { fontScale, os }: Screen): Line[] {
  const runs = runsOf(view).map(({ look, text }) => ({ text, look: scaled(look, os, fontScale) }));
  return breakLines(runs, innerWidthOf(box) + 0.5);
}

function faultsOfText(view: View, box: Box, lines: Line[], frame: Area): string[] {
  const most = Number(view.props.numberOfLines) || lines.length;
  const height = lines.slice(0, most).reduce((sum, line) => sum + line.height, 0);
  const ink = inkOf(box, lines, view.props);
  const { bottom, left, right, top } = overlap(ink, frame);
  // A closed sheet and a picture's other pages wait outside of their frame.
  const isInFrame = left < right && top < bottom;
  return [
    // An address may be longer than any line.
    ...(lines.some(({ isBroken }) => isBroken) && !lettersOf(view).includes('@')
      ? ['broken within a word']
      : []),
    ...(lines.length > most ? [`cut off after ${most} of ${lines.length} lines`] : []),
    ...(height > box.height - box.padding.top - box.padding.bottom + 1.5 ? ['higher than its box'] : []),
    ...(isInFrame && (left > ink.left + 1 || right < ink.right - 1) ? ['cut off at its side'] : []),
    ...(isInFrame && (top > ink.top + 2 || bottom < ink.bottom - 2) ? ['cut off above or below'] : []),
  ];
}

function faultsOfField({ props }: View, box: Box, screen: Screen): string[] {
  const width = widthOf(props.text || props.placeholder || '', fieldLook(props, screen));
  return !props.multiline && width > innerWidthOf(box) + 0.5 ? ['wider than its field'] : [];
}

/** Texts that can't be read as a whole: they are cut off, broken within a word, or lie under something else. */
export const textsWithoutRoom: Check = (display, screen) => {
  const boxes = display.boxes();
  const faults: string[] = [];
  const grounds: Drawn[][] = [];
  const depthOf = (view: View): number => display.propsOf(view).zIndex ?? 0;

  function visit(view: View, frame: Area, ground: Drawn[], isInList = false): void {
    const box = boxes.get(view.tag);
    const props = display.propsOf(view);
    const cutsOff = /hidden|scroll/.test(props.overflow ?? '');
    // What is closed on purpose is hidden from screen readers as well.
    const isClosed = cutsOff && props.importantForAccessibility === 'no-hide-descendants';
    if (!box || isClosed || props.opacity === 0) return;
    // A sheet, a bar or a pinned heading lies upon its page on purpose.
    const isPinned = props.transform?.some((move) => 'translateY' in move);
    const isLaidUpon = isWindow(view) || isPinned || (props.position === 'absolute' && !isInList);
    const own = isLaidUpon ? [] : ground;
    if (isLaidUpon) grounds.push(own);
    if (isText(view) || isField(view)) {
      const name = isText(view) ? lettersOf(view).trim() : props.text || props.placeholder || '';
      if (!name) return;
      const written = { runs: [], height: box.height, width: widthOf(name, fieldLook(props, screen)) };
      const lines = isText(view) ? linesOf(view, box, screen) : [written];
      const found = isText(view) ? faultsOfText(view, box, lines, frame) : faultsOfField(view, box, screen);
      faults.push(...found.map((fault) => `a text without room, ${fault}: "${name}"`));
      own.push({ area: inkOf(box, lines, props), name, isText: true });
      return;
    }
    if (isOpaque(props)) own.push({ area: coverOf(box, props), name: view.kind, isText: false });
    const inner = isScrolled(view) ? [] : own;
    if (isScrolled(view)) grounds.push(inner);
    const children = shownChildren(view).sort((one, other) => depthOf(one) - depthOf(other));
    for (const child of children)
      visit(
        child,
        cutsOff || isScrolled(view) ? frameOf(box, frame) : frame,
        inner,
        isInList || isScrolled(view),
      );
  }

  const whole = {
    left: 0,
    top: Number.NEGATIVE_INFINITY,
    right: screen.width,
    bottom: Number.POSITIVE_INFINITY,
  };
  for (const root of display.roots()) {
    const ground: Drawn[] = [];
    grounds.push(ground);
    visit(root, whole, ground);
  }
  for (const drawn of grounds)
    drawn.forEach(({ area, isText, name }, index) => {
      const cover = isText && drawn.slice(index + 1).find((later) => meet(area, later.area));
      if (cover) faults.push(`a text under "${cover.name}": "${name}"`);
    });
  return faults;
};
